import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';
import { DeviceInitialWidth } from './layout';
import { follow } from './motion';
import { outOfReach } from './outOfReach';
import { Touchable } from './Touchable';
import { ColorPalette, DSTypography } from './theme';
import { View } from './View';

type Tab = { readonly title: string; readonly page: ReactNode };

type Props = {
  readonly tabs: readonly Tab[];
  readonly initialIndex?: number;
  /** The colour of the selected title, and of the line below it. */
  readonly color?: string;
  readonly lineHeight?: number;
  /** Called with the page that is now in front. */
  readonly onChange?: (index: number) => void;
};

const BAR_HEIGHT = 44;

/** Pages with titles, changed by swiping or by pressing a title. The line moves with the finger. */
export function TabPager({ tabs, initialIndex = 0, color = ColorPalette.MINT_400, lineHeight = 2, onChange }: Props) {
  const pager = useRef<ScrollView>(null);
  const [{ width, height }, setSize] = useState({ width: DeviceInitialWidth, height: 0 });
  const [index, setIndex] = useState(initialIndex);
  const [scrollX] = useState(() => new Animated.Value(initialIndex * width));

  const shown = useRef(initialIndex);
  const show = useEffectEvent((next: number) => {
    if (next !== shown.current) onChange?.(next);
    shown.current = next;
    setIndex(next);
  });
  useEffect(() => {
    // When the browser's window changes its width, the current page stays in front.
    pager.current?.scrollTo({ x: shown.current * width, animated: false });
    const listener = scrollX.addListener(({ value }) => show(Math.round(value / width)));
    return () => scrollX.removeListener(listener);
  }, [scrollX, width]);

  const lineWidth = width / tabs.length;
  const line = scrollX.interpolate({ inputRange: [0, width], outputRange: [0, lineWidth] });
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <View WHITE role="tablist" style={styles.bar}>
        {tabs.map(({ title }, place) => (
          <Touchable
            key={title}
            accessibilityRole="tab"
            hitSlop={{ bottom: 1 }}
            aria-selected={place === index}
            onPress={() => pager.current?.scrollTo({ x: place * width, animated: true })}
            style={styles.tab}
          >
            <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.title, { color: getColor(scrollX, place, width, color) }]}>
              {title}
            </Animated.Text>
          </Touchable>
        ))}
        <Animated.View style={[styles.line, { width: lineWidth, height: lineHeight, backgroundColor: color, transform: [{ translateX: line }] }]} />
      </View>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], { useNativeDriver: false })}
        scrollEventThrottle={16}
        style={styles.area}
      >
        {tabs.map(({ title, page }, place) => (
          <View key={title} role="tabpanel" {...outOfReach(place !== index)} style={{ width, height: height - BAR_HEIGHT }}>
            {page}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const getColor = (scrollX: Animated.Value, place: number, width: number, color: string) =>
  follow(
    scrollX,
    [place - 0.5, place, place + 0.5].map((page) => page * width),
    [ColorPalette.GREY_400, color, ColorPalette.GREY_400],
  );

const styles = StyleSheet.create({
  area: { flex: 1 },
  bar: { height: BAR_HEIGHT, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  title: { ...DSTypography.title4Med, textAlign: 'center' },
  line: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' },
});
