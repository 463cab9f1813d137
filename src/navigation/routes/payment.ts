import { route } from '@/navigation/route';

/** A parcel booking is paid, not an order. */
type PaymentParams = { readonly isExpress?: boolean };

export const paymentRoutes = {
  Payment: route({ presentation: 'modal' }),
  /** `isStack`: it stands in a modal with the ways to pay. */
  PaymentManagement: route<{ readonly isStack?: boolean }>(),
  AddPaymentMethodScreen: route(),
  AddPaymentWebview: route({ presentation: 'fullScreenModal' }),
  MomoLink: route({ presentation: 'fadingModal' }),
  ViettelPayWebView: route(),
  PaymentBalanceModal: route<PaymentParams>({ presentation: 'fadingModal' }),

  // The screens that wait for a wallet. What is paid there, the store knows.
  MomoPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  ZaloPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  VnpPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  VnpwPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  PaymentProcessing: route<PaymentParams>({ presentation: 'fadingModal' }),

  // Those on which a card pays.
  PGWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  OnePayWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  ApplePayWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  ZaloNapasWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
};
