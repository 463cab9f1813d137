import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { NavigationService } from '@/navigation/NavigationService';

export const openGift = ({ eventId, id }: GiftHubReward) => NavigationService.navigate('GiftDetail', { eventId, rewardId: id });
