import type { ScreensOf } from '@/app/screensOf';
import type { expressRoutes } from '@/navigation/routes/express';

export const expressScreens: ScreensOf<typeof expressRoutes> = {
  ExpressRootScreen: { screen: undefined, in: ['Home'] },
  ExpressScreen: { screen: undefined, in: ['ExpressScreen'] },
  ExpressBookingScreen: { screen: undefined, in: ['ExpressScreen'] },
  ExpressBookingHistoryScreen: { screen: undefined, in: ['ExpressScreen'] },
  InputExpressDeliveryInfo: { screen: undefined, in: ['ExpressScreen'] },
  ExpressCheckoutScreen: { screen: undefined, in: ['ExpressCheckoutScreen'] },
  ExpressChoosePaymentScreen: { screen: undefined, in: ['ExpressChoosePaymentScreen'] },
  ExpressBookingStatusScreen: { screen: undefined, in: ['ExpressBookingStatusScreen'] },
  ExpressBookingTrackingScreen: { screen: undefined, in: ['ExpressBookingStatusScreen'] },
  NonExpressUserScreen: { screen: undefined, in: ['Home'] },
  IndividualUserScreen: { screen: undefined, in: ['Home'] },
  BusinessRegisterSuccessScreen: { screen: undefined, in: ['Home'] },
};
