import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { Backdrop } from './Backdrop';
import { DeviceInitialHeight } from './layout';
import { settle, useNativeDriver } from './motion';
import { useBackPress } from './useBackPress';
import { useDragDown } from './useDragDown';
import { useLeave } from './useLeave';
import { useModalLayer } from './useModalLayer';
import { View } from './View';

type FollowScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

type Props = {
  /** The name for screen readers. */
  readonly label: string;
  /** A panel with a height can be pulled down. Others are as high as their content, up to a limit. */
  readonly height?: number;
  /** Gets a function that closes the panel, and one with which a list inside a panel with a height reports its scrolling. */
  readonly children: (close: () => void, followScroll: FollowScroll) => ReactNode;
};

/** A screen that slides up over the lower part of the last one. */
export function BottomPanel({ label, height, children }: Props) {
  const [presence] = useState(() => new Animated.Value(0));
  const slide = (toValue: number) => Animated.timing(presence, { toValue, duration: 200, easing: settle, useNativeDriver });
  const open = useEffectEvent(() => slide(1).start());
  useEffect(() => open(), []);
  const leave = useLeave();
  const close = () => slide(0).start(({ finished }) => finished && leave());
  useBackPress(close);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [height ?? DeviceInitialHeight, 0] });

  const scrolled = useRef(0);
  const drag = useDragDown({
    canStart: () => height !== undefined && scrolled.current <= 0,
    onMove: (distance) => presence.setValue(1 - distance / (height ?? DeviceInitialHeight)),
    onEnd: (distance, speed) => (speed > 0.5 || distance > (height ?? DeviceInitialHeight) / 3 ? close() : slide(1).start()),
  });

  return (
    <View {...useModalLayer(label)} style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: presence }]}>
        <Backdrop onPress={close} />
      </Animated.View>
      <Animated.View {...drag} style={[styles.panel, height !== undefined && { height, maxHeight: '100%' }, { transform: [{ translateY }] }]}>
        {children(close, ({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y;
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.32)' },
  panel: { maxHeight: '70%', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: 'white' },
});
