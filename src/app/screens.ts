// biome-ignore-all assist/source/organizeImports: screens are loaded ahead in this order, those on the way to an order first.
import type { ScreensOf } from '@/app/screensOf';
import { merchantScreens } from '@/app/screens/merchant';
import { basketScreens } from '@/app/screens/basket';
import { groupOrderScreens } from '@/app/screens/groupOrder';
import { checkoutScreens } from '@/app/screens/checkout';
import { appScreens } from '@/app/screens/app';
import { accountScreens } from '@/app/screens/account';
import { addressScreens } from '@/app/screens/address';
import { homeScreens } from '@/app/screens/home';
import { searchScreens } from '@/app/screens/search';
import { paymentScreens } from '@/app/screens/payment';
import { orderScreens } from '@/app/screens/order';
import { reviewScreens } from '@/app/screens/review';
import { couponScreens } from '@/app/screens/coupon';
import { loyaltyScreens } from '@/app/screens/loyalty';
import { expressScreens } from '@/app/screens/express';
import { chatScreens } from '@/app/screens/chat';
import { profileScreens } from '@/app/screens/profile';
import type { routes } from '@/navigation/routes';

export const screens: ScreensOf<typeof routes> = {
  ...merchantScreens,
  ...basketScreens,
  ...groupOrderScreens,
  ...checkoutScreens,
  ...appScreens,
  ...accountScreens,
  ...addressScreens,
  ...homeScreens,
  ...searchScreens,
  ...paymentScreens,
  ...orderScreens,
  ...reviewScreens,
  ...couponScreens,
  ...loyaltyScreens,
  ...expressScreens,
  ...chatScreens,
  ...profileScreens,
};
