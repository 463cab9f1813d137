import { useLayoutEffect } from 'react';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { NavigationService } from '@/navigation/NavigationService';
import { showModal } from '@/platform/actionSheet';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPopularRewards } from '@/store/loyalty/actions';
import { selectGiftHub } from '@/store/loyalty/giftHubState';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { LoyalSection } from './LoyalSection';
import { RewardClaimModal } from './RewardClaimModal';

/** The gifts that many want. Without any there is no such section. */
export function LoyalSectionContainer() {
  const dispatch = useDispatch();
  const { populars, claims } = useSelector(selectGiftHub);
  const { gifthubBackgroundImageUrl } = useSelector(selectLoyaltyTierMetadata);
  // Before anything is drawn, so that no earlier list shows for a moment.
  useLayoutEffect(() => void dispatch(getPopularRewards.request()), [dispatch]);

  // The list may be older than the latest claims.
  const isClaimed = ({ id, claimed }: GiftHubReward) => claimed || claims.claimed.some(({ rewardId }) => rewardId === id);
  const rewards = (populars.data ?? []).map((reward) => ({ ...reward, claimed: isClaimed(reward) }));
  if (rewards.length === 0) return null;
  const pages = rewards.flatMap((_, index) => (index % 2 === 0 ? [rewards.slice(index, index + 2)] : []));
  return (
    <LoyalSection
      pages={pages}
      isLoading={populars.isLoading}
      background={gifthubBackgroundImageUrl}
      onBrowseAll={NavigationService.canOpen('GiftHub') ? () => NavigationService.navigate('GiftHub') : undefined}
      onOpenGift={openGift}
    />
  );
}

function openGift(reward: GiftHubReward) {
  if (NavigationService.canOpen('GiftDetail')) NavigationService.navigate('GiftDetail', { eventId: reward.eventId, rewardId: reward.id });
  else showModal(<RewardClaimModal reward={reward} />, { hiddenBottomSafeArea: true });
}
