import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { HitArea } from '@/ui/commons/HitArea';
import { glide } from '@/ui/commons/motion';
import { ColorPalette, Shadows } from '@/ui/commons/theme';

type Props = {
  readonly label: string;
  readonly value: boolean;
  /** Called for a press. The switch turns only when `value` changes. */
  readonly onChangeValue: (value: boolean) => void;
};

export function CustomSwitch({ label, value, onChangeValue }: Props) {
  const [place] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    glide(place, value ? 1 : 0, 160).start();
  }, [place, value]);
  return (
    <Pressable role="switch" aria-checked={value} accessibilityLabel={label} hitSlop={12} onPress={() => onChangeValue(!value)} style={styles.track}>
      <HitArea hitSlop={12} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.on, { opacity: place }]} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, 21] }) }] }]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 51, height: 30, padding: 2, borderRadius: 15, backgroundColor: ColorPalette.GREY_300 },
  on: { borderRadius: 15, backgroundColor: ColorPalette.MINT_300 },
  thumb: { ...Shadows.type1, width: 26, height: 26, borderRadius: 13, backgroundColor: ColorPalette.WHITE },
});
