import type { SortingFilteringParams } from '@/model/app/remoteConfigs';
import { getDefaultSorts } from '@/model/search/defaultSelection';
import { type SelectedFilters, SubHomeType } from '@/model/search/searchTarget';
import { countFilters } from '@/model/search/selection';
import { findInHistory } from '@/model/search/suggestions';
import type { RootState } from '@/store';
import { setCredentials } from '@/store/account/actions';
import { selectSortingFilteringParams } from '@/store/app/remoteConfigs';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import {
  addSearchMerchantHistory,
  clearAllSearchMerchantHistory,
  removeSearchMerchantHistory,
  resetSortsFilters,
  setSelectedFilters,
  setSelectedSorts,
} from '@/store/search/actions';

type Selection = { readonly selectedSorts?: readonly string[]; readonly selectedFilters?: SelectedFilters };

/** The chosen sorts and filters, and the search history. */
type MerchantSearchState = {
  /** The chosen ones, by `SearchTargetType`. */
  readonly sections: Readonly<Record<string, Selection | undefined>>;
  /** The searched keywords, newest first. They stay on the phone after a sign-out. */
  readonly searchHistory: Partial<Readonly<Record<SubHomeType, readonly string[]>>>;
  /** The last customer, whose searches these are. */
  readonly ownerId: string | null;
};

const initialState: MerchantSearchState = { sections: {}, searchHistory: {}, ownerId: null };

const without = ({ searchHistory }: MerchantSearchState, { keyword, subHomeType }: { readonly keyword: string; readonly subHomeType: SubHomeType }) =>
  searchHistory[subHomeType]?.filter((one) => one !== keyword) ?? [];

export const merchantSearchStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setSelectedSorts, (state, { payload: { section, sorts } }) => {
      state.sections = { ...state.sections, [section]: { ...state.sections[section], selectedSorts: sorts } };
    })
    .addCase(setSelectedFilters, (state, { payload: { section, filters } }) => {
      state.sections = { ...state.sections, [section]: { ...state.sections[section], selectedFilters: filters } };
    })
    .addCase(resetSortsFilters, (state, { payload }) => {
      state.sections = { ...state.sections, [payload]: undefined };
    })
    .addCase(addSearchMerchantHistory, (state, { payload }) => {
      state.searchHistory = { ...state.searchHistory, [payload.subHomeType]: [payload.keyword, ...without(state, payload)] };
    })
    .addCase(removeSearchMerchantHistory, (state, { payload }) => {
      state.searchHistory = { ...state.searchHistory, [payload.subHomeType]: without(state, payload) };
    })
    .addCase(clearAllSearchMerchantHistory, (state, { payload }) => {
      state.searchHistory = { ...state.searchHistory, [payload]: [] };
    })
    .addCase(setCredentials, (state, { payload: { user } }) => {
      if (state.ownerId && state.ownerId !== user.id) state.searchHistory = {};
      state.ownerId = user.id;
    });
});

const STORED_KEYWORDS = 10;

/** What survives a restart. */
export const toPersist = ({ searchHistory, ownerId }: MerchantSearchState) => ({
  ownerId,
  searchHistory: Object.fromEntries(
    Object.entries(searchHistory).map(([subHomeType, keywords]) => [subHomeType, keywords.slice(0, STORED_KEYWORDS)]),
  ),
});
export const fromPersist = (stored: Partial<ReturnType<typeof toPersist>>): MerchantSearchState => ({ ...initialState, ...stored });

/** The same object until a sort or filter is chosen. */
export const selectSelection = (state: RootState, section: string) => state.merchantSearchState.sections[section];
export const selectSelectedSearchSorts = (state: RootState, section: string) => selectSelection(state, section)?.selectedSorts;
export const selectAllSelectedSearchFilters = (state: RootState, section: string) => selectSelection(state, section)?.selectedFilters;

/** The sorts and filters that the service offers for a section, if any. */
export const selectSortingFiltering = (state: RootState, section: string) => {
  const offered: Readonly<Record<string, SortingFilteringParams | undefined>> = selectSortingFilteringParams(state);
  return offered[section];
};

/** Whether the customer has sorted or filtered the list. The default order doesn't count. */
export function selectHasSortOrFilter(state: RootState, section: string) {
  const defaultSorts = getDefaultSorts(selectSortingFiltering(state, section)?.sorts?.data);
  const isSorted = selectSelectedSearchSorts(state, section)?.some((sort) => !defaultSorts.includes(sort)) === true;
  return isSorted || countFilters(selectAllSelectedSearchFilters(state, section)) > 0;
}

const none: readonly string[] = [];
export const useSearchLocalHistory = (subHomeType: SubHomeType = SubHomeType.DEFAULT) =>
  useSelector((state) => state.merchantSearchState.searchHistory[subHomeType] ?? none);
/** The searched keywords that contain the typed text. */
export const useSearchLocalHistoryMerchant = (subHomeType: SubHomeType, keyword: string) =>
  findInHistory(useSearchLocalHistory(subHomeType), keyword);
