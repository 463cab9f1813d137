import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';
import { ThirdPartyBadge } from '@/ui/Loyalty/rewards/ThirdPartyBadge';

export const COVER_HEIGHT = 256;

/** Darkens the upper edge, so that the white arrow is visible on any picture. */
const shade = ['rgba(0, 0, 0, 0.64)', ColorPalette.TRANSPARENT] as const;

/** The gift's picture, which grows when the page is pulled. */
export function GiftCover({ reward, scrollY }: { readonly reward: GiftHubReward; readonly scrollY: Animated.Value }) {
  const scale = follow(scrollY, [-COVER_HEIGHT, 0, COVER_HEIGHT], [2, 1, 2]);
  const translateY = follow(scrollY, [-COVER_HEIGHT, 0], [80, 0]);
  return (
    <Animated.View style={[styles.cover, { transform: [{ translateY }, { scale }] }]}>
      <NetworkImage uri={reward.asset?.imageUrl} default={{ image: 'img_coupon_default' }} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={shade} style={styles.shade} />
      <ThirdPartyBadge type={reward.type} style={styles.partner} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: COVER_HEIGHT },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 100 },
  partner: { bottom: 20, borderBottomLeftRadius: 32, paddingTop: 7 },
});
