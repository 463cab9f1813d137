import type { CollectionEntry, CollectionPage } from '@/model/search/collection';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { addPages, emptyList, type PagedList } from '@/store/pagedList';
import { getMerchantList, getMoreMerchantList, type MerchantListQuestion, resetMerchantList } from '@/store/search/actions';

/** One of those lists, merchant by merchant. */
export const merchantListScreenReducer = createReducer<PagedList<CollectionEntry, MerchantListQuestion, CollectionPage>>(emptyList, (builder) => {
  // While it is open, only its sorts and filters change.
  addPages(builder, getMerchantList, getMoreMerchantList, () => true).addCases([resetMerchantList, dropLoaded], () => emptyList);
});

export const selectMerchantListScreen = (state: RootState) => state.merchantListScreen;
