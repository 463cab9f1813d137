import type { CollectionEntry, CollectionPage } from '@/model/search/collection';
import type { RootState } from '@/store';
import { createReducer } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { addPages, dropPages, emptyList, type PagedList } from '@/store/pagedList';
import { type CollectionQuestion, getCollection, getMoreCollection, resetCollection } from '@/store/search/actions';

/** The collection of merchants or dishes behind a banner or link, page by page. */
export const collectionReducer = createReducer<PagedList<CollectionEntry, CollectionQuestion, CollectionPage>>(emptyList, (builder) => {
  // While it is open, only its sorts and filters change, so the old entries stay until the new ones have loaded.
  addPages(builder, getCollection, getMoreCollection, () => true)
    .addCase(dropLoaded, dropPages)
    .addCase(resetCollection, () => emptyList);
});

export const selectCollection = (state: RootState) => state.collection;
