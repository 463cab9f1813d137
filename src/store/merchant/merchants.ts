import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import { getNearbyMerchants } from '@/store/merchant/actions';

type NearbyMerchantsState = {
  readonly position: Coordinates | null;
  readonly merchants: readonly MerchantDoc[];
  readonly isLoading: boolean;
  readonly error: Failure | null;
};

const initialState: NearbyMerchantsState = { position: null, merchants: [], isLoading: false, error: null };

export const nearbyMerchantsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getNearbyMerchants.request, (state, { payload }) => {
      state.position = payload;
      state.isLoading = true;
      state.error = null;
    })
    .addCase(getNearbyMerchants.success, (state, { payload, meta }) => {
      if (meta.question !== state.position) return;
      state.merchants = payload;
      state.isLoading = false;
    })
    .addCase(getNearbyMerchants.failure, (state, { payload, meta }) => {
      if (meta.question !== state.position) return;
      state.error = payload;
      state.isLoading = false;
    });
});

export const useNearbyMerchants = () => useSelector((state) => state.nearbyMerchants);
