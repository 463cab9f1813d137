import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { checkoutRoutes } from '@/navigation/routes/checkout';

const lazy = lazyScreenOf('ordering');

export const checkoutScreens: ScreensOf<typeof checkoutRoutes> = {
  Basket: { screen: lazy(() => import('@/ui/Checkout/CheckoutScreen')), in: ['Basket'] },
  ChangeDeliveryTypeModal: { screen: lazy(() => import('@/ui/Checkout/ChangeDeliveryTypeModal')), in: ['Merchant', 'Basket'] },
  LoyaltyScreen: { screen: lazy(() => import('@/ui/Checkout/coins/LoyaltyContainer')), in: ['Basket'] },
};
