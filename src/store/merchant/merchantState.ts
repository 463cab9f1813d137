import { combineReducers } from '@reduxjs/toolkit';
import { getMenu, type Menu } from '@/model/merchant/menu';
import {
  getActiveCoupons,
  getCampaigns,
  getMerchantLayoutType,
  type MerchantDoc,
  MerchantLayoutType,
  type MerchantRecord,
  type MerchantSearchPage,
} from '@/model/merchant/merchant';
import { SearchTargetType, SubHomeType } from '@/model/search/searchTarget';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { updateAddress } from '@/store/app/actions';
import { endsOf } from '@/store/asyncAction';
import { createReducer } from '@/store/createReducer';
import { dropLoaded, withoutIds } from '@/store/dropLoaded';
import { useSelector } from '@/store/hooks';
import {
  clearSearchMerchantResultOfKeyword,
  getMerchant,
  getMerchantGroup,
  type MerchantSearch,
  resetSearchMerchant,
  type SearchList,
  searchMerchant,
} from '@/store/merchant/actions';
import { createPagedListsReducer, emptyList, type PagedList } from '@/store/pagedList';
import { setSelectedFilters, setSelectedSorts } from '@/store/search/actions';

const getListKey = ({ target, subHomeType = SubHomeType.DEFAULT, extraQuery = {} }: SearchList) => JSON.stringify([target, subHomeType, extraQuery]);
/** Lists with different filters are kept apart, even for the same keyword. */
export const getSearchKey = (search: MerchantSearch) => `${getListKey(search)}${search.keyword ?? ''}`;
const withoutList = <Held>(all: Readonly<Record<string, Held>>, list: SearchList) =>
  Object.fromEntries(Object.entries(all).filter(([key]) => !key.startsWith(getListKey(list))));

/** All loaded data about merchants. */
export const merchantStateReducer = combineReducers({
  /** Every merchant loaded since the start, in its newest version: baskets need the menu after the page is closed. */
  merchantMap: createReducer<Readonly<Record<string, MerchantRecord | undefined>>>({}, (builder) => {
    builder
      .addCase(getMerchant.success, (merchants, { payload, meta }) => ({ ...merchants, [meta.question]: payload }))
      .addCase(dropLoaded, (merchants, { payload }) => withoutIds(merchants, payload.ids))
      .addCases(sessionEnds, () => ({}));
  }),

  /** What was found for each keyword. */
  searchResult: createPagedListsReducer<MerchantDoc, MerchantSearch, MerchantSearchPage>(searchMerchant, getSearchKey, (builder) => {
    builder
      .addCase(clearSearchMerchantResultOfKeyword, (results, { payload }) => ({ ...results, [getSearchKey(payload)]: undefined }))
      .addCase(resetSearchMerchant, (results, { payload }) => withoutList(results, payload))
      // The sorts and filters apply to all searches.
      .addCases([setSelectedSorts, setSelectedFilters], (results, { payload }) => (payload.section === SearchTargetType.SEARCH ? {} : results));
  }),

  /** The searches that were reported to analytics. */
  loggedSearchKeyword: createReducer<Readonly<Record<string, true | undefined>>>({}, (builder) => {
    builder
      .addCases(endsOf([searchMerchant]), (logged, { meta }) => ({ ...logged, [getSearchKey(meta.question)]: true }))
      .addCase(resetSearchMerchant, (logged, { payload }) => withoutList(logged, payload));
  }),

  /** The branches of each brand. */
  merchantGroups: createPagedListsReducer(
    getMerchantGroup,
    (id) => id,
    (builder) => {
      builder.addCase(updateAddress, () => ({}));
    },
  ),
});

const noMenu: Menu = { dishes: [], groups: [], dishById: new Map() };

/** The merchant as it was last loaded, whether or not its page is still open. */
export const selectMerchantInfo = (state: RootState, merchantId: string) => state.merchantState.merchantMap[merchantId];
export const selectMerchantName = (state: RootState, merchantId: string) => selectMerchantInfo(state, merchantId)?.name;
function selectMenu(state: RootState, merchantId: string) {
  const merchant = selectMerchantInfo(state, merchantId);
  return merchant ? getMenu(merchant) : noMenu;
}
/** A dish of the menu with its discount and options. */
export const selectDishById = (state: RootState, merchantId: string, dishId: string) => selectMenu(state, merchantId).dishById.get(dishId);

export const selectSearchMerchantResult = (state: RootState, searched: MerchantSearch): PagedList<MerchantDoc, MerchantSearch, MerchantSearchPage> =>
  state.merchantState.searchResult[getSearchKey(searched)] ?? emptyList;
export const selectHasLoggedMerchantSearchKeyword = (state: RootState, searched: MerchantSearch) =>
  state.merchantState.loggedSearchKeyword[getSearchKey(searched)] === true;
export const selectMerchantGroup = (state: RootState, merchantGroupId: string): PagedList<MerchantDoc, string> =>
  state.merchantState.merchantGroups[merchantGroupId] ?? emptyList;

export const useMerchantInfo = (merchantId: string) => useSelector((state) => selectMerchantInfo(state, merchantId));
export const useMerchantType = (merchantId: string) => useMerchantInfo(merchantId)?.type;
export const useMerchantRating = (merchantId: string) => useMerchantInfo(merchantId)?.rating;
const useMenu = (merchantId: string) => useSelector((state) => selectMenu(state, merchantId));
export const useDishesGroupBy = (merchantId: string) => useMenu(merchantId).groups;
export const useMerchantDishInfo = (merchantId: string, dishId: string) => useSelector((state) => selectDishById(state, merchantId, dishId));

export function useMerchantLayoutType(merchantId: string) {
  const merchant = useMerchantInfo(merchantId);
  return merchant ? getMerchantLayoutType(merchant) : MerchantLayoutType.DEFAULT;
}
export function useMerchantCoupons(merchantId: string) {
  const merchant = useMerchantInfo(merchantId);
  return merchant ? getActiveCoupons(merchant) : [];
}
export function useCampaigns(merchantId: string) {
  const merchant = useMerchantInfo(merchantId);
  return merchant ? getCampaigns(merchant) : [];
}
