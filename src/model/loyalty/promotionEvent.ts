import type { Coupon } from '@/model/coupon/coupon';

export const PromotionEventType = {
  /** A stamp card: each full row of orders earns a reward. */
  FREQUENCY: 'FREQUENCY',
  /** The month in which enough orders make a customer a VIP. */
  LOYALTY: 'LOYALTY',
  /** Stands on home like the one above, but has no page of its own. */
  LOYALTY_V2: 'LOYALTY_V2',
} as const;

type StampAssets = {
  readonly stamp?: { readonly url?: string };
  readonly path?: { readonly activeColor?: string; readonly inactiveColor?: string };
  /** The picture of each reward in turn. */
  readonly rewardStamp?: readonly { readonly url?: string }[];
};

type VipAssets = {
  readonly color?: string;
  readonly indicatorUrl?: string;
  readonly activeIconUrl?: string;
  readonly backgroundUrl?: string;
  readonly activeLogoUrl?: string;
  readonly inactiveLogoUrl?: string;
  readonly welcomeIconUrl?: string;
  readonly welcomeBackgroundUrl?: string;
  readonly userTitle?: string;
  readonly userImageUrl?: string;
  readonly userDescription?: string;
  readonly userAction?: string;
};

/** An event as the service sends it, with what the customer has done in it. */
export type EventRecord = {
  readonly id: string;
  readonly type?: string;
  readonly title: string;
  readonly subTitle?: string;
  readonly description?: string;
  /** Markdown. */
  readonly detail?: string;
  readonly imageUrl?: string;
  readonly link?: string;
  /** Orders so far. */
  readonly count?: number;
  readonly rewardCount?: number;
  readonly availableRewardCount?: number;
  readonly receivedRewardCount?: number;
  readonly target?: { readonly subTarget?: { readonly value?: number; readonly limit?: number; readonly rewardLimit?: number } };
  readonly assets?: StampAssets & VipAssets;
  readonly startedAt?: string;
  readonly expiredAt?: string;
};

export type StampEvent = {
  readonly type: typeof PromotionEventType.FREQUENCY;
  readonly id: string;
  readonly title: string;
  readonly description?: string;
  /** Orders for one reward. */
  readonly total: number;
  /** Orders so far, over all rewards. */
  readonly count: number;
  readonly limitStamps: number;
  /** Rewards that wait to be fetched. */
  readonly pendingRewardCount: number;
  readonly assets?: StampAssets;
  readonly link: string;
  /** The event in the form in which the detail screen shows coupons. */
  readonly detail: Coupon;
  readonly expiredAt?: string;
};

export type VipEvent = {
  readonly type: typeof PromotionEventType.LOYALTY;
  readonly id: string;
  readonly title: string;
  readonly description?: string;
  /** Orders in the month that make a VIP. */
  readonly total: number;
  readonly count: number;
  readonly link: string;
  /** Coupons that a VIP may save in the month, and how many of them are left. */
  readonly totalReward: number;
  readonly receivedRewardCount: number;
  readonly availableRewardCount: number;
  readonly assets?: VipAssets;
};

export type PromotionEvent = StampEvent | VipEvent;

/** Null for a kind that has no view. */
export function toPromotionEvent(record: EventRecord): PromotionEvent | null {
  const { id, title, expiredAt, count = 0, link = '', assets, target } = record;
  const { value: total = 0, limit = 0, rewardLimit = 0 } = target?.subTarget ?? {};
  if (record.type === PromotionEventType.LOYALTY) {
    const { description, receivedRewardCount = 0, availableRewardCount = 0 } = record;
    return {
      type: record.type,
      id,
      title,
      description,
      total,
      count,
      link,
      totalReward: rewardLimit,
      receivedRewardCount,
      availableRewardCount,
      assets,
    };
  }
  if (record.type !== PromotionEventType.FREQUENCY) return null;
  const { subTitle, detail: condition, imageUrl: coverUrl, rewardCount = 0 } = record;
  return {
    type: record.type,
    id,
    title,
    description: subTitle,
    total,
    count,
    limitStamps: limit,
    pendingRewardCount: rewardCount,
    assets,
    link,
    detail: { id, name: title, code: subTitle ?? '', condition, coverUrl, expiredAt },
    expiredAt,
  };
}

/** Whether the orders of the month have made a VIP of the customer. */
export const isVipIn = (event?: PromotionEvent | null) => event?.type === 'LOYALTY' && event.count >= event.total;

/** How much of the present round is done, from 0 to 1: the orders after a full one begin the next. */
export const getRoundProgress = ({ count, total }: Pick<PromotionEvent, 'count' | 'total'>) =>
  count > 0 && total > 0 ? (count % total || total) / total : 0;
