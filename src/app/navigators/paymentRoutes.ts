import { screens } from '@/app/screens';
import { card, fadingModal, fullScreenModal } from './createStack';

/** Where a customer in a checkout looks after the ways to pay. */
export const paymentManagementRoutes = {
  PaymentManagement: card(screens.PaymentManagementScreen, { isStack: true }),
  AddPaymentMethodScreen: screens.AddPaymentMethodScreen,
  ViettelPayWebView: screens.ViettelPayWebView,
};

/** What a payment may lead through on the way from a checkout to the order. */
export const paymentRoutes = {
  MomoPayment: fadingModal(screens.MomoPaymentScreen),
  ZaloPayment: fadingModal(screens.ZaloPaymentScreen),
  VnpPayment: fadingModal(screens.VnpPaymentScreen),
  VnpwPayment: fadingModal(screens.VnpwPaymentScreen),
  PaymentBalanceModal: fadingModal(screens.PaymentBalanceModal),
  MomoLink: fadingModal(screens.MomoLinkScreen),
  AddPaymentWebview: fullScreenModal(screens.AddPaymentWebview),
};
