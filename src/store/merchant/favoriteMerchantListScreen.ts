import { createSelector } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { appendPage } from '@/model/page';
import type { RootState } from '@/store';
import { isSessionEnd } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import {
  type FavoriteChange,
  getFavoriteMerchants,
  getMoreFavoriteMerchants,
  requestSetFavoriteMerchant,
  resetFavoriteMerchants,
} from '@/store/merchant/actions';

type FavoriteMerchantListScreenState = {
  /** Nothing can be shown yet; a list that is shown already is renewed quietly. */
  readonly isLoading: boolean;
  readonly isMoreLoading: boolean;
  readonly canLoadMore: boolean;
  readonly merchants: readonly MerchantDoc[];
  /** Hidden from the moment someone removes them, and back if the service refuses. */
  readonly removedIds: readonly string[];
  readonly currentPage: number;
  readonly maxPage: number;
  readonly error: Failure | null;
  /** A favourite was added or removed since the list was loaded. */
  readonly isDataChange: boolean;
};

const initialState: FavoriteMerchantListScreenState = {
  isLoading: true,
  isMoreLoading: false,
  canLoadMore: false,
  merchants: [],
  removedIds: [],
  currentPage: 1,
  maxPage: 1,
  error: null,
  isDataChange: false,
};

const applyChange = ({ removedIds }: FavoriteMerchantListScreenState, { merchantId, isFavorite }: FavoriteChange) => {
  const others = removedIds.filter((id) => id !== merchantId);
  return isFavorite ? others : [...others, merchantId];
};

export const favoriteMerchantListScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getFavoriteMerchants.request, (state) => {
      state.isLoading = state.merchants.length === 0;
      state.error = null;
    })
    .addCase(getFavoriteMerchants.success, (state, { payload: { docs, page, pages } }) => {
      state.merchants = docs;
      state.currentPage = Number(page);
      state.maxPage = Number(pages);
      state.canLoadMore = docs.length > 0 && state.currentPage < state.maxPage;
      state.isLoading = false;
      state.isDataChange = false;
      state.error = null;
    })
    .addCase(getFavoriteMerchants.failure, (state, { payload }) => {
      state.isLoading = false;
      state.canLoadMore = false;
      state.error = payload;
    })
    .addCase(getMoreFavoriteMerchants.request, (state) => {
      state.isMoreLoading = true;
    })
    .addCase(getMoreFavoriteMerchants.success, (state, { payload }) => {
      state.isMoreLoading = false;
      if (!payload) state.canLoadMore = false;
      // The list may have begun anew meanwhile.
      if (Number(payload?.page) !== state.currentPage + 1 || !payload) return;
      state.merchants = appendPage(state.merchants, payload.docs);
      state.currentPage = Number(payload.page);
      state.maxPage = Number(payload.pages);
      state.canLoadMore = payload.docs.length > 0 && state.currentPage < state.maxPage;
    })
    .addCase(getMoreFavoriteMerchants.failure, (state, { payload }) => {
      state.isMoreLoading = false;
      state.canLoadMore = false;
      state.error = payload;
    })
    .addCase(requestSetFavoriteMerchant.request, (state, { payload }) => {
      state.removedIds = applyChange(state, payload);
    })
    .addCase(requestSetFavoriteMerchant.success, (state) => {
      state.isDataChange = true;
    })
    .addCase(requestSetFavoriteMerchant.failure, (state, { meta: { question } }) => {
      state.removedIds = applyChange(state, { ...question, isFavorite: !question.isFavorite });
    })
    .addCase(resetFavoriteMerchants, () => initialState)
    .addMatcher(isSessionEnd, () => initialState);
});

export const selectFavoriteMerchantListScreen = (state: RootState) => state.favoriteMerchantListScreen;
export const selectFavoriteMerchants = createSelector([selectFavoriteMerchantListScreen], ({ merchants, removedIds }) =>
  merchants.filter(({ id }) => !removedIds.includes(id)),
);

export const useFavoriteMerchantListScreen = () => useSelector(selectFavoriteMerchantListScreen);
export const useFavoriteMerchants = () => useSelector(selectFavoriteMerchants);
