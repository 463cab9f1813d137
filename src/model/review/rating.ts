/** A merchant is rated with a thumb. */
export const MerchantRateType = { DISLIKE: 0, LIKE: 1 } as const;
export type MerchantRateType = (typeof MerchantRateType)[keyof typeof MerchantRateType];
