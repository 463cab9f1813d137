import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { paged } from '@/effects/watch';
import { refusal } from '@/model/errors';
import { toCollectionPage } from '@/model/search/collection';
import { refineSortFilterQuery } from '@/model/search/refineSortFilterQuery';
import { SearchTargetType } from '@/model/search/searchTarget';
import { collectionService } from '@/services/CollectionService';
import { selectPosition } from '@/store/address/address';
import {
  type CollectionQuestion,
  getCollection,
  getMerchantList,
  getMoreCollection,
  getMoreMerchantList,
  type MerchantListQuestion,
  resetSortsFilters,
} from '@/store/search/actions';
import { selectCollection } from '@/store/search/collection';
import { selectMerchantListScreen } from '@/store/search/merchantListScreen';
import { selectAllSelectedSearchFilters, selectSelectedSearchSorts, selectSelection } from '@/store/search/merchantSearchState';

export function* collectionWatcher() {
  yield* paged(getCollection, getMoreCollection, selectCollection, loadCollection);
  yield* paged(getMerchantList, getMoreMerchantList, selectMerchantListScreen, loadMerchantList);
}

function* getSortFilterQuery() {
  const sorts = yield* select(selectSelectedSearchSorts, SearchTargetType.COLLECTION);
  const filters = yield* select(selectAllSelectedSearchFilters, SearchTargetType.COLLECTION);
  return refineSortFilterQuery(yield* select(selectPosition), sorts, filters);
}

/** The first page is asked for without a page number. */
const atPage = (page: number) => page > 1 && { page };

function* loadCollection({ collectionId, extraQuery }: CollectionQuestion, page: number) {
  const query = { ...(yield* getSortFilterQuery()), ...extraQuery, ...atPage(page) };
  return toCollectionPage(yield* apiCall(collectionService.getCollection, collectionId, query));
}

function* loadMerchantList({ path, param }: MerchantListQuestion, page: number) {
  const selection = yield* select(selectSelection, SearchTargetType.COLLECTION);
  try {
    if (!path) throw refusal('Wrong path');
    const query = { ...param, ...(yield* getSortFilterQuery()), ...atPage(page) };
    return toCollectionPage(yield* apiCall(collectionService.getMerchantList, path, query));
  } catch (error) {
    // The chosen sorting or filter may be what the service can't answer. Another list that is open by now keeps its own.
    const isStillChosen = selection === (yield* select(selectSelection, SearchTargetType.COLLECTION));
    if (page === 1 && isStillChosen) yield* put(resetSortsFilters(SearchTargetType.COLLECTION));
    throw error;
  }
}
