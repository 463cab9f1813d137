import type { GiftHubReward } from '@/model/loyalty/giftHub';

/** Whether a customer with so many coins can have a gift, or the first reason why not. Without a balance nobody knows yet. */
export function getClaimState(reward: GiftHubReward | undefined, balance: number | undefined) {
  if (!reward || !Number.isFinite(balance)) return 'unknown';
  if (!reward.redeemable) return 'otherTier';
  if (reward.publishCount >= (reward.publishLimit ?? Number.POSITIVE_INFINITY)) return 'soldOut';
  if (reward.claimed) return 'claimed';
  return Number(balance) < Number(reward.redemptionPoint) ? 'tooFewCoins' : 'claimable';
}

export type ClaimState = ReturnType<typeof getClaimState>;
