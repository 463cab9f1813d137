import type { StampEvent } from '@/model/loyalty/promotionEvent';

type Stamps = Pick<StampEvent, 'total' | 'count' | 'pendingRewardCount' | 'assets'>;

/** The stamps of the current, incomplete row. */
const countOpenStamps = ({ total, count }: Stamps) => count % total || 0;

/** How much of the path is filled, from 0 to 1; it is full while a reward can be claimed. */
export function getFilledShare(card: Stamps) {
  if (card.total <= 0) return 0;
  return card.pendingRewardCount > 0 ? 1 : countOpenStamps(card) / card.total;
}

/** The stamps for which no reward was claimed yet. */
export const countStamps = (card: Stamps) => countOpenStamps(card) + Math.max(0, card.pendingRewardCount) * card.total;

/** The picture of the next reward to claim. */
export const getRewardPicture = ({ total, count, pendingRewardCount, assets }: Stamps) =>
  assets?.rewardStamp?.[Math.floor(count / total) - pendingRewardCount]?.url;
