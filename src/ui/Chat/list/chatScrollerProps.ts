import type { ReactElement, Ref } from 'react';

export type ChatScrollerRef = { readonly scrollToNewest: () => void };

export type ChatScrollerProps<Row> = {
  readonly ref?: Ref<ChatScrollerRef>;
  /** The oldest row comes first. */
  readonly rows: readonly Row[];
  readonly getKey: (row: Row) => string;
  readonly getType: (row: Row) => string;
  /** Also gets the rows before and after. As long as the function stays the same, only changed rows are drawn again. */
  readonly renderRow: (row: Row, older?: Row, newer?: Row) => ReactElement;
  /** Shown above the oldest row, and below the newest one. */
  readonly head?: ReactElement | null;
  readonly foot?: ReactElement | null;
  readonly onNearOldest: () => void;
  /** Called when the newest row leaves the screen, and when it is visible again. */
  readonly onNewestChange: (isInSight: boolean) => void;
};

/** The distance at which the newest row still counts as visible, and the one at which older rows are requested. */
export const NEWEST_MARGIN = 40;
export const OLDEST_MARGIN = 1000;
