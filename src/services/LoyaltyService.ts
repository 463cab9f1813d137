import type {
  LoyaltyChallenge,
  LoyaltyConversion,
  LoyaltyProfile,
  LoyaltyTier,
  PointDirection,
  PointTransaction,
  TierUpAnswer,
} from '@/model/loyalty/loyalty';
import { PAGE_LIMIT, type Page } from '@/model/page';
import { API } from '@/services/API';
import { asList } from '@/services/asList';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';

/** Coins are redeemed by the customer, or expire. */
const types = { add: 'add', redeem: 'redeem,expire' };

class LoyaltyService extends API {
  getLoyaltyConversionOption = () => this.get<LoyaltyConversion>(path`loyalty/common/point-conversion-options`);
  getLoyaltyProfiles = (userId: string) =>
    this.get<LoyaltyProfile>(path`loyalty/loyalty-profiles/${userId}`, { showNextTier: true }).then(withFields('customerId'));
  getLoyaltyTiers = () => this.get<readonly LoyaltyTier[]>(path`loyalty/tiers/list-all`).then(asList);
  getLoyaltyPointHistory = (userId: string, direction: PointDirection, page: number) =>
    this.get<Page<PointTransaction>>(path`loyalty/point-transactions`, { userId, page, limit: PAGE_LIMIT, type: types[direction] });
  getLoyaltyUptier = () => this.get<TierUpAnswer | null>(path`notifications/app/latest`, { type: 'LOYALTY', status: 'PENDING' });
  updateLoyaltyUptier = (id: string) => this.put<unknown>(path`notifications/app/${id}/acknowledge`, { id });
  getLoyaltyChallenges = (displayType: 'isHighlighted' | 'isFeatured') =>
    this.get<readonly LoyaltyChallenge[]>(path`promotion/challenges`, { displayType }).then(asList);
}

export const loyaltyService = new LoyaltyService();
