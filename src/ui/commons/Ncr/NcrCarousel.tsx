import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { NcrFlatList } from './NcrFlatList';

type Props<Item> = {
  readonly data: readonly Item[];
  readonly renderItem: (slide: { readonly item: Item; readonly index: number }) => ReactElement | null;
  /** Tells which slide has come to the front. */
  readonly onIndexChange?: (index: number) => void;
  readonly containerCustomStyle?: StyleProp<ViewStyle>;
};

/** A slide leaves a little of its neighbours in sight. */
const SLIDE_WIDTH = (343 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;

const EDGE = (DeviceInitialWidth - SLIDE_WIDTH) / 2;
/** Only browsers know it. */
const restInMiddle = { scrollPaddingLeft: EDGE } as ViewStyle;

/** Sponsored slides side by side, of which one comes to rest in the middle. */
export function NcrCarousel<Item>({ data, renderItem, onIndexChange, containerCustomStyle }: Props<Item>) {
  return (
    <NcrFlatList
      horizontal
      data={data}
      renderItem={renderItem}
      keyExtractor={(_, index) => String(index)}
      // Browsers know whole slides only, phones any distance.
      pagingEnabled
      snapToInterval={SLIDE_WIDTH}
      onScroll={({ nativeEvent }) => onIndexChange?.(Math.round(nativeEvent.contentOffset.x / SLIDE_WIDTH))}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={[restInMiddle, containerCustomStyle]}
      contentContainerStyle={styles.slides}
    />
  );
}

const styles = StyleSheet.create({
  slides: { paddingHorizontal: EDGE },
});
