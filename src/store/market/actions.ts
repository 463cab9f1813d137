import type { Coordinates } from '@/model/coordinates';
import type { MarketHome } from '@/model/market/marketHome';
import type { MerchantDoc } from '@/model/merchant/merchant';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

/** Looks for branches of the in-house store around a place, and opens the first of them. */
export const getKessaMarketStores = asyncAction<Coordinates | undefined, Page<MerchantDoc>>('[KESSAMARKET] GET_KESSA_MARKET_STORES');
/** Takes the id of the branch. Null when another search for branches has begun meanwhile. */
export const getKessaMarket = asyncAction<string, MarketHome | null>('[KESSAMARKET] GET_KESSA_MARKET');
