import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { paymentRoutes } from '@/navigation/routes/payment';

const lazy = lazyScreenOf('ordering');
/** The checkouts of food and of parcels. */
const checkouts = ['Basket', 'ExpressCheckoutScreen'] as const;
/** A payment can begin while the customer is elsewhere: then its screen opens above home. */
const anywhere = ['Home', ...checkouts] as const;

export const paymentScreens: ScreensOf<typeof paymentRoutes> = {
  Payment: { screen: lazy(() => import('@/ui/Payment/ChoosePaymentScreen')), in: ['Payment'] },
  PaymentManagement: {
    screen: lazy(() => import('@/ui/Payment/PaymentManagementScreen')),
    in: { PaymentManagement: {}, Payment: { params: { isStack: true } }, ExpressChoosePaymentScreen: { params: { isStack: true } } },
  },
  AddPaymentMethodScreen: {
    screen: lazy(() => import('@/ui/Payment/add/AddPaymentMethodScreen')),
    in: { PaymentManagement: { presentation: 'modal' }, Payment: {}, ExpressChoosePaymentScreen: {} },
  },
  AddPaymentWebview: { screen: lazy(() => import('@/ui/Payment/card/AddPaymentWebview')), in: ['PaymentManagement', ...checkouts] },
  PaymentProcessing: { screen: lazy(() => import('@/ui/Payment/wallet/PaymentProcessingScreen')), in: ['Home', 'Basket'] },
  PaymentBalanceModal: { screen: lazy(() => import('@/ui/Payment/PaymentBalanceModal')), in: checkouts },
  MomoPayment: { screen: lazy(() => import('@/ui/Payment/wallet/MomoPaymentScreen')), in: anywhere },
  MomoLink: { screen: lazy(() => import('@/ui/Payment/wallet/MomoLinkScreen')), in: ['PaymentManagement', ...checkouts] },
  ZaloPayment: { screen: lazy(() => import('@/ui/Payment/wallet/ZaloPaymentScreen')), in: anywhere },
  VnpPayment: { screen: lazy(() => import('@/ui/Payment/wallet/VnpPaymentScreen')), in: anywhere },
  VnpwPayment: { screen: lazy(() => import('@/ui/Payment/wallet/VnpwPaymentScreen')), in: anywhere },
  ViettelPayWebView: { screen: lazy(() => import('@/ui/Payment/ViettelPayWebView')), in: ['Payment', 'ExpressChoosePaymentScreen'] },
  PGWebView: { screen: lazy(() => import('@/ui/Payment/card/PGWebView')), in: ['Home', 'ExpressCheckoutScreen'] },
  ZaloNapasWebView: { screen: lazy(() => import('@/ui/Payment/card/ZaloNapasWebView')), in: ['Home'] },
  OnePayWebView: { screen: lazy(() => import('@/ui/Payment/card/OnePayWebView')), in: ['Home', 'ExpressCheckoutScreen'] },
  ApplePayWebView: { screen: lazy(() => import('@/ui/Payment/card/ApplePayWebView')), in: ['Home'] },
};
