import { screens } from '@/app/screens';
import { card, createStack, fadingModal, fullScreenModal, lockedContainedFadingModal, lockedContainedModal, modal } from './createStack';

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

/** Payment screens that know they stand inside a modal. */
const inModal = { isStack: true };

const ExpressPaymentManagementNavigator = createStack({
  ExpressChoosePaymentScreen: screens.ExpressChoosePaymentScreen,
  PaymentManagement: card(screens.PaymentManagementScreen, inModal),
  AddPaymentMethodScreen: card(screens.AddPaymentMethodScreen, inModal),
  ViettelPayWebView: card(screens.ViettelPayWebView, inModal),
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
  MomoPayment: fadingModal(screens.MomoPaymentScreen),
  ZaloPayment: fadingModal(screens.ZaloPaymentScreen),
  VnpPayment: fadingModal(screens.VnpPaymentScreen),
  VnpwPayment: fadingModal(screens.VnpwPaymentScreen),
  PaymentBalanceModal: fadingModal(screens.PaymentBalanceModal),
  MomoLink: fadingModal(screens.MomoLinkScreen),
  AddPaymentWebview: fullScreenModal(screens.AddPaymentWebview),
});
