import type { StampEvent } from '@/model/loyalty/promotionEvent';

type Stamps = Pick<StampEvent, 'total' | 'count' | 'pendingRewardCount' | 'assets'>;

/** Those of the row that isn't full yet. */
const countOpenStamps = ({ total, count }: Stamps) => count % total || 0;

/** How much of the path is filled, from 0 to 1: all of it while a reward waits. */
export function getFilledShare(card: Stamps) {
  if (card.total <= 0) return 0;
  return card.pendingRewardCount > 0 ? 1 : countOpenStamps(card) / card.total;
}

/** The stamps that nothing was fetched for yet. */
export const countStamps = (card: Stamps) => countOpenStamps(card) + Math.max(0, card.pendingRewardCount) * card.total;

/** The picture of the first reward that wasn't fetched yet. */
export const getRewardPicture = ({ total, count, pendingRewardCount, assets }: Stamps) =>
  assets?.rewardStamp?.[Math.floor(count / total) - pendingRewardCount]?.url;
