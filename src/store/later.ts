import * as common from '@/store/checkout/common';
import { preOrderScreenReducer } from '@/store/checkout/preOrderScreen';
import { couponsReducer } from '@/store/coupon/coupons';
import { groupOrderReducer } from '@/store/groupOrder/groupOrder';
import * as loyalty from '@/store/loyalty/loyalty';
import * as pointHistory from '@/store/loyalty/pointHistory';
import { favoriteMerchantListScreenReducer } from '@/store/merchant/favoriteMerchantListScreen';

/** The slices of areas that the first screen doesn't need. They come after it, and know what has happened before. */
export const laterReducers = {
  favoriteMerchantListScreen: favoriteMerchantListScreenReducer,
  coupons: couponsReducer,
  loyalty: loyalty.loyaltyReducer,
  pointHistory: pointHistory.pointHistoryReducer,
  groupOrder: groupOrderReducer,
  preOrderScreen: preOrderScreenReducer,
  common: common.commonReducer,
};

/** What of them survives a restart. */
export const laterStored = {
  loyalty,
  pointHistory,
  common,
};
