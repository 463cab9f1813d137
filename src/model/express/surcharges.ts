import type { ExpressSurcharge } from '@/model/app/serverConfigs';

/** What can be added to a parcel booking. */
export const EXPRESS_SURCHARGES = {
  EXPRESS_COD: 'EXPRESS_COD',
  EXPRESS_DOOR_TO_DOOR: 'DOOR_TO_DOOR',
  EXPRESS_FRAGILE: 'EXPRESS_FRAGILE',
  EXPRESS_INSURANCE: 'EXPRESS_INSURANCE',
} as const;
export type ExpressSurchargeId = (typeof EXPRESS_SURCHARGES)[keyof typeof EXPRESS_SURCHARGES];

/** The least and the most that a rider collects for a parcel, in đồng, unless the service says otherwise. */
export const DEFAULT_MIN_COD = 1000;
export const DEFAULT_MAX_COD = 1_000_000;

/** The fee of a switched-on extra for which the service names none, in đồng. */
export const DEFAULT_EXPRESS_SURCHARGE_FEE = 10_000;

/** The kind of parcel that the customer describes in own words. */
export const OTHERS_PACKAGE_TYPE = 'OTHERS';

/** What collecting an amount costs, by the configured bands. Nothing where there is nothing to collect, or where there are no bands. */
export function getCODFee({ ranges, maxAmount = DEFAULT_MAX_COD }: Pick<ExpressSurcharge, 'ranges' | 'maxAmount'> = {}, cod?: number) {
  if (!cod || !ranges) return undefined;
  // The highest amount of all belongs to the band that ends with it.
  const band = ranges.find(({ min, max }) => min <= cod && (!max || cod < max || (cod === maxAmount && max === maxAmount)));
  if (band?.type === 'AMOUNT') return band.amount;
  return band?.type === 'PERCENT' ? Math.min((cod * band.amount) / 100, band.maxFee ?? Number.POSITIVE_INFINITY) : 0;
}
