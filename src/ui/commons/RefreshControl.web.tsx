import { useEffect, useRef, useState } from 'react';
import { Animated, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Animation } from './Animation';
import { follow, glide } from './motion';
import { ColorPalette, Shadows } from './theme';
import { useDragDown } from './useDragDown';

const BADGE = 40;
/** How far the badge must be pulled, and its position while the content loads. */
const ENOUGH = 64;

/** `<ScrollView refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}>`: loads again when the content is pulled down. */
export function RefreshControl({ refreshing, onRefresh, progressViewOffset = 0, style, children }: RefreshControlProps) {
  const area = useRef<View>(null);
  const [pull] = useState(() => new Animated.Value(0));
  /** The badge is drawn only while it is visible, because its animation would keep the browser busy. */
  const [isPulled, setIsPulled] = useState(false);
  const drag = useDragDown({
    canStart: () => !refreshing && isAtTop(area.current),
    onMove: (distance) => {
      setIsPulled(true);
      pull.setValue(toPull(distance));
    },
    onEnd: (distance) => {
      if (toPull(distance) >= ENOUGH) onRefresh?.();
      release(pull, setIsPulled);
    },
  });
  useEffect(() => {
    if (!refreshing) return;
    glide(pull, ENOUGH, 200).start();
    return () => release(pull, setIsPulled);
  }, [pull, refreshing]);

  const opacity = follow(pull, [0, ENOUGH / 2], [0, 1]);
  return (
    <View {...drag} ref={area} style={style}>
      {children}
      <Animated.View style={[styles.badge, { top: progressViewOffset - BADGE, opacity, transform: [{ translateY: pull }] }]}>
        {(isPulled || refreshing) && <Animation name="LOADING_ANIM" />}
      </Animated.View>
    </View>
  );
}

/** The further it is pulled, the less it moves. */
const toPull = (distance: number) => 2 * ENOUGH * (1 - 1 / (distance / (2 * ENOUGH) + 1));

const release = (pull: Animated.Value, setIsPulled: (isPulled: boolean) => void) =>
  glide(pull, 0, 200).start(({ finished }) => finished && setIsPulled(false));

const isAtTop = (area: View | null) => ((area as unknown as Element)?.firstElementChild?.scrollTop ?? 0) <= 0;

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
