/*
 * Shows items in one horizontal `LongList`, with cells as wide as the available width divided by
 * `numberOfColumns`. The width starts from `initialWidth` and is replaced after layout, which
 * resizes the cells. A footer becomes one more row with a null `item`, and that null is how it is
 * told apart when its type is chosen and when it is drawn.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { DynamicSectionItem } from '@/model/home/dynamicSection';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { LongList } from '@/ui/commons/list/LongList';
import { View } from '@/ui/commons/View';
import { type ItemHandler, SectionItemRenderer } from './SectionItemRenderer';

type Props = {
  readonly items: readonly DynamicSectionItem[];
  /** How many cards fit into the width; with a fraction, a part of the next one is visible. */
  readonly numberOfColumns?: number;
  readonly onItemPress?: ItemHandler;
  readonly onItemLongPress?: ItemHandler;
  /** Shown after the last item. */
  readonly footer?: ReactElement | null;
  /** Used until the list is measured. */
  readonly initialWidth?: number;
};

/** A row of items with the same width. */
export function SectionItemList({ items, numberOfColumns = 4, onItemPress, onItemLongPress, footer, initialWidth = DeviceInitialWidth }: Props) {
  const [width, setWidth] = useState(initialWidth);
  // A width of 375 with 2.5 columns gives cells of 150. The row starts 10 further in, so two whole
  // cells and 65 of the third are in view.
  const cellWidth = width / numberOfColumns;
  // Keys are positions, so equal items cannot clash; after a reorder a key stays in place and gets
  // other content.
  const cells = items.map((item, index) => ({ key: `item-in-column-${index}`, item, index }));
  // A measured width of 0 is ignored in favour of the current one, as the cells would otherwise
  // shrink to nothing.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <LongList
        horizontal
        rows={footer ? [...cells, { key: 'footer', item: null, index: items.length }] : cells}
        getKey={({ key }) => key}
        getType={({ item }) => item?.itemType ?? 'footer'}
        estimateSize={() => cellWidth}
        renderRow={({ item, index }) => (
          <View style={{ width: cellWidth }}>
            {item ? (
              <SectionItemRenderer
                item={item}
                index={index}
                width={cellWidth}
                onPress={onItemPress}
                onLongPress={onItemLongPress}
                style={styles.card}
              />
            ) : (
              footer
            )}
          </View>
        )}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10, paddingBottom: 8 },
  card: { overflow: 'hidden' },
});
