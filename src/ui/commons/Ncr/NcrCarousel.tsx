import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';

type Props<Item> = {
  readonly data: readonly Item[];
  readonly renderItem: (slide: { readonly item: Item; readonly index: number }) => ReactElement | null;
  /** Called with the slide that is now in the middle. */
  readonly onIndexChange?: (index: number) => void;
  readonly containerCustomStyle?: StyleProp<ViewStyle>;
};

/** Leaves a part of the neighbouring slides visible. */
const SLIDE_WIDTH = (343 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;

const EDGE = (DeviceInitialWidth - SLIDE_WIDTH) / 2;
/** Only browsers support this property. */
const restInMiddle = { scrollPaddingLeft: EDGE } as ViewStyle;

/** Advertisements side by side, one of them in the middle. */
export function NcrCarousel<Item>({ data, renderItem, onIndexChange, containerCustomStyle }: Props<Item>) {
  return (
    <FlatList
      horizontal
      data={data}
      renderItem={renderItem}
      keyExtractor={(_, index) => String(index)}
      // Browsers snap to each slide; phones need a fixed distance.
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
