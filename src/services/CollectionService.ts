import type { CollectionAnswer } from '@/model/search/collection';
import type { RequestQuery } from '@/model/search/refineSortFilterQuery';
import { API } from '@/services/API';
import { path, serverPath } from '@/services/path';

class CollectionService extends API {
  getCollection = (collectionId: string, query: RequestQuery) => this.get<CollectionAnswer | null>(path`collections/${collectionId}`, query);
  /** `listPath` comes from the service itself. */
  getMerchantList = (listPath: string, query: RequestQuery) => this.get<CollectionAnswer | null>(serverPath(listPath), query);
}

export const collectionService = new CollectionService();
