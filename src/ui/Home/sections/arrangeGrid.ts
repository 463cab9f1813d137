type Shape = {
  readonly numberOfRows?: number;
  readonly numberOfColumns?: number;
  /** Whether a row is filled before the next one, rather than a column. */
  readonly horizonFirst?: boolean;
  /** From top to bottom, and from left to right. */
  readonly tTB?: boolean;
  readonly lTR?: boolean;
};

/**
 * Items in rows; a place that stays free holds nothing.
 * A grid of so many rows grows to the side when it has more items than places, any other one downwards.
 */
export function arrangeGrid<Item>(items: readonly Item[], { numberOfRows, numberOfColumns = 1, horizonFirst = true, tTB = true, lTR = true }: Shape) {
  const wanted = Math.max(1, Math.floor(numberOfColumns));
  const rowCount = numberOfRows ? Math.min(numberOfRows, Math.ceil(items.length / (horizonFirst ? wanted : 1))) : Math.ceil(items.length / wanted);
  const columnCount = Math.max(wanted, Math.ceil(items.length / Math.max(1, rowCount)));
  const rows = Array.from({ length: rowCount }, (_, row) =>
    Array.from({ length: columnCount }, (_, column) => items[horizonFirst ? row * columnCount + column : column * rowCount + row]),
  );
  if (!tTB) rows.reverse();
  return lTR ? rows : rows.map((row) => row.toReversed());
}
