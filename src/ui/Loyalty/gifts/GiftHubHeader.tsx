import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { type LoyaltyProfile, transformCoins } from '@/model/loyalty/loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { useSelector } from '@/store/hooks';
import { selectGiftHubClaims } from '@/store/loyalty/giftHubState';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { CoinAmount } from '@/ui/Loyalty/CoinAmount';
import { CoinBar } from '@/ui/Loyalty/CoinBar';
import { BAR_HEIGHT, HEADER_LARGER_HEIGHT } from './layout';

type Props = { readonly profile: LoyaltyProfile | null; readonly scrollY: Animated.Value };

/** The customer's tier and coins. The list scrolls over them; the bar stays, and then shows the coins. */
export function GiftHubHeader({ profile, scrollY }: Props) {
  const { tierMetadata, totalActivePoints } = profile ?? {};
  const coins = transformCoins(totalActivePoints);
  const translateY = follow(scrollY, [0, 125], [0, -125]);
  return (
    <>
      <Animated.View style={[styles.header, { transform: [{ translateY }] }]}>
        <Animated.View
          style={[styles.title, { opacity: follow(scrollY, [0, 150], [1, 0]), transform: [{ translateY: follow(scrollY, [0, 125], [-20, 100]) }] }]}
        >
          <Text title3Med WHITE>
            {translate('gifthub.header_title')}
          </Text>
          <Text tormaBold WHITE role="heading" numberOfLines={1} style={styles.tier}>
            {getOwnText(tierMetadata?.name) || profile?.tierName}
          </Text>
          <CoinAmount isBalance amount={coins} />
        </Animated.View>
        {tierMetadata?.iconUrl ? <TierIcon uri={tierMetadata.iconUrl} scrollY={scrollY} /> : null}
      </Animated.View>
      <CoinBar coins={coins} scrollY={scrollY} rightButton={<OwnGifts />} />
    </>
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

/** Opens the coupon box. A dot marks gifts that the customer hasn't seen there yet. */
function OwnGifts() {
  const isNew = useSelector(selectGiftHubClaims).claimed.length > 0;
  return (
    <Touchable onPress={() => NavigationService.navigate('CouponBox')} style={styles.own}>
      <Picture name="gifthub_counpon_icon" width={20} />
      <Text title4Med WHITE>
        {translate('gifthub.my_reward')}
      </Text>
      {isNew && <NewDot />}
    </Touchable>
  );
}

function NewDot() {
  const [jump] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionUnwanted()) return;
    const move = (toValue: number, easing: (step: number) => number) => Animated.timing(jump, { toValue, easing, duration: 180, useNativeDriver });
    const bounce = Animated.sequence([move(-8, Easing.out(Easing.quad)), move(0, Easing.in(Easing.quad))]);
    Animated.loop(bounce, { iterations: 3 }).start();
  }, [jump]);
  return <Animated.View testID="new_gift" style={[styles.dot, { transform: [{ translateY: jump }] }]} />;
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_LARGER_HEIGHT, pointerEvents: 'none' },
  title: { position: 'absolute', top: BAR_HEIGHT + 36, left: 16, right: 150, gap: 4 },
  tier: { fontSize: 28, lineHeight: 40 },
  icon: { position: 'absolute', right: 16, bottom: 50, width: 135, height: 135 },
  own: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 14, paddingHorizontal: 16, outlineOffset: -6 },
  dot: { position: 'absolute', top: 10, right: 8, width: 8, height: 8, borderRadius: 4, backgroundColor: ColorPalette.ORANGE_400 },
});
