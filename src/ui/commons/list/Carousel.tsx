import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';

type Props<Item> = {
  readonly items: readonly Item[];
  /** A view as wide as its place. */
  readonly renderItem: (item: Item, index: number) => ReactElement | null;
  /** Of the carousel's width; the neighbours stand in what is left. */
  readonly itemWidth?: number;
  /** Goes on by itself, after so many milliseconds. */
  readonly autoplay?: boolean;
  readonly autoplayInterval?: number;
  /** The first follows the last. */
  readonly loop?: boolean;
  readonly initialWidth?: number;
  readonly initialIndex?: number;
  readonly onChange?: (index: number) => void;
};

/** How many are repeated at each end of a loop: one to arrive at, and the neighbour that is seen beside it. */
const REPEATED = 2;
/** So long without moving, it has come to rest. */
const REST = 150;

/** Slides side by side, of which one comes to rest in the middle. */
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
    // Whoever has come round stands where the same slide has neighbours on both sides.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: the slide in front stays there when the window or the slides change.
  useEffect(() => {
    place.current = Math.min(place.current, count - 1 + repeated);
    goTo(place.current, false);
  }, [slide, count, repeated]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it stands still while another screen covers it.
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
      {places.map((index, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: in a loop an item stands at several places.
          key={position}
          aria-hidden={position < repeated || position >= count + repeated}
          style={[{ width: slide }, styles.slide]}
        >
          {renderItem(items[index] as Item, index)}
        </View>
      ))}
    </ScrollView>
  );
}

/** A browser's own way to come to rest; phones go by `snapToInterval`. */
const styles = StyleSheet.create({
  area: { scrollSnapType: 'x mandatory' } as ViewStyle,
  slide: { scrollSnapAlign: 'center' } as ViewStyle,
});
