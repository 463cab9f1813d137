import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DeviceInitialWidth } from './layout';
import { isMotionUnwanted } from './motion';
import { View } from './View';

type Props = {
  readonly slides: readonly ReactElement[];
  /** How long each slide stays. */
  readonly interval?: number;
  readonly dotsStyle?: StyleProp<ViewStyle>;
};

/** Slides that turn by themselves, round and round, unless a finger holds them. Each is as wide as the carousel. */
export function Carousel({ slides, interval = 3000, dotsStyle }: Props) {
  const count = slides.length;
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(DeviceInitialWidth);
  const [index, setIndex] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const isFocused = useIsFocused();

  // A copy of the last slide stands before the first one, and one of the first behind the last.
  const show = (place: number, animated: boolean) => scroller.current?.scrollTo({ x: (place + 1) * width, animated });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the slide in front stays there when the width changes.
  useLayoutEffect(() => show(index, false), [width]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each slide has its time anew.
  useEffect(() => {
    if (count < 2 || isHeld || !isFocused || isMotionUnwanted()) return;
    const timer = setTimeout(() => show(index + 1, true), interval);
    return () => clearTimeout(timer);
  }, [index, isHeld, isFocused, width]);

  function follow(x: number) {
    const place = x / width - 1;
    setIndex((Math.round(place) + count) % count);
    if (place < -0.99) show(count - 1, false);
    if (place > count - 0.01) show(0, false);
  }

  const row = [slides.at(-1), ...slides, slides[0]];
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onTouchStart={() => setIsHeld(true)}
      onTouchEnd={() => setIsHeld(false)}
      onTouchCancel={() => setIsHeld(false)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: width, y: 0 }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {row.map((slide, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides never change places.
          <View key={place} aria-hidden={place !== index + 1} style={{ width }}>
            {slide}
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, dotsStyle]}>
        {slides.map(({ key }, place) => (
          <View key={key} GREY_300 MINT_500={place === index} style={styles.dot} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignSelf: 'center', gap: 8 },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
});
