import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { settle, useNativeDriver } from './motion';
import { Pin, Shadow } from './pictures/parts';
import { Spinning } from './Spinning';
import { Circle, Svg } from './svg';
import { ColorPalette } from './theme';

const { MINT_100, MINT_500, WHITE, WHITE_BACKGROUND_TRANSPARENT_70 } = ColorPalette;

const spinners = {
  LOADING_ANIM: { color: MINT_500, track: MINT_100 },
  /** For the grey of a disabled button. */
  LOADING_DISABLE: { color: WHITE, track: WHITE_BACKGROUND_TRANSPARENT_70 },
} as const;

type Props =
  | { readonly name: keyof typeof spinners; readonly size?: number }
  | {
      readonly name: 'PIN_MARKER';
      readonly size?: number;
      /** The pin jumps each time this changes. */
      readonly playOn: unknown;
    };

/** `<Animation name="LOADING_ANIM" size={24} />`, `<Animation name="PIN_MARKER" size={100} playOn={isTouched} />` */
export function Animation(props: Props) {
  if (props.name === 'PIN_MARKER') return <PinMarker size={props.size ?? 100} playOn={props.playOn} />;
  const { name, size = 24 } = props;
  return (
    <Spinning>
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" strokeWidth={3}>
        <Circle cx={12} cy={12} r={9} stroke={spinners[name].track} />
        <Circle cx={12} cy={12} r={9} stroke={spinners[name].color} strokeLinecap="round" strokeDasharray="15 42" />
      </Svg>
    </Spinning>
  );
}

/** The tip of the pin is in the exact middle of the area, which is the marked point of the map. */
function PinMarker({ size, playOn }: { readonly size: number; readonly playOn: unknown }) {
  const [lift] = useState(() => new Animated.Value(0));
  const [squash] = useState(() => new Animated.Value(0));
  const played = useRef(playOn);

  useEffect(() => {
    if (played.current === playOn) return;
    played.current = playOn;
    const to = (value: Animated.Value, toValue: number, duration: number, easing: (time: number) => number) =>
      Animated.timing(value, { toValue, duration, easing, useNativeDriver });
    Animated.sequence([
      to(lift, 1, 180, settle),
      to(lift, 0, 160, Easing.in(Easing.quad)),
      to(squash, 1, 70, settle),
      to(squash, 0, 240, Easing.out(Easing.back(3))),
    ]).start();
  }, [playOn, lift, squash]);

  const translateY = lift.interpolate({ inputRange: [0, 1], outputRange: [0, -0.16 * size] });
  const scaleX = squash.interpolate({ inputRange: [0, 1], outputRange: [1, 1.12] });
  const scaleY = squash.interpolate({ inputRange: [0, 1], outputRange: [1, 0.84] });
  const scale = lift.interpolate({ inputRange: [0, 1], outputRange: [1, 0.6] });
  return (
    <View style={[styles.pin, { width: size, height: size }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 100 100">
          <Shadow x={50} y={50} width={30} />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }, { scaleX }, { scaleY }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 100 100">
          <Pin x={50} y={28} size={46} />
        </Svg>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  pin: { pointerEvents: 'none' },
});
