import { screens } from '@/app/screens';
import { card, createStack, fadingModal, fullScreenModal, modal } from './createStack';

/** Payment screens that know they stand inside a modal. */
const inModal = { isStack: true };

const PaymentManagementNavigator = createStack({
  Payment: screens.ChoosePaymentScreen,
  PaymentManagement: card(screens.PaymentManagementScreen, inModal),
  AddPaymentMethodScreen: card(screens.AddPaymentMethodScreen, inModal),
  ViettelPayWebView: card(screens.ViettelPayWebView, inModal),
});

const CouponNavigator = createStack({
  Coupon: screens.CouponScreen,
  CouponDetail: screens.CouponDetail,
});

/** The checkout. */
export const PreOrderNavigator = createStack({
  Basket: screens.PreOrderScreen,
  UpdateAddressDetail: modal(screens.UpdateAddressDetailScreen),
  Payment: modal(PaymentManagementNavigator),
  Coupon: modal(CouponNavigator),
  CouponDetail: modal(screens.CouponDetail),
  UpdateMemo: modal(screens.UpdateNoteModal),
  MomoPayment: fadingModal(screens.MomoPaymentScreen),
  ZaloPayment: fadingModal(screens.ZaloPaymentScreen),
  VnpPayment: fadingModal(screens.VnpPaymentScreen),
  VnpwPayment: fadingModal(screens.VnpwPaymentScreen),
  PaymentBalanceModal: fadingModal(screens.PaymentBalanceModal),
  MomoLink: fadingModal(screens.MomoLinkScreen),
  AddPaymentWebview: fullScreenModal(screens.AddPaymentWebview),
  LoyaltyScreen: screens.LoyaltyContainer,
  ChangeDeliveryTypeModal: fadingModal(screens.ChangeDeliveryTypeModal),
  PaymentProcessing: fadingModal(screens.PaymentProcessingScreen),
});
