import type { ReactElement, Ref } from 'react';
import type { Animated, ScrollViewProps } from 'react-native';

export type LongListRef = {
  /** Scrolls until the row is `offset` points below the upper edge of the list. */
  readonly scrollToRow: (index: number, offset?: number) => void;
};

export type LongListProps<Row> = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps' | 'refreshControl' | 'testID'
> & {
  readonly ref?: Ref<LongListRef>;
  readonly rows: readonly Row[];
  readonly getKey: (row: Row, index: number) => string;
  /** Rows of the same type have a similar layout, so that a phone can reuse their views. */
  readonly getType: (row: Row) => string;
  /** The estimated height or width of a row, until it is drawn. */
  readonly estimateSize: (row: Row) => number;
  /** Returns a single view. */
  readonly renderRow: (row: Row) => ReactElement;
  /** Shown after the last row. */
  readonly footer?: ReactElement;
  /** How many rows a browser draws and removes together; use fewer for complex rows. */
  readonly rowsAtOnce?: number;
  readonly horizontal?: boolean;
  /** Follows the scroll position. Beyond the limit it needn't change any more. */
  readonly scrollY?: Animated.Value;
  readonly scrollYLimit?: number;
  /** Called for each scroll event with the visible rows, and also when all rows fit on the screen, because then nothing can be scrolled. */
  readonly onRowsInView?: (first: number, last: number) => void;
};
