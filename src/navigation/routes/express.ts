import { route } from '@/navigation/route';

export const expressRoutes = {
  ExpressRootScreen: route({ presentation: 'fadingModal', link: {} }),
  // The account's rights may have changed since.
  ExpressScreen: route({ outlastsReload: 'ExpressRootScreen' }),
  ExpressBookingScreen: route(),
  ExpressBookingHistoryScreen: route(),
  /** All parts of the form are open at first, except those set to false. */
  InputExpressDeliveryInfo: route<{
    readonly showSender?: boolean;
    readonly showRecipient?: boolean;
    readonly showPackage?: boolean;
  }>({ presentation: 'lockedContainedModal' }),
  ExpressCheckoutScreen: route(),
  ExpressChoosePaymentScreen: route({ presentation: 'modal' }),
  ExpressBookingStatusScreen: route<{ readonly bookingId: string }>({ link: { bookingId: 'must' }, leadsStack: true }),
  ExpressBookingTrackingScreen: route<{ readonly bookingId: string }>(),
  NonExpressUserScreen: route(),
  IndividualUserScreen: route(),
  BusinessRegisterSuccessScreen: route(),
};
