import type { Failure } from '@/model/errors';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { appendPage } from '@/model/page';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import { getNearbyMerchants, type NearbySearch } from '@/store/merchant/actions';

type NearbyMerchantsState = {
  readonly question: NearbySearch | null;
  readonly merchants: readonly MerchantDoc[];
  /** Null while no more are known. */
  readonly nextPage: number | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
};

const initialState: NearbyMerchantsState = { question: null, merchants: [], nextPage: null, isLoading: false, error: null };

export const nearbyMerchantsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getNearbyMerchants.request, (state, { payload }) => {
      // Those around the last address would stand there with wrong distances, and the new ones would be read from the middle.
      if (payload.position !== state.question?.position) state.merchants = [];
      state.question = payload;
      state.isLoading = true;
      state.error = null;
    })
    .addCase(getNearbyMerchants.success, (state, { payload: { docs, page, pages }, meta }) => {
      if (meta.question !== state.question) return;
      state.merchants = page > 1 ? appendPage(state.merchants, docs) : docs;
      state.nextPage = page < pages ? page + 1 : null;
      state.isLoading = false;
    })
    .addCase(getNearbyMerchants.failure, (state, { payload, meta }) => {
      if (meta.question !== state.question) return;
      state.error = payload;
      state.isLoading = false;
    });
});

export const useNearbyMerchants = () => useSelector((state) => state.nearbyMerchants);
