import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Backdrop } from './Backdrop';
import { DeviceInitialHeight } from './layout';
import { settle, useNativeDriver } from './motion';
import { useBackPress } from './useBackPress';
import { useModalLayer } from './useModalLayer';
import { View } from './View';

type Props = {
  /** What a screen reader calls it. */
  readonly label: string;
  /** Drawn with what slides the panel away and goes back. */
  readonly children: (close: () => void) => ReactNode;
};

/** A screen that slides up over the lower part of the one before. */
export function BottomPanel({ label, children }: Props) {
  const [presence] = useState(() => new Animated.Value(0));
  const slide = (toValue: number) => Animated.timing(presence, { toValue, duration: 200, easing: settle, useNativeDriver });
  const open = useEffectEvent(() => slide(1).start());
  useEffect(() => open(), []);
  const close = () => slide(0).start(({ finished }) => finished && NavigationService.back());
  useBackPress(close);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [DeviceInitialHeight, 0] });

  return (
    <View {...useModalLayer(label)} style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: presence }]}>
        <Backdrop onPress={close} />
      </Animated.View>
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>{children(close)}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.32)' },
  panel: { maxHeight: '70%', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: 'white' },
});
