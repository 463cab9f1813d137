import type { MerchantDoc } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { getRecommendMerchant, resetRecommendMerchant } from '@/store/merchant/actions';

/** Similar merchants, offered when one is closed. */
type RecommendedMerchantsState = {
  /** The closed merchant. */
  readonly merchantId: string | null;
  readonly merchants: readonly MerchantDoc[];
};

const initialState: RecommendedMerchantsState = { merchantId: null, merchants: [] };

export const recommendedMerchantsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getRecommendMerchant.request, (_, { payload }) => ({ merchantId: payload, merchants: [] }))
    .addCase(getRecommendMerchant.success, (state, { payload, meta }) => {
      if (meta.question === state.merchantId) state.merchants = payload;
    })
    .addCase(resetRecommendMerchant, () => initialState);
});

export const selectRecommendedMerchants = (state: RootState) => state.recommendedMerchants;
