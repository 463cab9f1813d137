import { route } from '@/navigation/route';

/** `isExpress`: the payment is for a parcel, not an order. */
type PaymentParams = { readonly isExpress?: boolean };

/** Here a wallet or a card pays. The store knows which purchase is being paid. */
export const paymentPages = {
  // The screens that wait for a wallet.
  MomoPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  ZaloPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  VnpPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  VnpwPayment: route<PaymentParams>({ presentation: 'fadingModal' }),
  PaymentProcessing: route<PaymentParams>({ presentation: 'fadingModal' }),

  // The pages for card payments.
  PGWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  OnePayWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  ApplePayWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
  ZaloNapasWebView: route<PaymentParams>({ presentation: 'lockedContainedModal' }),
};
export type PaymentPage = keyof typeof paymentPages;

export const paymentRoutes = {
  Payment: route({ presentation: 'modal' }),
  /** `isStack`: it is opened inside the choice of payment methods. */
  PaymentManagement: route<{ readonly isStack?: boolean }>({ outlastsReload: true }),
  AddPaymentMethodScreen: route(),
  AddPaymentWebview: route({ presentation: 'fullScreenModal' }),
  MomoLink: route({ presentation: 'fadingModal' }),
  ViettelPayWebView: route(),
  PaymentBalanceModal: route<PaymentParams>({ presentation: 'fadingModal' }),
  ...paymentPages,
};
