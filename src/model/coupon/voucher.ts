import type { Coupon } from '@/model/coupon/coupon';

/** A voucher of another company, for services outside the app. */
export type ThirdPartyVoucher = {
  readonly id: string;
  /** The issuer. Coupons have none, which distinguishes them. */
  readonly provider: string;
  /** Takes precedence over the promotion's date. */
  readonly expiryDate?: string;
  readonly metadata?: { readonly voucherLink?: string };
  readonly promotion: Omit<Coupon, 'id'>;
};

/** The voucher in the form in which cards and the detail screen show coupons. */
export const toCoupon = ({ id, expiryDate, promotion }: ThirdPartyVoucher): Coupon => ({
  ...promotion,
  id,
  expiredAt: expiryDate ?? promotion.expiredAt,
});
