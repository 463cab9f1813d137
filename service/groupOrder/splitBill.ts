import { getOriginalTotalPrice, getTotalPrice } from '../../src/model/basket/basket';
import type { GroupCartMember, MemberBill } from '../../src/model/groupOrder/groupCart';

type OrderCosts = { readonly fee: number; readonly riderTip: number; readonly discount: number };

/** Splits an amount by weight into whole đồng, which add up to exactly the amount. */
function share(amount: number, weights: readonly number[]) {
  const sum = weights.reduce((total, weight) => total + weight, 0);
  let passed = 0;
  let given = 0;
  return weights.map((weight) => {
    passed += weight;
    const part = Math.round(sum > 0 ? (amount * passed) / sum : 0) - given;
    given += part;
    return part;
  });
}

/** Each member pays for their own dishes and an equal part of fees and tip. Discounts are split by the price of the dishes. */
export function splitBill(members: readonly GroupCartMember[], { fee, riderTip, discount }: OrderCosts): readonly MemberBill[] {
  const heads = members.map(() => 1);
  const fees = share(fee, heads);
  const tips = share(riderTip, heads);
  const discounts = share(
    discount,
    members.map(({ discountedPrice }) => discountedPrice),
  );
  return members.map((member, index) => {
    const [totalFee = 0, riderTipAmount = 0, coupon = 0] = [fees[index], tips[index], discounts[index]];
    const price = getTotalPrice(member.dishes);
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
