import type { Failure } from '@/model/errors';
import { getMenu, type Menu } from '@/model/merchant/menu';
import {
  getActiveCoupons,
  getCampaigns,
  getMerchantLayoutType,
  type MerchantDoc,
  MerchantLayoutType,
  type MerchantRecord,
} from '@/model/merchant/merchant';
import { appendPage } from '@/model/page';
import { SubHomeType } from '@/model/search/searchTarget';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { updateAddress } from '@/store/app/actions';
import { createReducer } from '@/store/createReducer';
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

/** What was found for one keyword, page after page. */
type SearchResult = {
  /** The question under way or answered last; answers to any other are late. */
  readonly search: MerchantSearch | null;
  readonly merchants: readonly MerchantDoc[];
  readonly loading: boolean;
  readonly error: Failure | null;
  /** The last page loaded; 0 before the first. */
  readonly page: number;
  readonly resultCount: number;
  readonly canLoadMore: boolean;
  /** What the service searched for in place of a mistyped keyword. */
  readonly suggestionKeyword: string | null;
};

/** The branches of one brand. */
type MerchantGroup = {
  readonly merchants: readonly MerchantDoc[];
  readonly loading: boolean;
  readonly error: Failure | null;
  readonly page: number;
  readonly pages: number;
};

/** What is known of merchants: records, menus, search results. */
type MerchantState = {
  /** Every merchant loaded since the start, as it last came: baskets need the menu after its page was left. */
  readonly merchantMap: Readonly<Record<string, MerchantRecord | undefined>>;
  readonly searchResult: Readonly<Record<string, SearchResult | undefined>>;
  /** The searches that analytics knows of. */
  readonly loggedSearchKeyword: Readonly<Record<string, true | undefined>>;
  readonly merchantGroups: Readonly<Record<string, MerchantGroup | undefined>>;
};

const initialState: MerchantState = { merchantMap: {}, searchResult: {}, loggedSearchKeyword: {}, merchantGroups: {} };

const newResult: SearchResult = {
  search: null,
  merchants: [],
  loading: false,
  error: null,
  page: 0,
  resultCount: 0,
  canLoadMore: true,
  suggestionKeyword: null,
};
const newGroup: MerchantGroup = { merchants: [], loading: false, error: null, page: 0, pages: 0 };

const getListKey = ({ target, subHomeType = SubHomeType.DEFAULT, extraQuery = {} }: SearchList) => JSON.stringify([target, subHomeType, extraQuery]);
/** Lists that ask for other things share nothing, whatever the keyword. */
export const getSearchKey = (search: MerchantSearch) => `${getListKey(search)}${search.keyword ?? ''}`;

const changeResult = ({ searchResult }: MerchantState, search: MerchantSearch, changes: Partial<SearchResult>) => {
  const key = getSearchKey(search);
  return { ...searchResult, [key]: { ...(searchResult[key] ?? newResult), ...changes } };
};
const changeGroup = ({ merchantGroups }: MerchantState, groupId: string, changes: Partial<MerchantGroup>) => ({
  ...merchantGroups,
  [groupId]: { ...(merchantGroups[groupId] ?? newGroup), ...changes },
});
const withoutList = <Held>(all: Readonly<Record<string, Held>>, list: SearchList) =>
  Object.fromEntries(Object.entries(all).filter(([key]) => !key.startsWith(getListKey(list))));
const isLate = ({ searchResult }: MerchantState, search: MerchantSearch) => searchResult[getSearchKey(search)]?.search !== search;

export const merchantStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getMerchant.success, (state, { payload, meta }) => {
      state.merchantMap = { ...state.merchantMap, [meta.question]: payload };
    })
    .addCase(searchMerchant.request, (state, { payload }) => {
      state.searchResult = changeResult(state, payload, { search: payload, loading: true, error: null });
    })
    .addCase(searchMerchant.success, (state, { payload, meta: { question } }) => {
      if (isLate(state, question)) return;
      const { docs = [], page, pages, total, keyword = null } = payload ?? {};
      const merchants = state.searchResult[getSearchKey(question)]?.merchants ?? [];
      state.searchResult = changeResult(state, question, {
        loading: false,
        canLoadMore: docs.length > 0 && Number(page) < Number(pages),
        ...(payload && { page: Number(page), resultCount: Number(total) }),
        ...(docs.length > 0 && { merchants: appendPage(merchants, docs), suggestionKeyword: keyword }),
      });
      state.loggedSearchKeyword = { ...state.loggedSearchKeyword, [getSearchKey(question)]: true };
    })
    .addCase(searchMerchant.failure, (state, { payload, meta: { question } }) => {
      if (isLate(state, question)) return;
      state.searchResult = changeResult(state, question, { loading: false, error: payload });
      state.loggedSearchKeyword = { ...state.loggedSearchKeyword, [getSearchKey(question)]: true };
    })
    .addCase(clearSearchMerchantResultOfKeyword, (state, { payload }) => {
      state.searchResult = { ...state.searchResult, [getSearchKey(payload)]: undefined };
    })
    .addCase(resetSearchMerchant, (state, { payload }) => {
      state.searchResult = withoutList(state.searchResult, payload);
      state.loggedSearchKeyword = withoutList(state.loggedSearchKeyword, payload);
    })
    .addCase(getMerchantGroup.request, (state, { payload }) => {
      state.merchantGroups = changeGroup(state, payload, { loading: true, error: null });
    })
    .addCase(getMerchantGroup.success, (state, { payload, meta: { question } }) => {
      const { merchants, loading } = state.merchantGroups[question] ?? newGroup;
      if (!loading) return;
      state.merchantGroups = changeGroup(state, question, {
        loading: false,
        ...(payload && { merchants: appendPage(merchants, payload.docs), page: Number(payload.page), pages: Number(payload.pages) }),
      });
    })
    .addCase(getMerchantGroup.failure, (state, { payload, meta: { question } }) => {
      state.merchantGroups = changeGroup(state, question, { loading: false, error: payload });
    })
    .addCase(updateAddress, (state) => {
      state.merchantGroups = {};
    })
    .addCases(sessionEnds, (state) => {
      state.merchantMap = {};
    });
});

const noMenu: Menu = { dishes: [], groups: [], dishById: new Map() };

/** The merchant as it was last loaded, whether or not its page is still open. */
export const selectMerchantInfo = (state: RootState, merchantId: string) => state.merchantState.merchantMap[merchantId];
export const selectMerchantName = (state: RootState, merchantId: string) => selectMerchantInfo(state, merchantId)?.name;
export function selectMenu(state: RootState, merchantId: string) {
  const merchant = selectMerchantInfo(state, merchantId);
  return merchant ? getMenu(merchant) : noMenu;
}
/** A dish of the menu with its discount and options. */
export const selectDishById = (state: RootState, merchantId: string, dishId: string) => selectMenu(state, merchantId).dishById.get(dishId);

export const selectSearchMerchantResult = (state: RootState, searched: MerchantSearch) =>
  state.merchantState.searchResult[getSearchKey(searched)] ?? newResult;
export const selectHasLoggedMerchantSearchKeyword = (state: RootState, searched: MerchantSearch) =>
  state.merchantState.loggedSearchKeyword[getSearchKey(searched)] === true;
export const selectMerchantGroup = (state: RootState, merchantGroupId: string) => state.merchantState.merchantGroups[merchantGroupId] ?? newGroup;

export const useMerchantInfo = (merchantId: string) => useSelector((state) => selectMerchantInfo(state, merchantId));
export const useMerchantType = (merchantId: string) => useMerchantInfo(merchantId)?.type;
export const useMerchantRating = (merchantId: string) => useMerchantInfo(merchantId)?.rating;
export const useMenu = (merchantId: string) => useSelector((state) => selectMenu(state, merchantId));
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
