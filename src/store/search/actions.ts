import { createAction } from '@reduxjs/toolkit';
import type { CollectionPage } from '@/model/search/collection';
import type { SelectedFilters, SubHomeType } from '@/model/search/searchTarget';
import { asyncAction } from '@/store/asyncAction';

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

type ExtraQuery = Readonly<Record<string, string | readonly string[]>>;

export type CollectionQuestion = { readonly collectionId: string; readonly extraQuery?: ExtraQuery };
export const getCollection = asyncAction<CollectionQuestion, CollectionPage>('[COLLECTION] GET_COLLECTION');
export const getMoreCollection = asyncAction<void, CollectionPage | null>('[COLLECTION] GET_MORE_COLLECTION');
export const resetCollection = createAction('[COLLECTION] RESET_COLLECTION');

/** `path` is one that the service has sent. */
export type MerchantListQuestion = { readonly path: string; readonly param?: ExtraQuery };
export const getMerchantList = asyncAction<MerchantListQuestion, CollectionPage>('[MERCHANTLIST] GET_MERCHANTLIST');
/** Null when there is no further page. */
export const getMoreMerchantList = asyncAction<void, CollectionPage | null>('[MERCHANTLIST] GET_MORE_MERCHANTLIST');
export const resetMerchantList = createAction('[MERCHANTLIST] RESET_MERCHANTLIST');
