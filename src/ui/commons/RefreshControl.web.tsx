import { useEffect, useRef, useState } from 'react';
import { Animated, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Animation } from './Animation';
import { glide } from './motion';
import { ColorPalette, Shadows } from './theme';
import { useDragDown } from './useDragDown';

const BADGE = 40;
/** How far the badge must be pulled, and where it stays while the content loads. */
const ENOUGH = 64;

/** `<ScrollView refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}>`: loads anew when the content is pulled down. */
export function RefreshControl({ refreshing, onRefresh, progressViewOffset = 0, style, children }: RefreshControlProps) {
  const area = useRef<View>(null);
  const [pull] = useState(() => new Animated.Value(0));
  const drag = useDragDown({
    canStart: () => !refreshing && isAtTop(area.current),
    onMove: (distance) => pull.setValue(toPull(distance)),
    onEnd: (distance) => {
      if (toPull(distance) >= ENOUGH) onRefresh?.();
      rest(pull, 0);
    },
  });
  useEffect(() => {
    if (!refreshing) return;
    rest(pull, ENOUGH);
    return () => rest(pull, 0);
  }, [pull, refreshing]);

  const opacity = pull.interpolate({ inputRange: [0, ENOUGH / 2], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View {...drag} ref={area} style={style}>
      {children}
      <Animated.View style={[styles.badge, { top: progressViewOffset - BADGE, opacity, transform: [{ translateY: pull }] }]}>
        <Animation name="LOADING_ANIM" />
      </Animated.View>
    </View>
  );
}

/** The further it is, the harder it goes. */
const toPull = (distance: number) => 2 * ENOUGH * (1 - 1 / (distance / (2 * ENOUGH) + 1));

const isAtTop = (area: View | null) => ((area as unknown as Element)?.firstElementChild?.scrollTop ?? 0) <= 0;

const rest = (pull: Animated.Value, toValue: number) => glide(pull, toValue, 200).start();

const styles = StyleSheet.create({
  badge: {
    ...Shadows.type2,
    position: 'absolute',
    alignSelf: 'center',
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: ColorPalette.WHITE,
    pointerEvents: 'none',
  },
});
