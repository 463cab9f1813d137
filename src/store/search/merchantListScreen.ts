import type { CollectionEntry, CollectionInfo } from '@/model/search/collection';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { addPages, emptyList, type PagedList } from '@/store/pagedList';
import { getMerchantList, getMoreMerchantList, type MerchantListQuestion, resetMerchantList } from '@/store/search/actions';

/** One of those lists, merchant by merchant. */
type MerchantListScreenState = PagedList<CollectionEntry, MerchantListQuestion> & { readonly info: CollectionInfo | null };

/** It counts as loading before anybody has asked: nothing else can be said of it. */
const initialState: MerchantListScreenState = { ...emptyList, isLoading: true, info: null };

export const merchantListScreenReducer = createReducer(initialState, (builder) => {
  addPages(builder, getMerchantList, getMoreMerchantList)
    .addCase(resetMerchantList, () => initialState)
    .addCases([getMerchantList.success], (state, { payload, meta }) => {
      if (state.asked?.question === meta.question) state.info = payload.info;
    })
    // What is left of the list may be just what was to be sorted out.
    .addCases([getMerchantList.failure], (state, { meta }) => {
      if (state.asked?.question === meta.question) state.items = [];
    });
});

export const selectMerchantListScreen = (state: RootState) => state.merchantListScreen;
