import { emailScreenReducer } from '@/store/account/emailScreen';
import { forgotPasswordScreenReducer } from '@/store/account/forgotPasswordScreen';
import { nameScreenReducer } from '@/store/account/nameScreen';
import { otpScreenStateReducer } from '@/store/account/otpScreenState';
import { passwordScreenStateReducer } from '@/store/account/passwordScreenState';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { basketReducer } from '@/store/basket/basket';
import { newBasketsReducer } from '@/store/basket/newBaskets';
import { checkoutReducer } from '@/store/checkout/checkout';
import * as common from '@/store/checkout/common';
import { couponBoxScreenReducer } from '@/store/coupon/couponBoxScreen';
import { couponsReducer } from '@/store/coupon/coupons';
import { myVizaRirStateReducer } from '@/store/coupon/myVizaRirState';
import { vizaRirStateReducer } from '@/store/coupon/vizaRirState';
import { expressReducer } from '@/store/express/express';
import { expressBookingsReducer } from '@/store/express/expressBookings';
import { groupOrderReducer } from '@/store/groupOrder/groupOrder';
import { subHomeScreenReducer } from '@/store/home/subHomeScreen';
import { eventHubReducer } from '@/store/loyalty/eventHub';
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

/** The slices of areas that the first screen doesn't need. They come after it, and know what has happened before. */
export const laterReducers = {
  merchantState: merchantStateReducer,
  merchantSearchState: merchantSearchState.merchantSearchStateReducer,
  collection: collectionReducer,
  merchantListScreen: merchantListScreenReducer,
  recommendedMerchants: recommendedMerchantsReducer,
  editAddressScreen: editAddressScreenReducer,
  passwordScreenState: passwordScreenStateReducer,
  otpScreenState: otpScreenStateReducer,
  nameScreen: nameScreenReducer,
  forgotPasswordScreen: forgotPasswordScreenReducer,
  emailScreen: emailScreenReducer,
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
  groupOrder: groupOrderReducer,
  checkout: checkoutReducer,
  common: common.commonReducer,
  subHomeScreen: subHomeScreenReducer,
  kessaMarket: kessaMarketReducer,
  express: expressReducer,
  expressBookings: expressBookingsReducer,
};

/** What of them survives a restart. */
export const laterStored = {
  merchantSearchState,
  loyalty,
  pointHistory,
  common,
  payment,
};
