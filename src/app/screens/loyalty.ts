import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { loyaltyRoutes } from '@/navigation/routes/loyalty';

const lazy = lazyScreenOf('ordering');

export const loyaltyScreens: ScreensOf<typeof loyaltyRoutes> = {
  LoyaltyWallet: { screen: lazy(() => import('@/ui/Loyalty/wallet/LoyaltyWallet')), in: ['Home'] },
  CoinHistory: { screen: lazy(() => import('@/ui/Loyalty/coins/CoinHistory')), in: ['Home'] },
  TierBenefits: { screen: lazy(() => import('@/ui/Loyalty/tiers/TierBenefits')), in: ['Home'] },
  LoyaltyFAQs: { screen: lazy(() => import('@/ui/Loyalty/questions/LoyaltyFAQs')), in: ['Home'] },
  EventHub: { screen: lazy(() => import('@/ui/Loyalty/events/EventHubScreen')), in: ['Home'] },
  GiftHub: { screen: lazy(() => import('@/ui/Loyalty/gifts/GiftHub')), in: ['Home'] },
  GiftDetail: { screen: lazy(() => import('@/ui/Loyalty/detail/GiftDetail')), in: ['Home'] },
};
