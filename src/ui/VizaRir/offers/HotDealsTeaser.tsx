import { useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';

type Props = Pick<Hub, 'scrollY'> & { readonly isInSight: (offset: number) => boolean };

/** A cat that appears when the deals become visible, and says that they are for VIPs. */
export function HotDealsTeaser({ scrollY, isInSight }: Props) {
  const hasStarted = useRef(false);
  const [presence] = useState(() => new Animated.Value(0));

  useScrollOffset(scrollY, (offset) => {
    if (hasStarted.current || !isInSight(offset)) return;
    hasStarted.current = true;
    const duration = isMotionUnwanted() ? 0 : 1200;
    Animated.timing(presence, { toValue: 1, duration, easing: Easing.elastic(1), useNativeDriver }).start();
  });

  const bubble = { opacity: follow(presence, [0.5, 1], [0, 1]), transform: [{ translateX: follow(presence, [0, 1], [20, 0]) }] };
  const cat = {
    opacity: follow(presence, [0, 1], [0.6, 1]),
    transform: [
      { translateX: follow(presence, [0, 1], [60, 20]) },
      { rotate: follow(presence, [0, 1], ['0deg', '-60deg']) },
      { scale: follow(presence, [0, 1], [0.5, 1]) },
    ],
  };
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.bubble, bubble]}>
        <Text body1Med MINT_400>
          {translate('vip.vizarir_hot_coupon_description')}
        </Text>
        <View style={styles.tip} />
      </Animated.View>
      <Animated.View style={[styles.cat, cat]}>
        <Picture name="best_kiv_secret" width={70} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 94, justifyContent: 'center', paddingLeft: 16, paddingRight: 85, overflow: 'hidden' },
  bubble: { alignSelf: 'flex-start', padding: 14, borderRadius: 12, backgroundColor: ColorPalette.MINT_50 },
  tip: {
    position: 'absolute',
    top: 12,
    right: -8,
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderLeftWidth: 9,
    borderColor: ColorPalette.TRANSPARENT,
    borderLeftColor: ColorPalette.MINT_50,
  },
  cat: { position: 'absolute', top: 0, right: 0 },
});
