import { createSelector } from '@reduxjs/toolkit';
import type { DishRecord } from '@/model/merchant/dish';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectIsLoadingRecommendedDishes, selectRecommendedDishes } from '@/store/checkout/recommendedDishes';

const none: readonly DishRecord[] = [];

/** The recommended dishes that aren't in the basket yet. */
export const selectFittingDishes = createSelector(
  [selectIsLoadingRecommendedDishes, selectRecommendedDishes, selectBasketLines],
  (isLoading, dishes, lines) => (isLoading ? none : dishes.filter(({ id }) => !lines.some((line) => line.id === id))),
);
