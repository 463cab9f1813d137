import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { couponRoutes } from '@/navigation/routes/coupon';

const lazy = lazyScreenOf('ordering');

export const couponScreens: ScreensOf<typeof couponRoutes> = {
  Coupon: { screen: lazy(() => import('@/ui/Coupon/CouponScreen')), in: ['Coupon', 'ExpressCheckoutScreen'] },
  CouponDetail: {
    screen: lazy(() => import('@/ui/Coupon/CouponDetailScreen')),
    in: {
      Home: {},
      MerchantOffers: {},
      Coupon: {},
      Basket: { presentation: 'modal' },
      ExpressCheckoutScreen: { presentation: 'modal' },
    },
  },
  CouponBox: { screen: lazy(() => import('@/ui/Coupon/CouponBoxScreen')), in: ['CouponBox'] },
  MerchantListByCoupon: { screen: lazy(() => import('@/ui/Coupon/MerchantListByCouponScreen')), in: ['Home', 'CouponBox'] },
  VizaRir: { screen: lazy(() => import('@/ui/VizaRir/VizaRirScreen')), in: ['Home'] },
  VizaRirCoupon: { screen: lazy(() => import('@/ui/Coupon/VizaRirCouponScreen')), in: ['Home'] },
};
