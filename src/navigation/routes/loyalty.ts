import { route } from '@/navigation/route';

export const loyaltyRoutes = {
  LoyaltyWallet: route({ link: {} }),
  LoyaltyFAQs: route({ link: {} }),
  CoinHistory: route({ link: {} }),
  TierBenefits: route({ link: {} }),
  GiftHub: route({ link: {}, hasLightStatusBar: true }),
  GiftDetail: route<{ readonly eventId: string; readonly rewardId: string }>({
    link: { eventId: 'must', rewardId: 'must' },
    hasLightStatusBar: true,
  }),
  EventHub: route<{ readonly title?: string; readonly description?: string }>({ link: { title: 'may', description: 'may' } }),
};
