import { useEffect } from 'react';
import { isOffered } from '@/model/loyalty/challenge';
import type { LoyaltyChallenge } from '@/model/loyalty/loyalty';
import { isAppDeeplink } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { isPageAddress } from '@/platform/addresses';
import { selectLoyaltyChallengeDynamicLink } from '@/store/app/remoteConfigs';
import { useDispatch, useSelector } from '@/store/hooks';
import { getFeatureLoyaltyChallenges, getLoyaltyChallenges } from '@/store/loyalty/actions';
import { selectChallenges, selectFeatureChallenges } from '@/store/loyalty/loyalty';
import { PagedSection } from '@/ui/Loyalty/PagedSection';
import { LoyaltyChallengeCard } from './LoyaltyChallengeCard';

/** The challenges that earn coins. Hidden if there are none. */
export function LoyaltyChallengeSection() {
  const dispatch = useDispatch();
  const featured = useSelector(selectFeatureChallenges);
  const others = useSelector(selectChallenges);
  const pages = useSelector(selectLoyaltyChallengeDynamicLink);
  useEffect(() => {
    dispatch(getFeatureLoyaltyChallenges.request());
    dispatch(getLoyaltyChallenges.request());
  }, [dispatch]);

  const challenges = [...(featured.data ?? []), ...(others.data ?? [])].filter(isOffered);
  const isLoading = featured.isLoading || others.isLoading;
  if (challenges.length === 0 && !isLoading) return null;

  const { challenges: overview } = pages;
  function openChallenge({ id, metadata }: LoyaltyChallenge) {
    const address = metadata?.navigationUrl;
    const page = pages['challenge-detail'];
    if (!address && page) NavigationService.navigate('WebView', { uri: `${page}?challengeId=${id}` });
    else if (address && isPageAddress(address)) NavigationService.navigate('WebView', { uri: address });
    else if (address && isAppDeeplink(address)) NavigationService.openUrl(address);
  }

  return (
    <PagedSection
      titleKey="gifthub.loyalty_challenge_section_title"
      descriptionKey="gifthub.loyalty_challenge_section_description"
      onPressTitle={overview ? () => NavigationService.navigate('WebView', { uri: overview }) : undefined}
      isLoading={isLoading}
      height={128}
      // A challenge can be both featured and highlighted.
      pages={challenges.map((item, index) => ({ key: `${item.id}${index}`, page: <LoyaltyChallengeCard item={item} onPress={openChallenge} /> }))}
    />
  );
}
