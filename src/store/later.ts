import * as common from '@/store/checkout/common';
import { preOrderScreenReducer } from '@/store/checkout/preOrderScreen';
import { couponsReducer } from '@/store/coupon/coupons';
import { groupOrderReducer } from '@/store/groupOrder/groupOrder';
import * as loyalty from '@/store/loyalty/loyalty';
import * as pointHistory from '@/store/loyalty/pointHistory';
import { favoriteMerchantListScreenReducer } from '@/store/merchant/favoriteMerchantListScreen';
import { ongoingOrderReducer } from '@/store/order/ongoingOrder';
import { orderHistoryScreenReducer } from '@/store/order/orderHistoryScreen';
import { orderStatusScreenReducer } from '@/store/order/orderStatusScreen';
import { ordersReducer } from '@/store/order/orders';

/** The slices of areas that the first screen doesn't need. They come after it, and know what has happened before. */
export const laterReducers = {
  favoriteMerchantListScreen: favoriteMerchantListScreenReducer,
  orders: ordersReducer,
  orderHistoryScreen: orderHistoryScreenReducer,
  orderStatusScreen: orderStatusScreenReducer,
  ongoingOrder: ongoingOrderReducer,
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
