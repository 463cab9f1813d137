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
  /** The place of the last search for branches. */
  readonly position: Coordinates | null;
  /** The branches around, in the service's order. */
  readonly stores: readonly MerchantDoc[];
  /** The branch whose home is shown, until the home of another one has loaded. */
  readonly currentStoreId: string | null;
  readonly home: MarketHome | null;
  /** The branch whose home couldn't be loaded. */
  readonly failedStoreId: string | null;
};

const initialState: KessaMarketState = {
  isLoading: true,
  error: null,
  position: null,
  stores: [],
  currentStoreId: null,
  home: null,
  failedStoreId: null,
};

export const kessaMarketReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getKessaMarketStores.request, (state, { payload = null }) => {
      Object.assign(state, { isLoading: true, error: null, position: payload, failedStoreId: null });
    })
    .addCase(getKessaMarketStores.success, (state, { payload: { docs } }) => {
      state.stores = docs;
      // Otherwise the home of the first branch is loading now.
      if (docs.length === 0) Object.assign(state, { isLoading: false, currentStoreId: null, home: null });
    })
    .addCase(getKessaMarketStores.failure, (state, { payload }) => void Object.assign(state, { isLoading: false, error: payload }))
    .addCase(getKessaMarket.request, (state, { payload }) => {
      state.error = null;
      // The home that is shown already is loaded again in the background.
      if (payload !== state.currentStoreId || !state.home) state.isLoading = true;
    })
    .addCase(getKessaMarket.success, (state, { payload, meta }) => {
      if (payload) Object.assign(state, { isLoading: false, currentStoreId: meta.question, home: payload });
    })
    .addCase(getKessaMarket.failure, (state, { payload, meta }) => {
      if (state.isLoading) Object.assign(state, { isLoading: false, error: payload, home: null, failedStoreId: meta.question });
    })
    .addCase(dropLoaded, (state, { payload }) => {
      if (payload.name === 'KessaMarketScreen') Object.assign(state, { stores: [], home: null, isLoading: true });
    })
    // The store stays open, without the customer's own data.
    .addCases(sessionEnds, (state) => {
      if (state.home) state.home = { ...state.home, promotion: null, reorderSection: null };
    });
});

export const selectKessaMarket = (state: RootState) => state.kessaMarket;
export const selectKessaMarketCurrentStore = ({ kessaMarket: { stores, currentStoreId } }: RootState) =>
  stores.find(({ id }) => id === currentStoreId);
/** The current branch, if it serves the delivery address. Until the search for a new address has ended, it belongs to the old one. */
export function selectNearbyStoreId(state: RootState) {
  const { position, isLoading, error, currentStoreId } = state.kessaMarket;
  return position === selectPosition(state) && !isLoading && error === null ? currentStoreId : null;
}
