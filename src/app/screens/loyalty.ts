import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { loyaltyRoutes } from '@/navigation/routes/loyalty';

const lazy = lazyScreenOf('ordering');

export const loyaltyScreens: ScreensOf<typeof loyaltyRoutes> = {
  LoyaltyWallet: { screen: lazy(() => import('@/ui/Loyalty/wallet/LoyaltyWallet')), in: ['Home'] },
  CoinHistory: { screen: undefined, in: ['Home'] },
  TierBenefits: { screen: undefined, in: ['Home'] },
  LoyaltyFAQs: { screen: undefined, in: ['Home'] },
  EventHub: { screen: lazy(() => import('@/ui/Loyalty/events/EventHubScreen')), in: ['Home'] },
  GiftHub: { screen: undefined, in: ['Home'] },
  GiftDetail: { screen: undefined, in: ['Home'] },
};
