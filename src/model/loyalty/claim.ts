import type { GiftHubReward } from '@/model/loyalty/giftHub';

export const isSoldOut = ({ publishCount, publishLimit }: GiftHubReward) => publishCount >= (publishLimit ?? Number.POSITIVE_INFINITY);

/** How many coins a customer lacks for a gift; none as long as the balance isn't known. */
export const countMissingCoins = ({ redemptionPoint }: GiftHubReward, balance = Number.POSITIVE_INFINITY) =>
  Math.max(0, Number(redemptionPoint) - Number(balance));

/** Whether a customer with so many coins can have a gift, or the first reason why not. Without a balance that isn't known yet. */
export function getClaimState(reward: GiftHubReward | undefined, balance: number | undefined) {
  if (!reward || !Number.isFinite(balance)) return 'unknown';
  if (!reward.redeemable) return 'otherTier';
  if (isSoldOut(reward)) return 'soldOut';
  if (reward.claimed) return 'claimed';
  return countMissingCoins(reward, balance) > 0 ? 'tooFewCoins' : 'claimable';
}

export type ClaimState = ReturnType<typeof getClaimState>;

/** What the card of a gift says at its foot: a gift that is out of stock says so to every tier. */
export function getGiftOffer(reward: GiftHubReward, balance?: number) {
  if (isSoldOut(reward)) return 'soldOut';
  if (!reward.redeemable) return 'otherTier';
  if (countMissingCoins(reward, balance) > 0) return 'tooFewCoins';
  return reward.claimed ? 'claimed' : 'claimable';
}
