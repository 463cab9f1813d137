import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { transformCoins } from '@/model/loyalty/loyalty';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';

export const RewardPrice = ({ reward }: { readonly reward: GiftHubReward }) => {
  const price = Number(reward.redemptionPoint);
  return <CoinAmount amount={price ? transformCoins(price) : ''} />;
};
