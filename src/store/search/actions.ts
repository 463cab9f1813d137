import { createAction } from '@reduxjs/toolkit';
import type { SelectedFilters, SubHomeType } from '@/model/search/searchTarget';

/** `section` is a `SearchTargetType`; the service may know more of them. */
export const setSelectedSorts = createAction<{ readonly section: string; readonly sorts: readonly string[] }>('[MERCHANT SEARCH] SET_SELECTED_SORTS');
export const setSelectedFilters = createAction<{ readonly section: string; readonly filters: SelectedFilters }>(
  '[MERCHANT SEARCH] SET_SELECTED_FILTERS',
);
export const resetSortsFilters = createAction<string>('[MERCHANT SEARCH] RESET_SORTS_FILTERS');

type SearchedKeyword = { readonly keyword: string; readonly subHomeType: SubHomeType };
export const addSearchMerchantHistory = createAction<SearchedKeyword>('[MERCHANT SEARCH] ADD_SEARCH_MERCHANT_HISTORY');
export const removeSearchMerchantHistory = createAction<SearchedKeyword>('[MERCHANT SEARCH] REMOVE_SEARCH_MERCHANT_HISTORY');
export const clearAllSearchMerchantHistory = createAction<SubHomeType>('[MERCHANT SEARCH] CLEAR_ALL_SEARCH_MERCHANT_HISTORY');
