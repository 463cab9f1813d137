import { type BasketLine, getOriginalTotalPrice, getTotalPrice } from '../../src/model/basket/basket';
import { type DeliveryFeeTypes, ServiceSurchargeTypes, type SurchargeFeeTypes } from '../../src/model/checkout/fees';
import { DeliveryType } from '../../src/model/merchant/merchant';
import type { OrderDiscount } from '../../src/model/order/prices';
import { getConfigs } from '../app/app';
import type { PromoTier } from '../merchant/merchant';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';

/** The discount by a coupon's own rules. It is limited to the price it applies to. */
type CouponWorth = { readonly targetType: 'PRICE' | 'DELIVERY'; readonly amount: number };
/** The coins that the customer uses, and their value. */
type CoinsWorth = { readonly pointAmount: number; readonly amount: number };

/** What the price of a basket depends on, besides its dishes. */
export type Terms = {
  readonly merchant: ServiceMerchant;
  readonly lines: readonly BasketLine[];
  readonly deliveryType: DeliveryType;
  /** Metres. */
  readonly distance: number;
  readonly wantsDoorToDoor: boolean;
  /** There are few riders, so deliveries cost more. */
  readonly isBusyHour: boolean;
  /** The merchant's discounts on whole baskets, ordered by the amount they begin at. The last one reached applies. */
  readonly promoTiers: readonly PromoTier[];
  readonly coupon?: CouponWorth;
  readonly coins?: CoinsWorth;
  readonly riderTipAmount: number;
};

const BASE_KILOMETRES = 2;
const BASE_FEE = 15_000;
const FEE_PER_KILOMETRE = 4000;
const SMALL_ORDER_FEE = 10_000;
const BUSY_HOUR_FEE = 7000;
const SERVICE_FEE = { partner: 3000, others: 6000 };

/** Calculates all prices of baskets, for the checkout and for orders. */
export function priceBasket(terms: Terms) {
  const { lines, distance, coupon, coins, riderTipAmount } = terms;
  const dishTotalPrice = getTotalPrice(lines);
  const originalDishTotalPrice = getOriginalTotalPrice(lines);
  const fees = listFees(terms, dishTotalPrice);
  const originalDeliveryFee = sum(fees);
  const doorToDoor = getDoorToDoorFee(terms);

  // Each discount applies to what the ones before have left.
  const cartRule = findCartRule(terms.promoTiers, dishTotalPrice);
  const dishesLeft = dishTotalPrice - (cartRule?.amount ?? 0);
  const couponAmount = coupon ? Math.min(coupon.amount, coupon.targetType === 'DELIVERY' ? originalDeliveryFee : dishesLeft) : 0;
  const totalPrice = dishTotalPrice + originalDeliveryFee + doorToDoor;
  const coinAmount = Math.min(coins?.amount ?? 0, totalPrice - (cartRule?.amount ?? 0) - couponAmount);
  const discountedTotalPrice = totalPrice - (cartRule?.amount ?? 0) - couponAmount - coinAmount;

  return {
    dishTotalPrice,
    originalDishTotalPrice,
    deliveryDistance: distance,
    originalDeliveryFee,
    deliveryFee: originalDeliveryFee - (coupon?.targetType === 'DELIVERY' ? couponAmount : 0),
    deliveryFeeDetails: fees,
    surcharges: listSurcharges(terms, fees),
    showSurchargeIcon: fees.some(({ type }) => type === 'date_time'),
    serviceSurcharge: doorToDoor > 0 ? [{ type: ServiceSurchargeTypes.doorToDoor, amount: doorToDoor }] : [],
    discounts: {
      items: [
        ...listDishDiscounts(lines),
        ...(coupon && couponAmount > 0
          ? [{ type: 'COUPON', targetType: coupon.targetType, targetValues: [{ discountedAmount: couponAmount }] } as const]
          : []),
      ],
    },
    ...(cartRule && {
      cartRulesDiscount: {
        totalAmount: cartRule.amount,
        items: [{ code: cartRule.code, name: cartRule.name, targetValues: [{ discountedAmount: cartRule.amount }] }],
      },
    }),
    ...(coins && coinAmount > 0 && { loyaltyDiscounts: { pointAmount: coins.pointAmount, totalAmount: coinAmount } }),
    riderTipAmount,
    totalPrice,
    discountedTotalPrice,
    grandTotalPrice: discountedTotalPrice + riderTipAmount,
    originalGrandTotalPrice: originalDishTotalPrice + originalDeliveryFee + doorToDoor + riderTipAmount,
  };
}

const sum = (entries: readonly { readonly amount: number }[]) => entries.reduce((total, { amount }) => total + amount, 0);

/** The minimum price of an order without the fee for small orders. */
function getMinimum({ type }: ServiceMerchant) {
  const { delivery } = getConfigs();
  const own = delivery?.[type];
  return (typeof own === 'object' ? own.minimumOrderAmount : undefined) ?? delivery?.minimumOrderAmount ?? 0;
}

/** A self-pickup has no fees. */
function listFees({ merchant, deliveryType, distance, isBusyHour }: Terms, dishTotalPrice: number) {
  if (deliveryType === DeliveryType.SELF_PICKUP) return [];
  const furtherKilometres = Math.max(0, Math.ceil(distance / 1000 - BASE_KILOMETRES));
  const fees: readonly { readonly type: DeliveryFeeTypes; readonly amount: number }[] = [
    { type: 'delivery', amount: BASE_FEE + furtherKilometres * FEE_PER_KILOMETRE },
    { type: 'service_fee', amount: merchant.isPartner ? SERVICE_FEE.partner : SERVICE_FEE.others },
    { type: 'minimum_order', amount: dishTotalPrice < getMinimum(merchant) ? SMALL_ORDER_FEE : 0 },
    { type: 'date_time', amount: isBusyHour ? BUSY_HOUR_FEE : 0 },
  ];
  return fees.filter(({ amount }) => amount > 0);
}

function listSurcharges({ merchant }: Terms, fees: ReturnType<typeof listFees>) {
  const types: Partial<Record<DeliveryFeeTypes, SurchargeFeeTypes>> = {
    minimum_order: 'MINIMUM_ORDER',
    ...(!merchant.isPartner && { service_fee: 'NON_PARTNER_SERVICE_FEE' }),
  };
  return fees.flatMap(({ type, amount }) => {
    const surcharge = types[type];
    return surcharge ? [{ type: surcharge, amount }] : [];
  });
}

/** Only our own riders bring an order up to the door. */
function getDoorToDoorFee({ wantsDoorToDoor, deliveryType }: Terms) {
  const { active = false, amount = 0 } = getConfigs().service?.doorToDoor ?? {};
  const isOurs = deliveryType !== DeliveryType.SELF_PICKUP && deliveryType !== DeliveryType.OWNFLEET_3P;
  return wantsDoorToDoor && active && isOurs ? amount : 0;
}

/** The last discount that the basket has reached, which the merchant's page names as well. */
function findCartRule(tiers: readonly PromoTier[], dishTotalPrice: number) {
  const reached = tiers.findLast(({ metadata }) => dishTotalPrice >= metadata.minOrderAmount);
  if (!reached) return undefined;
  const { code, name, discount } = reached;
  const amount = discount.type === 'PERCENT' ? Math.round((dishTotalPrice * discount.value) / 100) : discount.value;
  return { code, name, amount: Math.min(dishTotalPrice, amount) };
}

const listDishDiscounts = (lines: readonly BasketLine[]): readonly OrderDiscount[] =>
  lines.flatMap((line) => {
    const discountedAmount = getOriginalTotalPrice([line]) - getTotalPrice([line]);
    return discountedAmount > 0
      ? [{ type: 'DISCOUNT', targetType: 'PRICE', targetValues: [{ targetUniqueId: line.uniqueId, discountedAmount }] }]
      : [];
  });
