import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCustomerTier, type LoyaltyProfile, transformCoins } from '@/model/loyalty/loyalty';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';
import { BAR_HEIGHT, HEADER_LARGER_HEIGHT } from './layout';

type Props = { readonly profile: LoyaltyProfile | null; readonly scrollY: Animated.Value };

/** The customer's tier and coins, which scroll away. */
export function GiftHubHeader({ profile, scrollY }: Props) {
  const { tierMetadata, totalActivePoints } = profile ?? {};
  const translateY = follow(scrollY, [0, 125], [0, -125]);
  return (
    <Animated.View style={[styles.header, { transform: [{ translateY }] }]}>
      <Animated.View
        style={[styles.title, { opacity: follow(scrollY, [0, 150], [1, 0]), transform: [{ translateY: follow(scrollY, [0, 125], [-20, 100]) }] }]}
      >
        <Text title3Med WHITE>
          {translate('gifthub.header_title')}
        </Text>
        <Text tormaBold WHITE role="heading" numberOfLines={1} style={styles.tier}>
          {getCustomerTier(profile)}
        </Text>
        {typeof totalActivePoints === 'number' && <CoinAmount isBalance amount={transformCoins(totalActivePoints)} />}
      </Animated.View>
      {tierMetadata?.iconUrl ? <TierIcon uri={tierMetadata.iconUrl} scrollY={scrollY} /> : null}
    </Animated.View>
  );
}

/** Slides in once, and then scrolls with the page. */
function TierIcon({ uri, scrollY }: { readonly uri: string; readonly scrollY: Animated.Value }) {
  const [arrival] = useState(() => new Animated.Value(isMotionUnwanted() ? 1 : 0));
  useEffect(() => {
    Animated.timing(arrival, { toValue: 1, duration: 700, easing: Easing.out(Easing.back(1.2)), useNativeDriver }).start();
  }, [arrival]);
  const arriving = [
    { translateX: arrival.interpolate({ inputRange: [0, 1], outputRange: [200, 0] }) },
    { rotate: arrival.interpolate({ inputRange: [0, 1], outputRange: ['-30deg', '0deg'] }) },
    { scale: arrival.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] }) },
  ];
  const going = [
    { translateY: follow(scrollY, [-150, 0, 125], [150, 0, 60]) },
    { translateX: follow(scrollY, [0, 125], [0, 60]) },
    { scale: follow(scrollY, [-150, 0], [1.2, 1]) },
  ];
  return (
    <Animated.View style={[styles.icon, { opacity: follow(scrollY, [0, 100], [1, 0]), transform: going }]}>
      <NetworkImage uri={uri} resizeMode="contain" style={[StyleSheet.absoluteFill, { transform: arriving }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_LARGER_HEIGHT, pointerEvents: 'none' },
  title: { position: 'absolute', top: BAR_HEIGHT + 36, left: 16, right: 150, gap: 4 },
  tier: { fontSize: 28, lineHeight: 40 },
  icon: { position: 'absolute', right: 16, bottom: 50, width: 135, height: 135 },
});
