import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly rate: number; readonly onChange: (rate: number) => void };

const positions = [1, 2, 3, 4, 5];

/** One to five stars. There are no gaps between them, so a press always hits one. */
export function StarRow({ rate, onChange }: Props) {
  const side = Math.round(useWindowDimensions().width * 0.13);
  const gap = Math.round(side * 0.245);
  return (
    <View role="radiogroup" style={styles.row}>
      {positions.map((position) => (
        <Star
          key={position}
          position={position}
          isOn={position <= rate}
          isChosen={position === rate}
          side={side}
          gap={gap}
          onPress={() => position !== rate && onChange(position)}
        />
      ))}
    </View>
  );
}

type StarProps = {
  readonly position: number;
  readonly isOn: boolean;
  readonly isChosen: boolean;
  readonly side: number;
  readonly gap: number;
  readonly onPress: () => void;
};

function Star({ position, isOn, isChosen, side, gap, onPress }: StarProps) {
  const [scale] = useState(() => new Animated.Value(1));
  function press() {
    if (!isMotionUnwanted()) {
      scale.setValue(1.2);
      Animated.spring(scale, { toValue: 1, friction: 2, tension: 3, useNativeDriver }).start();
    }
    onPress();
  }
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={`${position}/${positions.length}`}
      aria-checked={isChosen}
      activeOpacity={1}
      // Test scripts expect the numbers 2 to 6 here.
      testID={`rating-${position + 1}-${isOn ? 'on' : 'off'}`}
      onPress={press}
      style={{ paddingHorizontal: gap / 2, paddingVertical: 8 }}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Icon name="Star" width={side} height={side} fill={isOn ? ColorPalette.ORANGE_300 : ColorPalette.GREY_200} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
