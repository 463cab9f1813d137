import { useLayoutEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPopularRewards } from '@/store/loyalty/actions';
import { selectGiftHub, useAfterClaims } from '@/store/loyalty/giftHubState';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { LoyalSection } from './LoyalSection';
import { openGift } from './openGift';

/** The most popular gifts. Hidden if there are none. */
export function LoyalSectionContainer() {
  const dispatch = useDispatch();
  const { populars } = useSelector(selectGiftHub);
  const { gifthubBackgroundImageUrl } = useSelector(selectLoyaltyTierMetadata);
  // Runs before drawing, so that the old list isn't visible for a moment.
  useLayoutEffect(() => void dispatch(getPopularRewards.request()), [dispatch]);

  const rewards = useAfterClaims(populars.data ?? []);
  if (rewards.length === 0 && !populars.isLoading) return null;
  const pages = rewards.flatMap((_, index) => (index % 2 === 0 ? [rewards.slice(index, index + 2)] : []));
  return (
    <LoyalSection
      pages={pages}
      isLoading={populars.isLoading}
      background={gifthubBackgroundImageUrl}
      onBrowseAll={() => NavigationService.navigate('GiftHub')}
      onOpenGift={openGift}
    />
  );
}
