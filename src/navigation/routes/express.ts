import { route } from '@/navigation/route';

export const expressRoutes = {
  ExpressRootScreen: route({ presentation: 'fadingModal', link: {} }),
  ExpressScreen: route(),
  ExpressBookingScreen: route(),
  ExpressBookingHistoryScreen: route(),
  InputExpressDeliveryInfo: route({ presentation: 'lockedContainedModal' }),
  ExpressCheckoutScreen: route(),
  ExpressChoosePaymentScreen: route({ presentation: 'modal' }),
  ExpressBookingStatusScreen: route<{ readonly bookingId: string }>({ link: { bookingId: 'must' }, leadsStack: true }),
  ExpressBookingTrackingScreen: route(),
  NonExpressUserScreen: route(),
  IndividualUserScreen: route(),
  BusinessRegisterSuccessScreen: route(),
};
