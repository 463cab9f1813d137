import type { Coupon } from '@/model/coupon/coupon';
import type { VizaRirOptions } from '@/model/coupon/vizaRir';
import type { ThirdPartyVoucher } from '@/model/coupon/voucher';
import { route } from '@/navigation/route';

/** `isExpress`: the coupon is for a parcel, not an order. */
type CouponParams = { readonly isExpress?: boolean };

export const couponRoutes = {
  Coupon: route<CouponParams>({ presentation: 'modal' }),
  /** A voucher is shown in place of the coupon. */
  CouponDetail: route<
    CouponParams & {
      readonly coupon?: Coupon;
      readonly voucher?: ThirdPartyVoucher;
      /** The screen is opened inside a stack, not above it. */
      readonly isStack?: boolean;
      /** The coupon can be used for the order at the checkout. */
      readonly showButton?: boolean;
      readonly hiddenStatusbar?: boolean;
      /** The route that has opened the screen. */
      readonly from?: string;
      readonly vizaRirOptions?: VizaRirOptions;
    }
  >({ hasLightStatusBar: true }),
  /** Opens the customer's coupons, or with 1 the vouchers of other companies. */
  CouponBox: route<{ readonly initTabIndex?: number | string }>({ link: { initTabIndex: 'may' }, leadsStack: true }),
  /** Copies the code to the clipboard, unless `ignoreCopy` is set. */
  MerchantListByCoupon: route<{ readonly coupon: Coupon; readonly ignoreCopy?: boolean }>(),
  VizaRir: route<{ readonly eventId?: string }>({ link: { eventId: 'may' }, hasLightStatusBar: true }),
  VizaRirCoupon: route<{ readonly eventId: string; readonly isVip: boolean }>(),
};
