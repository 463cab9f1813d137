import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { getRoundProgress, type VipEvent } from '@/model/loyalty/promotionEvent';
import { useNativeDriver } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The customer's progress, which grows when it changes. */
export function EventProgressBar({ event }: { readonly event: VipEvent }) {
  const [width, setWidth] = useState(0);
  const [filled] = useState(() => new Animated.Value(0));
  const progress = getRoundProgress(event);

  useEffect(() => {
    if (progress === 0) return filled.setValue(0);
    const motion = Animated.timing(filled, { toValue: progress, duration: 1000, easing: Easing.inOut(Easing.quad), useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [filled, progress]);

  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  const backgroundColor = event.assets?.color || ColorPalette.MINT_400;
  return (
    <View
      GREY_200
      role="progressbar"
      aria-valuenow={Math.round(progress * 100)}
      style={styles.bar}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && <Animated.View style={[styles.fill, { width, backgroundColor, transform: [{ translateX }] }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 7, borderRadius: 8, overflow: 'hidden' },
  fill: { height: 7, borderRadius: 8 },
});
