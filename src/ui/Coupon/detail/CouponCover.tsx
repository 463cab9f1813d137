import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';
import { COVER_HEIGHT } from './layout';

const shade = ['rgba(0, 0, 0, 0.3)', ColorPalette.TRANSPARENT] as const;

/** The picture at the top, which grows when the content is pulled down. */
export function CouponCover({ uri, scrollY }: { readonly uri?: string; readonly scrollY: Animated.Value }) {
  const stretch = (outputRange: number[]) => scrollY.interpolate({ inputRange: [-COVER_HEIGHT, 0], outputRange, extrapolateRight: 'clamp' });
  const transform = [{ translateY: stretch([COVER_HEIGHT / 2, 0]) }, { scale: stretch([2, 1]) }];
  return (
    <Animated.View style={[styles.cover, { transform }]}>
      <NetworkImage uri={uri} default={{ image: 'img_coupon_default' }} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: COVER_HEIGHT },
});
