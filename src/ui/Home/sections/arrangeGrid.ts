type Shape = {
  readonly numberOfRows?: number;
  readonly numberOfColumns?: number;
  /** Fills rows first, instead of columns. */
  readonly horizonFirst?: boolean;
  /** From top to bottom, and from left to right. */
  readonly tTB?: boolean;
  readonly lTR?: boolean;
};

/**
 * Arranges items in rows; empty cells are undefined.
 * With a fixed number of rows the grid grows to the right, otherwise downwards.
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
