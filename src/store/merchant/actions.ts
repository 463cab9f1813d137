import { createAction } from '@reduxjs/toolkit';
import type { DeliveryType, MerchantDoc, MerchantPromoTier, MerchantRecord, MerchantSearchPage } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

export const getMerchant = asyncAction<string, MerchantRecord>('[MERCHANT] GET_MERCHANT');

/** The merchant's page has closed. */
export const leaveMerchant = createAction<string>('[MERCHANT] LEAVE_MERCHANT');
/** The choices made on the merchant's page are forgotten. */
export const resetMerchant = createAction<string>('[MERCHANT] RESET_MERCHANT');

type MerchantDeliveryType = { readonly merchantId: string; readonly deliveryType: DeliveryType };
/** The type's fixed name lacks the closing bracket. */
export const setDeliveryType = createAction<MerchantDeliveryType>('[MERCHANT SET_DELIVERY_TYPE');

export const getMerchantPromo = asyncAction<string, readonly MerchantPromoTier[]>('[MERCHANT] GET_MERCHANT_PROMO');

export type FavoriteChange = {
  readonly merchantId: string;
  readonly isFavorite: boolean;
  /** The message that confirms a removal offers to take it back. */
  readonly canUndo?: boolean;
};
/** The heart and the list of favourites change at once, and change back if the service refuses. */
export const requestSetFavoriteMerchant = asyncAction<FavoriteChange>('[MERCHANT] REQUEST_SET_FAVORITE_MERCHANT');

export const getFavoriteMerchants = asyncAction<void, Page<MerchantDoc>>('[MERCHANT] GET_MY_FAVORITE_MERCHANTS');
/** Null when there is no further page. */
export const getMoreFavoriteMerchants = asyncAction<void, Page<MerchantDoc> | null>('[MERCHANT] GET_MORE_FAVORITE_MERCHANTS');
export const resetFavoriteMerchants = createAction('[MERCHANT] RESET_FAVORITE_MERCHANTS');

/** Null when there is no further page. */
export const getMerchantGroup = asyncAction<string, Page<MerchantDoc> | null>('[MERCHANT] GET_MERCHANT_GROUP');

export type MerchantSearch = {
  /** Null when it is too short to be searched for: then `extraQuery` alone says what is wanted. */
  readonly keyword: string | null;
  readonly target: string;
  readonly subHomeType?: string;
  readonly extraQuery?: Readonly<Record<string, string | number | boolean | readonly string[]>>;
  /** Searches for the keyword as typed, without correcting it. */
  readonly isExact?: boolean;
};
/** Asks for the next page, the first one when there is none yet. Null when there is no further page. */
export const searchMerchant = asyncAction<MerchantSearch, MerchantSearchPage | null>('[MERCHANT] SEARCH_NEARBY_MERCHANTS');

export const clearSearchMerchantResultOfKeyword = createAction<MerchantSearch>('[MERCHANT] CLEAR_SEARCH_NEARBY_MERCHANTS_RESULT_OF_KEYWORD');
/** All searches that differ only by their keyword. */
export type SearchList = Pick<MerchantSearch, 'target' | 'subHomeType' | 'extraQuery'>;
export const resetSearchMerchant = createAction<SearchList>('[MERCHANT] RESET_SEARCH_MERCHANT');

export type SuggestionSearch = { readonly keyword: string; readonly subHomeType?: string; readonly type?: string };
export const searchAutoMerchant = asyncAction<SuggestionSearch, readonly string[]>('[MERCHANT] SEARCH_AUTO_MERCHANTS');

/** Merchants like one that the customer has opened from a list. */
export const getRecommendMerchant = asyncAction<string, readonly MerchantDoc[]>('[MERCHANT] GET_RECOMMEND_MERCHANT');
export const resetRecommendMerchant = createAction('[MERCHANT] RESET_RECOMMEND_MERCHANT');
