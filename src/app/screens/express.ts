import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { expressRoutes } from '@/navigation/routes/express';

const lazy = lazyScreenOf('express');

export const expressScreens: ScreensOf<typeof expressRoutes> = {
  ExpressRootScreen: { screen: lazy(() => import('@/ui/Express/ExpressRootScreen')), in: ['Home'] },
  ExpressScreen: { screen: lazy(() => import('@/ui/Express/home/ExpressScreen')), in: ['ExpressScreen'] },
  ExpressBookingScreen: { screen: lazy(() => import('@/ui/Express/form/ExpressBookingScreen')), in: ['ExpressScreen'] },
  ExpressBookingHistoryScreen: { screen: lazy(() => import('@/ui/Express/history/ExpressBookingHistoryScreen')), in: ['ExpressScreen'] },
  InputExpressDeliveryInfo: { screen: lazy(() => import('@/ui/Express/info/InputExpressDeliveryInfo')), in: ['ExpressScreen'] },
  ExpressCheckoutScreen: { screen: lazy(() => import('@/ui/Express/checkout/ExpressCheckoutScreen')), in: ['ExpressCheckoutScreen'] },
  ExpressChoosePaymentScreen: { screen: lazy(() => import('@/ui/Express/payment/ExpressChoosePaymentScreen')), in: ['ExpressChoosePaymentScreen'] },
  ExpressBookingStatusScreen: { screen: lazy(() => import('@/ui/Express/status/ExpressBookingStatusScreen')), in: ['ExpressBookingStatusScreen'] },
  ExpressBookingTrackingScreen: {
    screen: lazy(() => import('@/ui/Express/status/ExpressBookingTrackingScreen')),
    in: ['ExpressBookingStatusScreen'],
  },
  NonExpressUserScreen: { screen: lazy(() => import('@/ui/Express/onboarding/NonExpressUserScreen')), in: ['Home'] },
  IndividualUserScreen: { screen: lazy(() => import('@/ui/Express/onboarding/IndividualUserScreen')), in: ['Home'] },
  BusinessRegisterSuccessScreen: { screen: lazy(() => import('@/ui/Express/onboarding/BusinessRegisterSuccessScreen')), in: ['Home'] },
};
