import { AnimatedFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, type Ref, useImperativeHandle, useRef } from 'react';
import { Animated } from 'react-native';
import { ListRow } from './ListRow';
import type { LongListProps } from './longListProps';

/** A list for hundreds of rows of any height, which draws only those near the visible part. */
export function LongList<Row>({ ref, rows, getKey, getType, renderRow, footer, scrollY, onRowsInView, ...properties }: LongListProps<Row>) {
  // The list measures its rows itself, and updates `scrollY` natively.
  const { estimateSize: _, scrollYLimit: __, rowsAtOnce: ___, ...scrollProperties } = properties;
  const list = useRef<FlashListRef<Row>>(null);

  useImperativeHandle(ref, () => ({
    scrollToRow: (index, offset = 0) => void list.current?.scrollToIndex({ index, animated: true, viewOffset: -offset }),
  }));
  const reportRows = () => {
    const rowsInView = list.current?.computeVisibleIndices();
    if (rowsInView && rowsInView.endIndex >= 0) onRowsInView?.(rowsInView.startIndex, rowsInView.endIndex);
  };

  // The animated component has the same properties as the list, but lacks their types.
  const AnimatedList = AnimatedFlashList as ComponentType<FlashListProps<Row> & { ref: Ref<FlashListRef<Row>> }>;
  return (
    <AnimatedList
      {...scrollProperties}
      ref={list}
      data={rows}
      keyExtractor={getKey}
      getItemType={getType}
      renderItem={({ item }) => <ListRow item={item} render={renderRow} />}
      ListFooterComponent={footer}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onEndReached={onRowsInView && reportRows}
      onEndReachedThreshold={0}
      onScroll={
        scrollY ? Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true, listener: reportRows }) : reportRows
      }
    />
  );
}
