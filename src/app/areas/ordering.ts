import { addressWatcher } from '@/effects/address/addressWatcher';
import { basketWatcher } from '@/effects/basket/basketWatcher';
import { newBasketsWatcher } from '@/effects/basket/newBasketsWatcher';
import { chatSessionWatcher } from '@/effects/chat/chatSessionWatcher';
import { checkoutWatcher } from '@/effects/checkout/checkoutWatcher';
import { couponBoxWatcher } from '@/effects/coupon/couponBoxWatcher';
import { couponWatcher } from '@/effects/coupon/couponWatcher';
import { myVizaRirListWatcher, vizaRirListWatcher } from '@/effects/coupon/vizaRirWatcher';
import { groupOrderWatcher } from '@/effects/groupOrder/groupOrderWatcher';
import { subHomeWatcher } from '@/effects/home/subHomeWatcher';
import { gifthubWatcher } from '@/effects/loyalty/gifthubWatcher';
import { loyaltyWatcher } from '@/effects/loyalty/loyaltyWatcher';
import { promotionWatcher } from '@/effects/loyalty/promotionWatcher';
import { kessaMarketWatcher } from '@/effects/market/kessaMarketWatcher';
import { favoriteMerchantWatcher } from '@/effects/merchant/favoriteMerchantWatcher';
import { merchantWatcher } from '@/effects/merchant/merchantWatcher';
import { orderTrackingWatcher } from '@/effects/order/orderTrackingWatcher';
import { orderWatcher } from '@/effects/order/orderWatcher';
import { paymentWatcher } from '@/effects/payment/paymentWatcher';
import { walletWatcher } from '@/effects/payment/walletWatcher';
import { collectionWatcher } from '@/effects/search/collectionWatcher';
import type { SlicesOf } from '@/store';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { basketReducer } from '@/store/basket/basket';
import { newBasketsReducer } from '@/store/basket/newBaskets';
import { checkoutReducer } from '@/store/checkout/checkout';
import * as common from '@/store/checkout/common';
import { recommendedDishesReducer } from '@/store/checkout/recommendedDishes';
import { riderTipReducer } from '@/store/checkout/riderTip';
import * as sentOrders from '@/store/checkout/sentOrders';
import { couponBoxScreenReducer } from '@/store/coupon/couponBoxScreen';
import { couponsReducer } from '@/store/coupon/coupons';
import { myVizaRirStateReducer } from '@/store/coupon/myVizaRirState';
import { vizaRirStateReducer } from '@/store/coupon/vizaRirState';
import { groupOrderReducer } from '@/store/groupOrder/groupOrder';
import { subHomeScreenReducer } from '@/store/home/subHomeScreen';
import { eventHubReducer } from '@/store/loyalty/eventHub';
import { gameRewardReducer } from '@/store/loyalty/gameReward';
import { giftHubStateReducer } from '@/store/loyalty/giftHubState';
import * as loyalty from '@/store/loyalty/loyalty';
import * as pointHistory from '@/store/loyalty/pointHistory';
import { promotionEventsReducer } from '@/store/loyalty/promotionEvents';
import { kessaMarketReducer } from '@/store/market/kessaMarket';
import { favoriteMerchantListScreenReducer } from '@/store/merchant/favoriteMerchantListScreen';
import { merchantStateReducer } from '@/store/merchant/merchantState';
import { recommendedMerchantsReducer } from '@/store/merchant/recommendedMerchants';
import { ongoingOrderReducer } from '@/store/order/ongoingOrder';
import { orderHistoryScreenReducer } from '@/store/order/orderHistoryScreen';
import { orderStatusScreenReducer } from '@/store/order/orderStatusScreen';
import { ordersReducer } from '@/store/order/orders';
import { orderTrackingScreenReducer } from '@/store/order/orderTrackingScreen';
import * as payment from '@/store/payment/payment';
import { paymentManagementScreenReducer } from '@/store/payment/paymentManagementScreen';
import { collectionReducer } from '@/store/search/collection';
import { merchantListScreenReducer } from '@/store/search/merchantListScreen';
import * as merchantSearchState from '@/store/search/merchantSearchState';

/** Searching, baskets, checkout, payment, orders and coupons. They depend on each other so closely that they stay one area. */
export const reducers = {
  merchantState: merchantStateReducer,
  merchantSearchState: merchantSearchState.merchantSearchStateReducer,
  collection: collectionReducer,
  merchantListScreen: merchantListScreenReducer,
  recommendedMerchants: recommendedMerchantsReducer,
  editAddressScreen: editAddressScreenReducer,
  favoriteMerchantListScreen: favoriteMerchantListScreenReducer,
  payment: payment.paymentReducer,
  paymentManagementScreen: paymentManagementScreenReducer,
  basket: basketReducer,
  newBaskets: newBasketsReducer,
  orders: ordersReducer,
  orderHistoryScreen: orderHistoryScreenReducer,
  orderStatusScreen: orderStatusScreenReducer,
  orderTrackingScreen: orderTrackingScreenReducer,
  ongoingOrder: ongoingOrderReducer,
  coupons: couponsReducer,
  couponBoxScreen: couponBoxScreenReducer,
  vizaRirState: vizaRirStateReducer,
  myVizaRirState: myVizaRirStateReducer,
  loyalty: loyalty.loyaltyReducer,
  pointHistory: pointHistory.pointHistoryReducer,
  giftHubState: giftHubStateReducer,
  promotionEvents: promotionEventsReducer,
  eventHub: eventHubReducer,
  gameReward: gameRewardReducer,
  groupOrder: groupOrderReducer,
  checkout: checkoutReducer,
  recommendedDishes: recommendedDishesReducer,
  riderTip: riderTipReducer,
  sentOrders: sentOrders.sentOrdersReducer,
  common: common.commonReducer,
  subHomeScreen: subHomeScreenReducer,
  kessaMarket: kessaMarketReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const stored = {
  merchantSearchState,
  loyalty,
  pointHistory,
  common,
  sentOrders,
  payment,
};

export const watchers = [
  addressWatcher,
  merchantWatcher,
  collectionWatcher,
  favoriteMerchantWatcher,
  groupOrderWatcher,
  orderWatcher,
  orderTrackingWatcher,
  checkoutWatcher,
  couponWatcher,
  couponBoxWatcher,
  vizaRirListWatcher,
  myVizaRirListWatcher,
  loyaltyWatcher,
  gifthubWatcher,
  promotionWatcher,
  basketWatcher,
  newBasketsWatcher,
  paymentWatcher,
  walletWatcher,
  subHomeWatcher,
  kessaMarketWatcher,
  chatSessionWatcher,
];
