import type { DeliveryFeeTypes, ServiceSurchargeTypes, SurchargeFeeTypes } from '@/model/checkout/fees';
import type { CouponTargetType } from '@/model/coupon/coupon';
import type { DiscountType } from '@/model/merchant/merchant';

type Fee<Type> = { readonly type: Type; readonly amount: number };

/** Something taken off: of the whole basket or of its delivery when no line is named. */
export type AppliedDiscount = {
  readonly type: DiscountType;
  readonly targetType: CouponTargetType;
  readonly targetValues: readonly { readonly targetUniqueId?: string; readonly discountedAmount: number }[];
};

export type AppliedCartRules = {
  readonly totalAmount: number;
  readonly items: readonly {
    readonly code: string;
    readonly name: string;
    readonly targetValues: readonly { readonly discountedAmount: number }[];
  }[];
};

/** What a basket costs, line by line: the same for the basket at checkout and for the order made of it. Whole đồng, metres. */
export type BasketPrices = {
  /** The dishes with their options, after the dishes' own discounts. */
  readonly dishTotalPrice: number;
  readonly originalDishTotalPrice: number;
  readonly deliveryDistance: number;
  /** Delivery with the fees for a small order and of the service, and what a coupon has left of them. */
  readonly originalDeliveryFee: number;
  readonly deliveryFee: number;
  readonly deliveryFeeDetails: readonly Fee<DeliveryFeeTypes>[];
  readonly surcharges: readonly Fee<SurchargeFeeTypes>[];
  readonly serviceSurcharge: readonly Fee<(typeof ServiceSurchargeTypes)['doorToDoor']>[];
  readonly discounts: { readonly items: readonly AppliedDiscount[] };
  readonly cartRulesDiscount?: AppliedCartRules;
  /** Coins spent, and what they are worth. */
  readonly loyaltyDiscounts?: { readonly pointAmount: number; readonly totalAmount: number };
  readonly riderTipAmount: number;
  /** All that cart rules, coupon and coins take off. */
  readonly discountedTotalAmount: number;
  /** Dishes and fees without the tip, before and after that. */
  readonly totalPrice: number;
  readonly discountedTotalPrice: number;
  /** What the customer pays, and what it would be without any discount. */
  readonly grandTotalPrice: number;
  readonly originalGrandTotalPrice: number;
};
