import type { DeliveryFeeTypes, ServiceSurchargeTypes } from '@/model/checkout/fees';

/** What a discount takes off, line by line. */
type DiscountTarget = { readonly targetUniqueId?: string; readonly discountedAmount?: number };

export type OrderDiscount = {
  /** "COUPON" for coupons. */
  readonly type: string;
  readonly targetType?: 'PRICE' | 'DELIVERY';
  readonly targetValues?: readonly DiscountTarget[];
};

/** A discount on the whole basket from an amount on. */
export type CartRuleDiscount = { readonly code: string; readonly name: string; readonly targetValues?: readonly DiscountTarget[] };

/** How the price of an order is made up, for one that is placed and one that is being checked out alike. Amounts in đồng. */
export type OrderPrices = {
  /** The dishes with their own discounts. */
  readonly dishTotalPrice?: number;
  readonly deliveryFee?: number;
  readonly originalDeliveryFee?: number;
  /** Metres. */
  readonly deliveryDistance?: number;
  /** What the delivery fee consists of. */
  readonly deliveryFeeDetails?: readonly { readonly type: DeliveryFeeTypes; readonly amount: number }[];
  readonly serviceSurcharge?: readonly {
    readonly type: (typeof ServiceSurchargeTypes)[keyof typeof ServiceSurchargeTypes];
    readonly amount: number;
  }[];
  readonly discounts?: { readonly items?: readonly OrderDiscount[] };
  readonly cartRulesDiscount?: { readonly totalAmount?: number; readonly items?: readonly CartRuleDiscount[] };
  /** Coins spent, and what they take off. */
  readonly loyaltyDiscounts?: { readonly pointAmount?: number; readonly totalAmount?: number };
  readonly riderTipAmount?: number;
  readonly totalPrice?: number;
  readonly discountedTotalPrice?: number;
  /** What is paid, and what it would have been without discounts. */
  readonly grandTotalPrice: number;
  readonly originalGrandTotalPrice?: number;
};

const sumTargets = (discounts: readonly { readonly targetValues?: readonly DiscountTarget[] }[]) =>
  discounts.flatMap(({ targetValues = [] }) => targetValues).reduce((sum, { discountedAmount = 0 }) => sum + discountedAmount, 0);

/** What coupons take off. */
export const getCouponDiscount = ({ discounts }: OrderPrices) => sumTargets(discounts?.items?.filter(({ type }) => type === 'COUPON') ?? []);

/** The discounts on the whole basket, each with what it takes off. */
export const getCartRuleDiscounts = ({ cartRulesDiscount }: OrderPrices) =>
  (cartRulesDiscount?.totalAmount ?? 0) > 0 ? (cartRulesDiscount?.items ?? []).map((rule) => ({ ...rule, amount: sumTargets([rule]) })) : [];

/** Nothing when the food isn't carried to the door. */
export const getDoorToDoorFee = ({ serviceSurcharge = [] }: OrderPrices) => serviceSurcharge.find(({ type }) => type === 'door_to_door')?.amount ?? 0;
