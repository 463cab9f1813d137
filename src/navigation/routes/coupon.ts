import type { Coupon } from '@/model/coupon/coupon';
import type { VizaRirOptions } from '@/model/coupon/vizaRir';
import type { ThirdPartyVoucher } from '@/model/coupon/voucher';
import { route } from '@/navigation/route';

export const couponRoutes = {
  Coupon: route({ presentation: 'modal' }),
  /** A voucher is shown in place of the coupon. */
  CouponDetail: route<{
    readonly coupon?: Coupon;
    readonly voucher?: ThirdPartyVoucher;
    /** It lies on a stack, rather than over it. */
    readonly isStack?: boolean;
    /** The coupon can be used for the order that is being prepared. */
    readonly showButton?: boolean;
    readonly hiddenStatusbar?: boolean;
    /** The route of the asking screen. */
    readonly from?: string;
    readonly vizaRirOptions?: VizaRirOptions;
  }>({ hasLightStatusBar: true }),
  /** It begins with the customer's own coupons, or with those of other companies: 1. */
  CouponBox: route<{ readonly initTabIndex?: number | string }>({ link: { initTabIndex: 'may' }, leadsStack: true }),
  /** The code goes onto the clipboard, unless it isn't wanted there. */
  MerchantListByCoupon: route<{ readonly coupon: Coupon; readonly ignoreCopy?: boolean }>(),
  VizaRir: route<{ readonly eventId?: string }>({ link: { eventId: 'may' }, hasLightStatusBar: true }),
  VizaRirCoupon: route<{ readonly eventId: string; readonly isVip: boolean }>(),
};
