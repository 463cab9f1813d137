import { createSelector } from '@reduxjs/toolkit';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import {
  type FavoriteChange,
  getFavoriteMerchants,
  getMoreFavoriteMerchants,
  requestSetFavoriteMerchant,
  resetFavoriteMerchants,
} from '@/store/merchant/actions';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';

type FavoriteMerchantListScreenState = PagedList<MerchantDoc> & {
  /** Hidden as soon as the customer removes them, and shown again if the service refuses. */
  readonly removedIds: readonly string[];
  /** A favourite was added or removed since the list was loaded. */
  readonly isDataChange: boolean;
};

const initialState: FavoriteMerchantListScreenState = { ...emptyList, removedIds: [], isDataChange: false };

const applyChange = ({ removedIds }: FavoriteMerchantListScreenState, { merchantId, isFavorite }: FavoriteChange) => {
  const others = removedIds.filter((id) => id !== merchantId);
  return isFavorite ? others : [...others, merchantId];
};

export const favoriteMerchantListScreenReducer = createReducer(initialState, (builder) => {
  addPages(builder, getFavoriteMerchants, getMoreFavoriteMerchants)
    .addCase(dropLoaded, dropPages)
    .addCase(requestSetFavoriteMerchant.request, (state, { payload }) => {
      state.removedIds = applyChange(state, payload);
    })
    .addCase(requestSetFavoriteMerchant.success, (state, { meta: { question } }) => {
      // The screen may have been opened anew meanwhile, and its list may be older than this change.
      state.removedIds = applyChange(state, question);
      state.isDataChange = true;
    })
    .addCase(requestSetFavoriteMerchant.failure, (state, { meta: { question } }) => {
      state.removedIds = applyChange(state, { ...question, isFavorite: !question.isFavorite });
    })
    .addCase(resetFavoriteMerchants, () => initialState)
    .addCases([getFavoriteMerchants.success], (state) => {
      state.isDataChange = false;
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectFavoriteMerchantListScreen = (state: RootState) => state.favoriteMerchantListScreen;
export const selectFavoriteMerchants = createSelector([selectFavoriteMerchantListScreen], ({ items, removedIds }) =>
  items.filter(({ id }) => !removedIds.includes(id)),
);
