import { atPlace, type Coordinates } from '@/model/coordinates';
import type { ClaimedCoupon, VizaRirCoupon, VizaRirCouponType } from '@/model/coupon/vizaRir';
import type { EventLink } from '@/model/loyalty/eventHub';
import type { EventRecord } from '@/model/loyalty/promotionEvent';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withId } from '@/services/withId';

/** Promotion events, and the coupons that VIPs save in them. */
class PromotionService extends API {
  getEventDetail = (eventId: string) => this.get<EventRecord>(path`events/${eventId}`).then(withId(eventId));
  getEventHub = (position: Coordinates) => this.get<{ readonly links?: readonly EventLink[] } | null>(path`link-events`, atPlace(position));
  getReward = (eventId: string) => this.post<{ readonly result?: string } | null>(path`events/${eventId}/rewards`, undefined, { costs: true });

  getHotCoupons = (eventId: string, page: number) => this.get<Page<VizaRirCoupon>>(path`events/${eventId}/reward-section`, { page });
  getOfferedCoupons = (eventId: string, category: VizaRirCouponType, page: number) =>
    this.get<Page<VizaRirCoupon>>(path`events/${eventId}/rewards`, { page, category });
  claimCoupon = (eventId: string, rewardId: string) => this.post<ClaimedCoupon>(path`events/${eventId}/rewards/claim`, { rewardId }, { costs: true });
  getRewardedCoupons = (eventId: string, category: VizaRirCouponType, page: number) =>
    this.get<Page<VizaRirCoupon>>(path`events/${eventId}/rewards/history`, { page, category });
  getHistoryRewardedCoupons = (page: number) => this.get<Page<VizaRirCoupon>>(path`events/history`, { page });
}

export const promotionService = new PromotionService();
