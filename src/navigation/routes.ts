import type { Route } from './route';
import { accountRoutes } from './routes/account';
import { addressRoutes } from './routes/address';
import { appRoutes } from './routes/app';
import { basketRoutes } from './routes/basket';
import { chatRoutes } from './routes/chat';
import { checkoutRoutes } from './routes/checkout';
import { couponRoutes } from './routes/coupon';
import { expressRoutes } from './routes/express';
import { groupOrderRoutes } from './routes/groupOrder';
import { homeRoutes } from './routes/home';
import { loyaltyRoutes } from './routes/loyalty';
import { merchantRoutes } from './routes/merchant';
import { orderRoutes } from './routes/order';
import { paymentRoutes } from './routes/payment';
import { profileRoutes } from './routes/profile';
import { reviewRoutes } from './routes/review';
import { searchRoutes } from './routes/search';

/** Every route of the app. Links, analytics and the service's settings use these names, so they must not change. */
export const routes = {
  ...accountRoutes,
  ...addressRoutes,
  ...appRoutes,
  ...basketRoutes,
  ...chatRoutes,
  ...checkoutRoutes,
  ...couponRoutes,
  ...expressRoutes,
  ...groupOrderRoutes,
  ...homeRoutes,
  ...loyaltyRoutes,
  ...merchantRoutes,
  ...orderRoutes,
  ...paymentRoutes,
  ...profileRoutes,
  ...reviewRoutes,
  ...searchRoutes,
};

export type RouteName = keyof typeof routes;

export type RouteParams = { readonly [Name in RouteName]: (typeof routes)[Name] extends Route<infer Params> ? Params : never };
