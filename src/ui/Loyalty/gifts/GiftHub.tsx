import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { transformCoins } from '@/model/loyalty/loyalty';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyProfiles } from '@/store/loyalty/actions';
import { selectCurrentTierInfo } from '@/store/loyalty/loyalty';
import { useMembership } from '@/store/loyalty/useMembership';
import { follow, glide } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { CoinBar } from '@/ui/Loyalty/CoinBar';
import { GiftHubBody } from './GiftHubBody';
import { GiftHubHeader } from './GiftHubHeader';
import { OwnGifts } from './OwnGifts';

/** The shop where coins are spent. */
export function GiftHub() {
  const dispatch = useDispatch();
  const [scrollY] = useState(() => new Animated.Value(0));
  const { profile } = useMembership();
  // Coins may have come since the profile was last loaded.
  useLoadOnOpen(() => dispatch(getLoyaltyProfiles.request()));
  const { customerId, tierId, tierName, tierMetadata } = profile ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit counts once for each customer, even if the tier changes.
  useEffect(() => {
    if (customerId) sendEvent('Gifthub Visit', { userId: customerId, id: tierId, name: tierName }, { alsoBraze: true });
  }, [customerId]);

  return (
    <Screen
      bar={<CoinBar coins={profile ? transformCoins(profile.totalActivePoints) : ''} scrollY={scrollY} rightButton={<OwnGifts />} />}
      containerStyle={{ backgroundColor: tierMetadata?.backgroundColor || ColorPalette.MINT_400 }}
    >
      {/* Visible when the list is pulled beyond its end. */}
      <NetworkImage uri={tierMetadata?.gifthubBackgroundImageUrl} style={styles.foot} />
      <Background scrollY={scrollY} />
      <GiftHubBody scrollY={scrollY} />
      <GiftHubHeader profile={profile} scrollY={scrollY} />
    </Screen>
  );
}

function Background({ scrollY }: { readonly scrollY: Animated.Value }) {
  const uri = useSelector(selectCurrentTierInfo)?.metadata?.gifthubBackgroundImageUrl;
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (uri) glide(opacity, 1, 1000).start();
  }, [opacity, uri]);
  const scale = follow(scrollY, [-100, 0, 100], [1.45, 1, 1.1]);
  return <NetworkImage uri={uri} style={[styles.background, { opacity, transform: [{ scale }] }]} />;
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: -20, left: 0, right: 0, height: 400 },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 300 },
});
