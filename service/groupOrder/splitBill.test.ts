import { expect, test } from 'vitest';
import type { GroupCartMember } from '../../src/model/groupOrder/groupCart';
import { splitBill } from './splitBill';

const member = (userId: string, price: number, originalPrice = price): GroupCartMember => ({
  userId,
  name: userId,
  isHost: false,
  status: 'CONFIRMED',
  dishes: [{ id: 'pho', uniqueId: userId, quantity: 1, price, originalPrice }],
  discountedPrice: price,
});

test.each([
  { fee: 20_000, riderTip: 10_000, discount: 25_000 },
  // Coins can be worth more than the dishes.
  { fee: 20_000, riderTip: 0, discount: 136_999 },
])('the parts of a bill are exactly the bill, each adds up, and nobody is given money: %o', (costs) => {
  const bills = splitBill([member('lan', 65_000), member('minh', 40_000, 50_000), member('thao', 12_000)], costs);
  const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
  expect(sum(bills.map(({ discountedPrice }) => discountedPrice))).toBe(65_000 + 40_000 + 12_000 + costs.fee + costs.riderTip - costs.discount);
  for (const { originalPrice, totalFee, riderTipAmount, discountedAmount, discountedPrice } of bills) {
    expect(originalPrice + totalFee + riderTipAmount - discountedAmount).toBe(discountedPrice);
    expect(discountedPrice).toBeGreaterThanOrEqual(0);
  }
});
