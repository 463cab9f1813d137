import type { Coordinates } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { MarketHome } from '@/model/market/marketHome';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectPosition } from '@/store/address/address';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { getKessaMarket, getKessaMarketStores } from '@/store/market/actions';

/** The in-house store, and which of its branches serves the customer. */
type KessaMarketState = {
  readonly isLoading: boolean;
  readonly error: Failure | null;
  /** Where branches were looked for last. */
  readonly position: Coordinates | null;
  /** The branches around, in the service's order. */
  readonly stores: readonly MerchantDoc[];
  /** The branch whose home is shown; another one takes its place once its home has come. */
  readonly currentStoreId: string | null;
  readonly home: MarketHome | null;
};

const initialState: KessaMarketState = { isLoading: true, error: null, position: null, stores: [], currentStoreId: null, home: null };

export const kessaMarketReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getKessaMarketStores.request, (state, { payload = null }) => {
      Object.assign(state, { isLoading: true, error: null, position: payload });
    })
    .addCase(getKessaMarketStores.success, (state, { payload: { docs } }) => {
      state.stores = docs;
      // The home of the first branch is on its way.
      if (docs.length === 0) Object.assign(state, { isLoading: false, currentStoreId: null, home: null });
    })
    .addCase(getKessaMarketStores.failure, (state, { payload }) => void Object.assign(state, { isLoading: false, error: payload }))
    .addCase(getKessaMarket.request, (state, { payload }) => {
      state.error = null;
      // The home that stands there already is renewed quietly.
      if (payload !== state.currentStoreId) state.isLoading = true;
    })
    .addCase(getKessaMarket.success, (state, { payload, meta }) => {
      if (payload) Object.assign(state, { isLoading: false, currentStoreId: meta.question, home: payload });
    })
    .addCase(getKessaMarket.failure, (state, { payload }) => {
      if (state.isLoading) Object.assign(state, { isLoading: false, error: payload, home: null });
    })
    .addCase(dropLoaded, (state, { payload }) => {
      if (payload.name === 'KessaMarketScreen') Object.assign(state, { stores: [], home: null, isLoading: true });
    })
    // The store stays open; what the customer has there goes.
    .addCases(sessionEnds, (state) => {
      if (state.home) state.home = { ...state.home, promotion: null, reorderSection: null };
    });
});

export const selectKessaMarket = (state: RootState) => state.kessaMarket;
export const selectKessaMarketCurrentStoreId = (state: RootState) => state.kessaMarket.currentStoreId;
export const selectKessaMarketCurrentStore = ({ kessaMarket: { stores, currentStoreId } }: RootState) =>
  stores.find(({ id }) => id === currentStoreId);
/** The current branch where it is known to serve the delivery address: until a search has ended well it may be that of another one. */
export function selectNearbyStoreId(state: RootState) {
  const { position, isLoading, error, currentStoreId } = state.kessaMarket;
  return position === selectPosition(state) && !isLoading && error === null ? currentStoreId : null;
}
