import { screens } from '@/app/screens';
import { createStack, lockedContainedFadingModal, lockedContainedModal, modal } from './createStack';
import { paymentManagementRoutes, paymentRoutes } from './paymentRoutes';

/** Booking a rider for a parcel. */
export const ExpressNavigator = createStack({
  ExpressScreen: screens.ExpressScreen,
  ExpressBookingScreen: screens.ExpressBookingScreen,
  ExpressBookingHistoryScreen: screens.ExpressBookingHistoryScreen,
  InputExpressDeliveryInfo: lockedContainedModal(screens.InputExpressDeliveryInfo),
  AddressScreen: lockedContainedFadingModal(screens.AddressScreen),
  MyAddressScreen: lockedContainedFadingModal(screens.MyAddressScreen),
  EditAddressScreen: lockedContainedFadingModal(screens.EditAddressScreen),
  AddAddressScreen: lockedContainedFadingModal(screens.AddAddressScreen),
});

export const ExpressBookingStatusNavigator = createStack({
  ExpressBookingStatusScreen: screens.ExpressBookingStatusScreen,
  WebView: screens.WebView,
  Review: screens.ReviewScreen,
  ExpressBookingTrackingScreen: screens.ExpressBookingTrackingScreen,
});

const ExpressPaymentManagementNavigator = createStack({
  ExpressChoosePaymentScreen: screens.ExpressChoosePaymentScreen,
  ...paymentManagementRoutes,
});

export const ExpressCheckoutNavigator = createStack({
  ExpressCheckoutScreen: screens.ExpressCheckoutScreen,
  ExpressChoosePaymentScreen: modal(ExpressPaymentManagementNavigator),
  ExpressBookingStatusScreen: ExpressBookingStatusNavigator,
  PGWebView: lockedContainedModal(screens.PGWebView),
  OnePayWebView: lockedContainedModal(screens.OnePayWebView),
  Coupon: modal(screens.CouponScreen),
  CouponDetail: modal(screens.CouponDetail),
  UpdateMemo: modal(screens.UpdateNoteModal),
  ...paymentRoutes,
});
