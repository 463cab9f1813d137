import type { DeliveryFeeTypes, ServiceSurchargeTypes } from '@/model/checkout/fees';

/** The discount on one line. */
type DiscountTarget = { readonly targetUniqueId?: string; readonly discountedAmount?: number };

export type OrderDiscount = {
  /** "COUPON" for coupons. */
  readonly type: string;
  readonly targetType?: 'PRICE' | 'DELIVERY';
  readonly targetValues?: readonly DiscountTarget[];
};

/** A discount on the whole basket, from a minimum price on. */
export type CartRuleDiscount = { readonly code: string; readonly name: string; readonly targetValues?: readonly DiscountTarget[] };

/** The parts of an order's price, before and after it is placed. Amounts in đồng. */
export type OrderPrices = {
  /** The dishes with their own discounts. */
  readonly dishTotalPrice?: number;
  readonly deliveryFee?: number;
  readonly originalDeliveryFee?: number;
  /** Metres. */
  readonly deliveryDistance?: number;
  readonly deliveryFeeDetails?: readonly { readonly type: DeliveryFeeTypes; readonly amount: number }[];
  readonly serviceSurcharge?: readonly {
    readonly type: (typeof ServiceSurchargeTypes)[keyof typeof ServiceSurchargeTypes];
    readonly amount: number;
  }[];
  readonly discounts?: { readonly items?: readonly OrderDiscount[] };
  readonly cartRulesDiscount?: { readonly totalAmount?: number; readonly items?: readonly CartRuleDiscount[] };
  /** The spent coins, and the discount for them. */
  readonly loyaltyDiscounts?: { readonly pointAmount?: number; readonly totalAmount?: number };
  readonly riderTipAmount?: number;
  readonly totalPrice?: number;
  readonly discountedTotalPrice?: number;
  /** The final price, and the price without discounts. */
  readonly grandTotalPrice: number;
  readonly originalGrandTotalPrice?: number;
};

const sumTargets = (discounts: readonly { readonly targetValues?: readonly DiscountTarget[] }[]) =>
  discounts.flatMap(({ targetValues = [] }) => targetValues).reduce((sum, { discountedAmount = 0 }) => sum + discountedAmount, 0);

export const getCouponDiscount = ({ discounts }: OrderPrices) => sumTargets(discounts?.items?.filter(({ type }) => type === 'COUPON') ?? []);

/** The discounts on the whole basket, with their amounts. */
export const getCartRuleDiscounts = ({ cartRulesDiscount }: OrderPrices) =>
  (cartRulesDiscount?.totalAmount ?? 0) > 0 ? (cartRulesDiscount?.items ?? []).map((rule) => ({ ...rule, amount: sumTargets([rule]) })) : [];

/** 0 when the food isn't brought up to the door. */
export const getDoorToDoorFee = ({ serviceSurcharge = [] }: OrderPrices) => serviceSurcharge.find(({ type }) => type === 'door_to_door')?.amount ?? 0;
