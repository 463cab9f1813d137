import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorPalette } from '@/ui/commons/theme';

/** The same in a browser. Screens that are covered stay as they were, unseen. */
export const createStackNavigator = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

type Properties = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;

function Stack(properties: Properties) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, properties);
  const screens = state.routes.flatMap(({ key }) => {
    const screen = descriptors[key];
    return screen ? { key, screen, options: screen.options as NativeStackNavigationOptions } : [];
  });
  const lowestSeen = screens.findLastIndex(({ options }) => options.presentation !== 'transparentModal');

  return render(
    <View style={styles.stack}>
      {screens.map(({ key, screen, options }, index) => (
        <Layer key={key} arrival={getArrival(options, index)} isBelow={index < state.index} isCovered={index < lowestSeen}>
          {screen.render()}
        </Layer>
      ))}
    </View>,
  );
}

/** The first screen of a stack comes with it. */
function getArrival({ animation, presentation = 'card' }: NativeStackNavigationOptions, index: number) {
  const ground = presentation !== 'transparentModal' && styles.opaque;
  if (animation === 'fade') return [ground, styles.fading];
  if (index === 0) return ground;
  return [ground, presentation === 'card' ? styles.sliding : styles.rising];
}

type LayerProps = {
  readonly arrival: ReturnType<typeof getArrival>;
  readonly isBelow: boolean;
  readonly isCovered: boolean;
  readonly children: ReactNode;
};

/** Arrives over the screen before it, and comes forward again when the one after it has gone. */
function Layer({ arrival, isBelow, isCovered, children }: LayerProps) {
  const [wasCovered, setWasCovered] = useState(isCovered);
  if (isCovered && !wasCovered) setWasCovered(true);
  return (
    <View aria-hidden={isBelow} style={[StyleSheet.absoluteFill, arrival, wasCovered && styles.returning, isCovered && styles.covered]}>
      {children}
    </View>
  );
}

// The browser moves the screens by itself, also while the app is busy.
const motion = { animationDuration: '300ms', animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };

const styles = StyleSheet.create({
  // A field that is focused on its way in must not pull its screen along.
  stack: { flex: 1, overflow: 'clip' as 'hidden' },
  opaque: { backgroundColor: ColorPalette.WHITE },
  sliding: { ...motion, animationKeyframes: { from: { transform: 'translateX(100%)' } } } as ViewStyle,
  rising: { ...motion, animationKeyframes: { from: { transform: 'translateY(100%)' } } } as ViewStyle,
  fading: { ...motion, animationKeyframes: { from: { opacity: 0 } } } as ViewStyle,
  returning: { ...motion, animationKeyframes: { from: { transform: 'scale(0.96)' } } } as ViewStyle,
  // Seen until the next screen has arrived.
  covered: {
    visibility: 'hidden',
    pointerEvents: 'none',
    animationKeyframes: 'none',
    transitionProperty: 'visibility',
    transitionDelay: '300ms',
  } as ViewStyle,
});
