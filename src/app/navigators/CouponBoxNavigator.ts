import { screens } from '@/app/screens';
import { createStack } from './createStack';

export const CouponBoxNavigator = createStack({
  CouponBox: screens.CouponBoxScreen,
  MerchantListByCoupon: screens.MerchantListByCouponScreen,
});
