/** Foods as a cook lays them on a dish: cut, cooked and seen from above. */
export type Food = {
  /** How its pieces lie: "heap" about a middle, "fan" overlapping in a line, "row" side by side, "strewn" all over the dish. */
  readonly lies: 'heap' | 'fan' | 'row' | 'strewn';
  readonly count: number;
  /** One piece around 0, 0, up to 100 wide. No two need be alike. */
  readonly draw: (index: number) => string;
};
