import type { GiftHubCategories, GiftHubReward } from '@/model/loyalty/giftHub';
import type { Page } from '@/model/page';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withId } from '@/services/withId';

type RewardQuery = {
  readonly city: string;
  readonly page: number;
  readonly tier?: 'me' | 'up';
  readonly home?: 'hook' | 'popular';
  readonly tags?: string | null;
  readonly limit?: number;
};

class GiftHubService extends API {
  getRewards = (query: RewardQuery) => this.get<Page<GiftHubReward>>(path`events/loyalties/tiers/rewards`, query);
  getReward = (eventId: string, rewardId: string) => this.get<GiftHubReward>(path`events/${eventId}/rewards/${rewardId}`).then(withId(rewardId));
  claimReward = (eventId: string, rewardId: string) =>
    this.post<unknown>(path`events/loyalties/${eventId}/rewards/${rewardId}/claim`, { rewardId, eventId }, { costs: true });
  getCategories = () => this.get<GiftHubCategories>(path`events/reward-category`);
}

export const giftHubService = new GiftHubService();
