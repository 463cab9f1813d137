import type { ExpressSurcharge } from '@/model/app/serverConfigs';

/** What can be added to a parcel booking. */
export const EXPRESS_SURCHARGES = {
  EXPRESS_COD: 'EXPRESS_COD',
  EXPRESS_DOOR_TO_DOOR: 'DOOR_TO_DOOR',
  EXPRESS_FRAGILE: 'EXPRESS_FRAGILE',
  EXPRESS_INSURANCE: 'EXPRESS_INSURANCE',
} as const;
export type ExpressSurchargeId = (typeof EXPRESS_SURCHARGES)[keyof typeof EXPRESS_SURCHARGES];

/** The least and the most that a rider collects, in đồng, unless the service sets other limits. */
export const DEFAULT_MIN_COD = 1000;
export const DEFAULT_MAX_COD = 1_000_000;

/** The fee in đồng for an extra without a configured fee. */
export const DEFAULT_EXPRESS_SURCHARGE_FEE = 10_000;

/** The kind of parcel that the customer describes in own words. */
export const OTHERS_PACKAGE_TYPE = 'OTHERS';

/** The fee for collecting an amount, by the configured ranges; undefined without an amount or ranges. */
export function getCODFee({ ranges, maxAmount = DEFAULT_MAX_COD }: Pick<ExpressSurcharge, 'ranges' | 'maxAmount'> = {}, cod?: number) {
  if (!cod || !ranges) return undefined;
  // The upper end of a range belongs to the next one, except for the highest amount.
  const band = ranges.find(({ min, max }) => min <= cod && (!max || cod < max || (cod === maxAmount && max === maxAmount)));
  if (band?.type === 'AMOUNT') return band.amount;
  return band?.type === 'PERCENT' ? Math.min((cod * band.amount) / 100, band.maxFee ?? Number.POSITIVE_INFINITY) : 0;
}
