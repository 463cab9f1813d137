/** Whom a coupon is for: one customer, everybody, or the guests of one merchant. */
export const CouponType = { MERCHANT: 'MERCHANT', MASS: 'MASS', PERSONAL: 'PERSONAL' } as const;
export type CouponType = (typeof CouponType)[keyof typeof CouponType];

/** What a discount takes from: the food or its delivery. */
export const CouponTargetType = { PRICE: 'PRICE', DELIVERY: 'DELIVERY' } as const;
export type CouponTargetType = (typeof CouponTargetType)[keyof typeof CouponTargetType];
