import { createSelector } from '@reduxjs/toolkit';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectRecommendedDishes } from '@/store/checkout/recommendedDishes';

/** The recommended dishes that aren't in the basket yet. */
export const selectFittingDishes = createSelector([selectRecommendedDishes, selectBasketLines], (dishes, lines) =>
  dishes.filter(({ id }) => !lines.some((line) => line.id === id)),
);
