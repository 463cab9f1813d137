import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, StyleSheet } from 'react-native';
import { settle } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The progress towards a tier. It moves when the progress changes. */
export function TierProgressBar({ percent, width }: { readonly percent: number; readonly width: DimensionValue }) {
  const [filled] = useState(() => new Animated.Value(percent));
  useEffect(() => {
    Animated.timing(filled, { toValue: percent, duration: 600, easing: settle, useNativeDriver: false }).start();
  }, [filled, percent]);
  return (
    <View role="progressbar" aria-valuenow={Math.floor(percent)} style={[styles.track, { width }]}>
      <Animated.View style={[styles.fill, { width: filled.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 7, borderRadius: 8, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  fill: { height: 7, borderRadius: 8, backgroundColor: ColorPalette.WHITE },
});
