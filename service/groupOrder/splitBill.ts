import { getOriginalTotalPrice, getTotalPrice } from '../../src/model/basket/basket';
import type { GroupCartMember, MemberBill } from '../../src/model/groupOrder/groupCart';

type OrderCosts = { readonly fee: number; readonly riderTip: number; readonly discount: number };

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Splits an amount by weight into whole đồng, which add up to exactly the amount. No part of a smaller amount exceeds its weight. */
function share(amount: number, weights: readonly number[]) {
  const whole = sum(weights);
  let passed = 0;
  let given = 0;
  return weights.map((weight) => {
    passed += weight;
    const part = Math.round(whole > 0 ? (amount * passed) / whole : 0) - given;
    given += part;
    return part;
  });
}

/**
 * Each member pays for their own dishes and an equal part of fees and tip. Discounts are split by the price of the dishes;
 * what the dishes don't use up, as coins can, lowers the fees.
 */
export function splitBill(members: readonly GroupCartMember[], { fee, riderTip, discount }: OrderCosts): readonly MemberBill[] {
  const heads = members.map(() => 1);
  const fees = share(fee, heads);
  const tips = share(riderTip, heads);
  const prices = members.map(({ dishes }) => getTotalPrice(dishes));
  const offDishes = Math.min(discount, sum(prices));
  const dishDiscounts = share(offDishes, prices);
  const feeDiscounts = share(discount - offDishes, fees);
  return members.map((member, index) => {
    const [price = 0, totalFee = 0, riderTipAmount = 0] = [prices[index], fees[index], tips[index]];
    const coupon = (dishDiscounts[index] ?? 0) + (feeDiscounts[index] ?? 0);
    const originalPrice = getOriginalTotalPrice(member.dishes);
    return {
      ...member,
      originalPrice,
      totalFee,
      riderTipAmount,
      discountedAmount: originalPrice - price + coupon,
      discountedPrice: price + totalFee + riderTipAmount - coupon,
    };
  });
}
