import type { ReactElement, Ref } from 'react';
import type { Animated, ScrollViewProps } from 'react-native';

export type LongListRef = {
  /** Moves a row to `offset` points below the list's upper edge. */
  readonly scrollToRow: (index: number, offset?: number) => void;
};

export type LongListProps<Row> = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps' | 'refreshControl' | 'testID'
> & {
  readonly ref?: Ref<LongListRef>;
  readonly rows: readonly Row[];
  readonly getKey: (row: Row, index: number) => string;
  /** Rows of one type look alike: a phone draws one in the views of another. */
  readonly getType: (row: Row) => string;
  /** How much of the list a row takes, until it has been drawn. */
  readonly estimateSize: (row: Row) => number;
  /** One view. */
  readonly renderRow: (row: Row) => ReactElement;
  /** Stands after the last row. */
  readonly footer?: ReactElement;
  /** How many rows a browser draws and takes away together: fewer of those that hold much. */
  readonly rowsAtOnce?: number;
  readonly horizontal?: boolean;
  /** Follows the list while it scrolls; from the limit on it may stand still. */
  readonly scrollY?: Animated.Value;
  readonly scrollYLimit?: number;
  /** Hears at each scroll which rows are seen. */
  readonly onRowsInView?: (first: number, last: number) => void;
};
