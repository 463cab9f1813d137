/** A merchant as lists of the service describe it. */
export type MerchantDoc = {
  readonly id: string;
  readonly name: string;
  readonly imageUrl: string;
  readonly cuisine: string;
  readonly rating: number | null;
  readonly distance: number;
};
