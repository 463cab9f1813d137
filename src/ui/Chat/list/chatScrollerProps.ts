import type { ReactElement, Ref } from 'react';

export type ChatScrollerRef = { readonly scrollToNewest: (isAnimated: boolean) => void };

export type ChatScrollerProps<Row> = {
  readonly ref?: Ref<ChatScrollerRef>;
  /** The oldest first. */
  readonly rows: readonly Row[];
  readonly getKey: (row: Row) => string;
  readonly getType: (row: Row) => string;
  /** Takes the row's neighbours too, where there are any. Draws only what has changed as long as it is the same function. */
  readonly renderRow: (row: Row, older?: Row, newer?: Row) => ReactElement;
  /** Stand above the oldest row, and below the newest. */
  readonly head?: ReactElement | null;
  readonly foot?: ReactElement | null;
  readonly onNearOldest: () => void;
  /** Hears when the newest row is left, and when it is in sight again. */
  readonly onNewestChange: (isInSight: boolean) => void;
};

/** So near to the newest row it counts as in sight, and so near to the oldest one older ones are wanted. */
export const NEWEST_MARGIN = 40;
export const OLDEST_MARGIN = 1000;
