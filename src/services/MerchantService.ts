import { atPlace, type Coordinates } from '@/model/coordinates';
import {
  MAXIMUM_RECOMMEND_MERCHANTS,
  type MerchantDoc,
  type MerchantPromoTier,
  type MerchantRecord,
  type MerchantSearchPage,
} from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { asList } from '@/services/asList';
import { path } from '@/services/path';
import { withId } from '@/services/withId';

type Position = Coordinates | undefined;
type SearchQuery = Readonly<Record<string, string | number | boolean | readonly string[]>>;
type FavoriteAnswer = { readonly result?: string };

class MerchantService extends API {
  /** Fields of `query` take precedence over the others. */
  searchNearbyMerchants = (keyword: string | null, target: string, page: number, query: SearchQuery) =>
    this.get<MerchantSearchPage | null>(path`stores/search`, { target, isGroupMerchant: true, keyword: keyword || null, page, ...query });
  searchMoreNearbyMerchants = (keyword: string, position: Position, target: string, page: number) =>
    this.get<Page<MerchantDoc>>(path`stores/search`, { keyword, page, target, ...atPlace(position) });
  searchMerchantByMassCoupon = (position: Position, name: string, page: number) =>
    this.get<Page<MerchantDoc>>(path`views/home`, { ...atPlace(position), name: name || null, page: page > 1 ? page : null });
  getMerchant = (merchantId: string, position: Position) =>
    this.get<MerchantRecord>(path`stores/${merchantId}`, atPlace(position)).then(withId(merchantId));
  getMerchantPromo = (merchantId: string, position: Position) =>
    this.get<readonly MerchantPromoTier[]>(path`stores/${merchantId}/upsell`, atPlace(position)).then(asList);
  searchMerchantAutoSuggestion = (prefix: string, position: Coordinates, type?: string) =>
    this.get<{ readonly suggestion?: readonly string[] } | null>(path`search/merchants/auto-complete`, { type, ...atPlace(position), prefix });
  getRecommendMerchant = (merchantId: string, position: Position) =>
    this.get<readonly MerchantDoc[]>(path`search/merchants/${merchantId}/recommended`, {
      ...atPlace(position),
      limit: MAXIMUM_RECOMMEND_MERCHANTS,
    }).then(asList);
  getMerchantGroup = (merchantGroupId: string, position: Position, page: number) =>
    this.get<Page<MerchantDoc>>(path`store-groups/${merchantGroupId}/merchants`, { page, ...atPlace(position) });
  getFavoriteMerchants = (userId: string, position: Position, page?: number) =>
    this.get<Page<MerchantDoc>>(path`users/${userId}/merchants`, { page, ...atPlace(position) });
  setFavoriteMerchant = (userId: string, merchantId: string) => this.post<FavoriteAnswer | null>(path`users/${userId}/merchants/${merchantId}`);
  deleteFavoriteMerchant = (userId: string, merchantId: string) => this.delete<FavoriteAnswer | null>(path`users/${userId}/merchants/${merchantId}`);
}

export const merchantService = new MerchantService();
