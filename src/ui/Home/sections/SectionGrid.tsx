/*
 * Lays out section items in rows and columns, and lets the grid scroll sideways when it has more
 * columns than fit. `arrangeGrid` receives the items paired with their original index and returns
 * rows whose cells may be empty. That index travels with the cell to `SectionItemRenderer`, so
 * handlers can report the position in the section and not the one in the grid.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { DynamicSectionItem, DynamicSectionModel } from '@/model/home/dynamicSection';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { arrangeGrid } from './arrangeGrid';
import { type ItemHandler, SectionItemRenderer } from './SectionItemRenderer';

type Props = Pick<
  DynamicSectionModel,
  'numberOfRows' | 'numberOfColumns' | 'horizonFirst' | 'tTB' | 'lTR' | 'backgroundType' | 'noScaleLastItem' | 'noItemSpacing'
> & {
  readonly items: readonly DynamicSectionItem[];
  readonly onItemPress?: ItemHandler;
  readonly onItemLongPress?: ItemHandler;
  readonly initialWidth?: number;
};

const GAP = 8;
/** The same margin as for rows that scroll. */
const SIDE = 10;
/** How much of the next column is visible when there are more than fit. */
const GLIMPSE = 0.4;

/** Items in rows and columns. */
export function SectionGrid({ items, backgroundType, noScaleLastItem, noItemSpacing, onItemPress, onItemLongPress, ...properties }: Props) {
  const { initialWidth = DeviceInitialWidth, numberOfColumns = 1, ...shape } = properties;
  const rows = arrangeGrid(
    items.map((item, index) => ({ item, index })),
    { numberOfColumns, ...shape },
  );
  // The first row stands for all of them. Without rows this is 0, and then no cell uses the width
  // below.
  const columns = rows[0]?.length ?? 0;
  // A fraction is cut off first: with 2.5 columns set, two count as fitting and a third makes the
  // grid wide. `Math.max` lets a single column fit even when the number is below 1.
  const isWide = columns > Math.max(1, Math.floor(numberOfColumns));
  const gap = noItemSpacing ? 0 : GAP;
  const side = noItemSpacing ? 0 : SIDE;
  const room = initialWidth - 2 * side;
  // With an initial width of 375 the room is 355. A wide grid set to 3 columns gives cells of 355
  // / 3.4, about 104, so part of a fourth shows. Two columns that fit share what the gap leaves:
  // (355 - 8) / 2 = 173.5.
  const cellWidth = isWide ? room / (numberOfColumns + GLIMPSE) : (room - (columns - 1) * gap) / columns;
  const hasLines = backgroundType === 'line-separator';

  // Cells that fit are sized by flex, and `cellWidth` only tells the card its room. In a wide grid
  // the width is fixed, so leaving out an empty cell shortens the row and stretches nothing. Lines
  // go between cells, so the first row and the first column have none.
  const grid = (
    <View style={{ gap, paddingVertical: gap, paddingHorizontal: side }}>
      {rows.map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows and columns are identified by their position.
        <View key={row} style={[styles.row, { gap }, hasLines && row > 0 && styles.lineAbove]}>
          {cells.map(
            (cell, column) =>
              // The last item of a row fills the free space, unless all items keep the same size.
              (cell || noScaleLastItem) && (
                <View
                  // biome-ignore lint/suspicious/noArrayIndexKey: see above.
                  key={column}
                  style={[
                    isWide ? { width: cellWidth } : styles.cell,
                    cell && backgroundType === 'card' && styles.card,
                    cell && hasLines && column > 0 && styles.lineBefore,
                  ]}
                >
                  {cell && (
                    <SectionItemRenderer {...cell} width={cellWidth} onPress={onItemPress} onLongPress={onItemLongPress} style={styles.item} />
                  )}
                </View>
              ),
          )}
        </View>
      ))}
    </View>
  );
  return isWide ? (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {grid}
    </ScrollView>
  ) : (
    grid
  );
}

/**
 * `minWidth: 0` lets a cell become narrower than its content where flex items have an automatic
 * minimum, as on the web; without it long content could make the columns unequal.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, minWidth: 0 },
  item: { flexGrow: 1 },
  card: { backgroundColor: ColorPalette.WHITE, borderRadius: 12, padding: 8, ...Shadows.black02 },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ColorPalette.GREY_200 },
  lineBefore: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: ColorPalette.GREY_200 },
});
