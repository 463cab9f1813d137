import type { Coupon } from '@/model/coupon/coupon';

export const PromotionEventType = {
  /** A stamp card: each full row of orders earns a reward. */
  FREQUENCY: 'FREQUENCY',
  /** The month in which enough orders make a customer a VIP. */
  LOYALTY: 'LOYALTY',
  /** Shown on home like a LOYALTY event, but without a page of its own. */
  LOYALTY_V2: 'LOYALTY_V2',
} as const;

type StampAssets = {
  readonly stamp?: { readonly url?: string };
  readonly path?: { readonly activeColor?: string; readonly inactiveColor?: string };
  /** The pictures of the rewards, in their order. */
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

/** An event and the customer's progress in it, as the service sends them. */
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
  /** The number of orders for one reward. */
  readonly total: number;
  /** Orders so far, over all rewards. */
  readonly count: number;
  readonly limitStamps: number;
  /** Rewards that are earned but not claimed yet. */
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
  /** The number of orders in the month that makes a customer a VIP. */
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

/** Null for an event that the app can't show. */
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

/** Whether the customer has become a VIP in this event. */
export const isVipIn = (event?: PromotionEvent | null) => event?.type === 'LOYALTY' && event.count >= event.total;

/** The progress towards the next reward, from 0 to 1. */
export const getRoundProgress = ({ count, total }: Pick<PromotionEvent, 'count' | 'total'>) =>
  count > 0 && total > 0 ? (count % total || total) / total : 0;
