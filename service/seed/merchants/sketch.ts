import type { MerchantRecord } from '../../../src/model/merchant/merchant';

/** A merchant in a short form, from which `createMerchant` creates the complete record. */
export type MerchantSketch = {
  readonly id: string;
  readonly name: string;
  readonly cuisine: string;
  /** One line that makes hungry, in both languages: "Nước trong / Clear broth". */
  readonly about: string;
  /** An address in one of the city's streets: "38 Nguyễn Cơ Thạch". */
  readonly address: string;
  /** "6-14", "10-14 17-22", "17-2", "0-24". "-1" is closed on Mondays. */
  readonly hours: string;
  /** Score, ratings and orders: "4.8 1200 5400". New merchants have none. */
  readonly rating?: string;
  /**
   * A line for each dish: name | price in thousands | picture (see `dishPicture`) | description | marks.
   * A line "= Name" begins a section, with the emoji of its icon behind it if it has one.
   * Descriptions and the names of sections and goods stand in both languages, separated by " / ". The names of dishes stay.
   * Marks: "@size" adds an option group, "*" features the dish, "-20" takes 20 % off, "-15k" takes 15.000đ off,
   * "out" is sold out, "off" isn't served now, "stock" shows a picture of another dish, "broth" tells how it is made,
   * "adult" for adults only, "heavy" for bulky ones, "max3" for at most three in an order,
   * "film:pho" shows a film before the picture.
   */
  readonly menu: string;
  /** The merchant's own coupon: code, discount and minimum price in thousands. "HAIBA20 20 99". */
  readonly coupon?: string;
  readonly fields?: Partial<Omit<MerchantRecord, 'coupons'>>;
};
