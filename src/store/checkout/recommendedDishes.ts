import type { DishRecord } from '@/model/merchant/dish';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { resetBasket } from '@/store/basket/actions';
import { clearRecommendedDishesHistory, getRecommendedDishes, setValidatedOrder } from '@/store/checkout/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';

type RecommendedDishesState = {
  readonly merchantId: string;
  readonly dishes: readonly DishRecord[];
  /** The dishes in the basket for which they were recommended, and when, in milliseconds since 1970. */
  readonly selectedDishIds: readonly string[];
  readonly fetchTime: number;
  /** All that were recommended since the basket was begun. */
  readonly idsHistory: readonly string[];
};

const initialState: RecommendedDishesState = { merchantId: '', dishes: [], selectedDishIds: [], fetchTime: 0, idsHistory: [] };

export const recommendedDishesReducer = createReducer(initialState, (builder) => {
  builder
    // At the same merchant the known dishes stay until the new ones come.
    .addCase(getRecommendedDishes.request, (state, { payload: merchantId = '' }) => {
      if (merchantId !== state.merchantId) Object.assign(state, { merchantId, dishes: [] });
    })
    .addCase(getRecommendedDishes.success, (state, { payload }) => {
      if (!payload) return;
      state.dishes = payload.recommendedDishes;
      state.selectedDishIds = payload.selectedDishIds;
      state.fetchTime = Date.now();
      state.idsHistory = [...new Set([...state.idsHistory, ...state.dishes.map(({ id }) => id)])];
    })
    .addCase(getRecommendedDishes.failure, (state) => {
      state.dishes = [];
    })
    // A dish that the service has refused is no longer recommended.
    .addCase(setValidatedOrder, (state, { payload }) => {
      const refused = new Set(payload.dishes.flatMap(({ id, errorReason }) => (errorReason ? [id] : [])));
      if (refused.size > 0) state.dishes = state.dishes.filter(({ id }) => !refused.has(id));
    })
    .addCase(clearRecommendedDishesHistory, (state) => {
      state.idsHistory = [];
    })
    .addCases([resetBasket.success, dropLoaded, ...sessionEnds], () => initialState);
});

export const selectRecommendation = (state: RootState) => state.recommendedDishes;
export const selectRecommendedDishes = (state: RootState) => state.recommendedDishes.dishes;
export const selectRecommendedDishesIdsHistory = (state: RootState) => state.recommendedDishes.idsHistory;
