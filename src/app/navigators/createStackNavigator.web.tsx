import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Component, type ComponentProps, createRef, type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorPalette } from '@/ui/commons/theme';

/** The browser's stack of screens. Covered screens are hidden, but keep their state. */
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
    <Exit keys={screens.map(({ key }) => key)} motions={screens.map(({ options }, index) => getMotion(options, index))}>
      {screens.map(({ key, screen, options }, index) => (
        <Layer key={key} arrival={getArrival(options, index)} isBelow={index < state.index} isCovered={index < lowestSeen}>
          {screen.render()}
        </Layer>
      ))}
    </Exit>,
  );
}

/** Where screens come from, and go to. */
const ways = { fading: { opacity: 0 }, sliding: { transform: 'translateX(100%)' }, rising: { transform: 'translateY(100%)' } };
type Motion = keyof typeof ways;

/** The first screen of a stack comes with it. */
function getMotion({ animation, presentation = 'card' }: NativeStackNavigationOptions, index: number): Motion | undefined {
  if (animation === 'fade') return 'fading';
  if (index === 0) return undefined;
  return presentation === 'card' ? 'sliding' : 'rising';
}

function getArrival(options: NativeStackNavigationOptions, index: number) {
  const motion = getMotion(options, index);
  return [options.presentation !== 'transparentModal' && styles.opaque, motion && styles[motion]];
}

type ExitProps = { readonly keys: readonly string[]; readonly motions: readonly (Motion | undefined)[]; readonly children: ReactNode };

/** On the way back the screen in front leaves as it came. React has already removed it by then, so a copy of its elements moves. */
class Exit extends Component<ExitProps> {
  private readonly stack = createRef<View>();

  override getSnapshotBeforeUpdate({ keys, motions }: ExitProps) {
    const isWayBack = keys.length > this.props.keys.length && this.props.keys.every((key, index) => key === keys[index]);
    const motion = motions.at(-1);
    if (!isWayBack || !motion || isStill()) return null;
    const screen = (this.stack.current as unknown as HTMLElement).children[keys.length - 1];
    return screen ? { ...copyScreen(screen), way: ways[motion] } : null;
  }

  override componentDidUpdate(_: ExitProps, __: unknown, left: ReturnType<Exit['getSnapshotBeforeUpdate']>) {
    if (!left) return;
    const { copy, scrolled, way } = left;
    (this.stack.current as unknown as HTMLElement).append(copy);
    for (const { area, top } of scrolled) area.scrollTop = top;
    copy.animate([{}, way], { duration: DURATION, easing: EASING }).onfinish = () => copy.remove();
  }

  override render() {
    return (
      <View ref={this.stack} style={styles.stack}>
        {this.props.children}
      </View>
    );
  }
}

function copyScreen(screen: Element) {
  const copy = screen.cloneNode(true) as HTMLElement;
  Object.assign(copy.style, { animation: 'none', pointerEvents: 'none' });
  copy.ariaHidden = 'true';
  const areas = copy.querySelectorAll('*');
  const scrolled = Array.from(screen.querySelectorAll('*'), ({ scrollTop: top }, index) => ({ area: areas[index] as Element, top }));
  for (const frame of copy.querySelectorAll('iframe, video')) frame.remove();
  return { copy, scrolled: scrolled.filter(({ top }) => top > 0) };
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
  const layer = useRef<View>(null);
  useReturningFocus(layer, isBelow);
  return (
    <View ref={layer} aria-hidden={isBelow} style={[StyleSheet.absoluteFill, arrival, wasCovered && styles.returning, isCovered && styles.covered]}>
      {children}
    </View>
  );
}

/** Gives the focus back to the button that opened the next screen, when that has closed. Not to text fields: that would open a phone's keyboard. */
function useReturningFocus(layer: RefObject<View | null>, isBelow: boolean) {
  const opener = useRef<HTMLElement>(null);
  // A layout effect runs before the next screen can take the focus.
  useLayoutEffect(() => {
    const { activeElement } = document;
    const isInside = (layer.current as unknown as HTMLElement).contains(activeElement);
    if (isBelow && isInside && !activeElement?.matches('input, textarea')) opener.current = activeElement as HTMLElement;
  }, [layer, isBelow]);
  useEffect(() => {
    if (isBelow) return;
    if (document.activeElement === document.body) opener.current?.focus({ preventScroll: true });
    opener.current = null;
  }, [isBelow]);
}

// The browser moves the screens by itself, also while the app is busy.
const DURATION = 300;
const EASING = 'cubic-bezier(0.2, 0.8, 0.2, 1)';
const isStill = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
const motion = { animationDuration: `${isStill() ? 0 : DURATION}ms`, animationTimingFunction: EASING };

const styles = StyleSheet.create({
  // A field that is focused on its way in must not pull its screen along.
  stack: { flex: 1, overflow: 'clip' as 'hidden' },
  opaque: { backgroundColor: ColorPalette.WHITE },
  sliding: { ...motion, animationKeyframes: { from: ways.sliding } } as ViewStyle,
  rising: { ...motion, animationKeyframes: { from: ways.rising } } as ViewStyle,
  fading: { ...motion, animationKeyframes: { from: ways.fading } } as ViewStyle,
  returning: { ...motion, animationKeyframes: { from: { transform: 'scale(0.96)' } } } as ViewStyle,
  // Seen until the next screen has arrived.
  covered: {
    visibility: 'hidden',
    pointerEvents: 'none',
    animationKeyframes: 'none',
    transitionProperty: 'visibility',
    transitionDelay: motion.animationDuration,
  } as ViewStyle,
});
