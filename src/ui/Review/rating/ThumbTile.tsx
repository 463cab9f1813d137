import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { afterTransition } from '@/platform/screen/afterTransition';
import { glide, isMotionUnwanted, settle, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useShrinking } from './useShrinking';

type Props = {
  readonly kind: 'up' | 'down';
  readonly side: number;
  readonly isChosen: boolean;
  readonly isRated: boolean;
  readonly onPress: () => void;
};

const looks = {
  up: { picture: 'img_thumbup', color: ColorPalette.MINT_400, testID: 'like_button' },
  down: { picture: 'img_thumbdown', color: ColorPalette.GREY_400, testID: 'dislike_button' },
} as const;

/** One of the two thumbs. When one is chosen, the other fades. */
export function ThumbTile({ kind, side, isChosen, isRated, onPress }: Props) {
  const { picture, color, testID } = looks[kind];
  const length = useShrinking(side, isRated);
  const entrance = useEntrance(kind, isRated);
  const [presence] = useState(() => new Animated.Value(isChosen ? 1 : 0));
  useEffect(() => glide(presence, isChosen ? 1 : 0, 200).start(), [presence, isChosen]);
  return (
    <Touchable accessibilityRole="radio" accessibilityLabel={kind === 'up' ? '👍' : '👎'} aria-checked={isChosen} testID={testID} onPress={onPress}>
      <Animated.View style={[styles.tile, { width: length, height: length }]}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: presence }]} />
        <Animated.View style={[styles.thumb, { transform: entrance }]}>
          <Picture name={picture} style={[StyleSheet.absoluteFill, { opacity: isRated && !isChosen ? 0.4 : 1 }]} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

const waggle = { at: [0, 0.32, 0.42, 0.62, 0.78, 0.9, 1], by: [0, -4.2, 2.5, -1.8, 0.4, -0.2, 0] };

/** Both thumbs move a little at first, to invite a press. */
function useEntrance(kind: Props['kind'], isRated: boolean) {
  const isUp = kind === 'up';
  const [progress] = useState(() => new Animated.Value(isRated || isMotionUnwanted() ? 1 : 0));
  useEffect(
    () => afterTransition(() => Animated.timing(progress, { toValue: 1, duration: isUp ? 1400 : 720, easing: settle, useNativeDriver }).start()),
    [progress, isUp],
  );
  if (!isUp) return [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [-30, 0] }) }];
  return [
    { translateY: progress.interpolate({ inputRange: waggle.at, outputRange: waggle.by }) },
    { rotate: progress.interpolate({ inputRange: waggle.at, outputRange: waggle.by.map((degrees) => `${degrees}deg`) }) },
  ];
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 80, backgroundColor: ColorPalette.GREY_100 },
  thumb: { width: '62%', height: '62%' },
});
