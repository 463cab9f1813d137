import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isCatalogue } from '@/app/start';
import type { RouteName } from '@/navigation/routes';
import { isIOS } from '@/utils/system';

export type Stack<Name = string> = {
  /** The stacks that hold it. */
  readonly in: readonly Name[];
  /** The route that opens it, and the one of its first screen, where that isn't the stack's own name. */
  readonly route?: RouteName;
  readonly first?: RouteName;
  readonly options?: NativeStackNavigationOptions;
};

const defineStacks = <const All extends Readonly<Record<string, Stack<keyof All>>>>(all: All) => all;

/** The customer can't swipe back to the step before. */
const oneWay = { gestureEnabled: false };

/**
 * All stacks of the app. Screens that belong to one task are in a stack of their own and close together.
 * If the route that opens a stack has parameters, it is marked with `leadsStack`.
 */
export const stacks = defineStacks({
  Root: { in: [], first: isCatalogue ? 'Catalogue' : 'Entry', options: { animation: 'fade' } },
  Catalogue: { in: ['Root'] },

  // The very first start.
  Onboarding: { in: ['Root'], first: 'WelcomeScreen' },
  OnboardingPhone: { in: ['Onboarding'], route: 'PhoneNumber', first: 'PhoneInputScreen', options: oneWay },
  OnboardingSignUp: { in: ['OnboardingPhone'], route: 'Name', first: 'NameRegistrationScreen', options: oneWay },
  OnboardingLogin: { in: ['OnboardingPhone'], route: 'Password', first: 'LoginPassword', options: oneWay },
  OnboardingReset: { in: ['OnboardingLogin'], route: 'RecoverPassword', first: 'ResetPassword', options: oneWay },
  // Asks for permissions, between the onboarding and home.
  PermissionReminder: { in: ['Root'], first: 'LocPermissionChecking', options: oneWay },

  Home: { in: ['Root'] },
  // Signs in a customer who has finished the onboarding.
  Login: { in: ['Onboarding', 'Home', 'MyPage'], first: 'LoginMethodSelector' },
  Address: { in: ['Home'] },
  // On an iPhone a merchant opens above the order, elsewhere in the stack of home.
  Merchant: { in: isIOS ? ['Home', 'OrderStatus'] : ['Home'] },
  MerchantOffers: { in: ['Merchant'] },
  // The checkout.
  Basket: { in: ['Home', 'Merchant'] },
  Payment: { in: ['Basket'] },
  Coupon: { in: ['Basket'] },
  CouponBox: { in: ['Home', 'MyPage'] },
  OrderStatus: { in: ['Home'] },
  RiderRatingScreen: { in: ['Home'] },
  MerchantRating: { in: ['Home'] },
  MyPage: { in: ['Home'] },
  // After a reload these open above home.
  EditProfile: { in: ['Home', 'MyPage'] },
  PaymentManagement: { in: ['Home', 'MyPage'] },
  // Booking a rider for a parcel.
  ExpressScreen: { in: ['Home'] },
  ExpressCheckoutScreen: { in: ['Home'] },
  ExpressChoosePaymentScreen: { in: ['ExpressCheckoutScreen'] },
  ExpressBookingStatusScreen: { in: ['Home', 'ExpressCheckoutScreen'] },
});

export type StackName = keyof typeof stacks;
