import type { CollectionEntry, CollectionPage } from '@/model/search/collection';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';
import { getMerchantList, getMoreMerchantList, type MerchantListQuestion, resetMerchantList } from '@/store/search/actions';

/** A list of merchants from a section of home, page by page. */
export const merchantListScreenReducer = createReducer<PagedList<CollectionEntry, MerchantListQuestion, CollectionPage>>(emptyList, (builder) => {
  // While it is open, only its sorts and filters change, so the old entries stay until the new ones have loaded.
  addPages(builder, getMerchantList, getMoreMerchantList, () => true)
    .addCase(dropLoaded, dropPages)
    .addCase(resetMerchantList, () => emptyList);
});

export const selectMerchantListScreen = (state: RootState) => state.merchantListScreen;
