import { isOutOfStock } from '@/model/coupon/vizaRir';
import type { GiftHubReward } from '@/model/loyalty/giftHub';

/** How many coins the customer lacks for a gift; 0 while the balance is unknown. */
export const countMissingCoins = ({ redemptionPoint }: GiftHubReward, balance = Number.POSITIVE_INFINITY) =>
  Math.max(0, Number(redemptionPoint) - Number(balance));

/** Whether the customer can claim a gift, or the first reason why not. An unknown balance isn't checked. */
export function getClaimState(reward: GiftHubReward | undefined, balance: number | undefined) {
  if (!reward || !Number.isFinite(balance)) return 'unknown';
  if (!reward.redeemable) return 'otherTier';
  if (isOutOfStock(reward)) return 'soldOut';
  if (reward.claimed) return 'claimed';
  return countMissingCoins(reward, balance) > 0 ? 'tooFewCoins' : 'claimable';
}

/** Whether the customer could have the gift, if there is one left. */
export const isWithinReach = (reward: GiftHubReward, balance: number | undefined) =>
  balance !== undefined && reward.redeemable && !reward.claimed && countMissingCoins(reward, balance) === 0;

export type ClaimState = ReturnType<typeof getClaimState>;

/** The label at the foot of a gift's card. "Out of stock" is shown to customers of every tier. */
export function getGiftOffer(reward: GiftHubReward, balance?: number) {
  if (isOutOfStock(reward)) return 'soldOut';
  if (!reward.redeemable) return 'otherTier';
  if (countMissingCoins(reward, balance) > 0) return 'tooFewCoins';
  return reward.claimed ? 'claimed' : 'claimable';
}
