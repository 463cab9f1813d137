/** What can be added to a parcel booking. */
export const EXPRESS_SURCHARGES = {
  EXPRESS_COD: 'EXPRESS_COD',
  EXPRESS_DOOR_TO_DOOR: 'DOOR_TO_DOOR',
  EXPRESS_FRAGILE: 'EXPRESS_FRAGILE',
  EXPRESS_INSURANCE: 'EXPRESS_INSURANCE',
} as const;
export type ExpressSurchargeId = (typeof EXPRESS_SURCHARGES)[keyof typeof EXPRESS_SURCHARGES];

/** How a fee for collecting money is meant: in đồng, or in hundredths of what is collected. */
export const EXPRESS_SURCHARGES_COD_TYPE = { AMOUNT: 'AMOUNT', PERCENT: 'PERCENT' } as const;

/** The least and the most that a rider collects for a parcel, in đồng, unless the service says otherwise. */
export const DEFAULT_MIN_COD = 1000;
export const DEFAULT_MAX_COD = 1_000_000;
