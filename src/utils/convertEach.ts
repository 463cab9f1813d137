/** Converts every record. One that throws is reported and left out. */
export const convertEach = <Item, Converted>(
  records: readonly Item[],
  convert: (record: Item, index: number) => Converted,
  report: (error: Error) => void,
) =>
  records.flatMap((record, index) => {
    try {
      return [convert(record, index)];
    } catch (error) {
      report(error as Error);
      return [];
    }
  });
