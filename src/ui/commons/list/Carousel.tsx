import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { ListRow } from './ListRow';
import { skipByKeyboard } from './skipByKeyboard';

type Props<Item> = {
  readonly items: readonly Item[];
  /** Returns a view that fills its place. */
  readonly renderItem: (item: Item, index: number) => ReactElement | null;
  /** As a part of the carousel's width; the rest shows the neighbouring slides. */
  readonly itemWidth?: number;
  /** Moves on by itself, after this many milliseconds. */
  readonly autoplay?: boolean;
  readonly autoplayInterval?: number;
  /** After the last slide comes the first one. */
  readonly loop?: boolean;
  readonly initialWidth?: number;
  readonly initialIndex?: number;
  readonly onChange?: (index: number) => void;
};

/** How many slides a loop repeats at each end: the next one, and its visible neighbour. */
const REPEATED = 2;
/** If it hasn't moved for this long, the carousel has stopped. In milliseconds. */
const REST = 150;

/** Slides side by side, one of them in the middle. */
export function Carousel<Item>({
  items,
  renderItem,
  itemWidth = 1,
  onChange,
  initialWidth = DeviceInitialWidth,
  initialIndex = 0,
  ...motion
}: Props<Item>) {
  const { autoplay = false, autoplayInterval = 3000, loop = false } = motion;
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(initialWidth);
  const isFocused = useIsFocused();
  const isHeld = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const count = items.length;
  const repeated = loop && count > 1 ? REPEATED : 0;
  const places = Array.from({ length: count + 2 * repeated }, (_, place) => (place - repeated + repeated * count) % count);
  const slide = Math.round(width * itemWidth);
  const place = useRef(repeated + initialIndex);

  const hold = (isDown: boolean) => {
    isHeld.current = isDown;
  };
  const goTo = (next: number, animated: boolean) => scroller.current?.scrollTo({ x: next * slide, animated });

  function rest(x: number) {
    const reached = Math.round(x / slide);
    const index = places[reached] ?? 0;
    if (reached !== place.current) onChange?.(index);
    place.current = index + repeated;
    // On a repeated slide, jump to the original one, which has neighbours on both sides.
    if (reached !== place.current && Math.abs(x - reached * slide) < 2) goTo(place.current, false);
    waitForNext();
  }

  const waitForNext = useEffectEvent(() => {
    clearTimeout(timer.current);
    if (!autoplay || !isFocused || count < 2) return;
    timer.current = setTimeout(() => {
      if (isHeld.current || isMotionUnwanted()) waitForNext();
      else goTo(loop ? place.current + 1 : (place.current + 1) % count, true);
    }, autoplayInterval);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: keeps the current slide when the window or the slides change.
  useEffect(() => {
    place.current = Math.min(place.current, count - 1 + repeated);
    goTo(place.current, false);
  }, [slide, count, repeated]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: stops while another screen is in front.
  useEffect(() => {
    waitForNext();
    return () => clearTimeout(timer.current);
  }, [isFocused, autoplay, autoplayInterval, count]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: (repeated + initialIndex) * slide, y: 0 }}
      snapToInterval={slide}
      decelerationRate="fast"
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      onTouchStart={() => hold(true)}
      onTouchEnd={() => hold(false)}
      onTouchCancel={() => hold(false)}
      onScroll={({ nativeEvent }) => {
        NcrUserInteractionManager.onScroll();
        clearTimeout(timer.current);
        timer.current = setTimeout(rest, REST, nativeEvent.contentOffset.x);
      }}
      style={styles.area}
      contentContainerStyle={{ paddingHorizontal: (width - slide) / 2 }}
    >
      {places.map((index, position) => {
        const isCopy = position < repeated || position >= count + repeated;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a loop contains some items several times.
            key={position}
            ref={isCopy ? skipByKeyboard : undefined}
            aria-hidden={isCopy}
            style={[{ width: slide }, styles.slide]}
          >
            <ListRow item={items[index] as Item} render={(item) => renderItem(item, index)} />
          </View>
        );
      })}
    </ScrollView>
  );
}

/** How browsers snap to a slide; phones use `snapToInterval`. */
const styles = StyleSheet.create({
  area: { scrollSnapType: 'x mandatory' } as ViewStyle,
  slide: { scrollSnapAlign: 'center' } as ViewStyle,
});
