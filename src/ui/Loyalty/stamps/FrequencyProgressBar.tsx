import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { StampEvent } from '@/model/loyalty/promotionEvent';
import { getFilledShare } from '@/model/loyalty/stampCard';
import { settle } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const STAMP_ROOM = 38;
/** How far the first stamp may extend beyond the start of the path. */
const OVERHANG = 6;

/** The path that fills up with each stamp. The latest stamp is at its end. */
export function FrequencyProgressBar({ data }: { readonly data: StampEvent | null }) {
  const [width, setWidth] = useState(0);
  const [filled] = useState(() => new Animated.Value(0));
  const [left] = useState(() => new Animated.Value(0));
  const target = data ? width * getFilledShare(data) : 0;

  useEffect(() => {
    const slide = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 360, easing: settle, useNativeDriver: false });
    Animated.parallel([slide(filled, target), slide(left, Math.max(target - STAMP_ROOM / 2, -OVERHANG))]).start();
  }, [filled, left, target]);

  const { stamp, path } = data?.assets ?? {};
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.path, { backgroundColor: path?.inactiveColor || ColorPalette.GREY_200 }]} />
      <Animated.View style={[styles.path, styles.fill, { width: filled, backgroundColor: path?.activeColor || ColorPalette.MINT_400 }]} />
      <Animated.View style={[styles.stamp, { left }]}>
        <NetworkImage uri={stamp?.url} default={{ image: 'frequency_indicator' }} resizeMode="contain" style={styles.picture} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, height: STAMP_ROOM, justifyContent: 'center' },
  path: { height: 10, borderRadius: 12 },
  fill: { position: 'absolute', left: 0 },
  stamp: { position: 'absolute', width: STAMP_ROOM, alignItems: 'center' },
  picture: { width: 32, height: 32 },
});
