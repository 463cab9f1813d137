import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { sharesLine } from '@/model/order/order';
import { fake as alerts } from '@/platform/messages/alert';
import { coupon } from '../../service/coupon/coupon';
import { merchant } from '../../service/merchant/merchant';
import { order } from '../../service/order/order';
import { getBalance, wallets } from '../../service/payment/wallets';
import { createCustomer, describeOrder, merchantIds } from './customer';
import { createRandom } from './random';
import { endTrouble, startTrouble } from './trouble';

const ROUNDS = 150;
const MONEY = 1_000_000_000;
const seed = Number(process.env.SEED);

/**
 * Customers order again and again while things go wrong. What the app has shown must match the service's orders:
 * none is lost or doubled, each is what the screen has shown, and no ordered dish stays in a basket.
 */
test.each(['minh', 'lan'])(`a random day of %s: npm run day -- ${seed}`, async (userId) => {
  const random = createRandom(seed);
  const { isLucky, pick } = random;
  const customer = await createCustomer(userId, random);
  merchant.state.isOpenDayAndNight = true;
  wallets.state.balances.set(`${userId} ZALO`, MONEY);
  const earlier = order.state.orders.length;
  const getStanding = () =>
    order.state.orders.slice(earlier).filter((one) => one.userId === userId && !['PROCESSING', 'CANCELED', 'DELETED'].includes(one.status));
  const problems = new Set<string>();
  const known = new Set<string>();

  /** The alert about a used code is right only if the customer knows the order that has used it. */
  alerts.press = ({ message, buttons = [] }) => {
    if (message?.includes('used this code already')) {
      const told = customer.getTold();
      for (const { id } of getStanding()) {
        if (!told.has(id) && coupon.state.uses.some(({ orderId }) => orderId === id))
          problems.add(`a code was refused because of ${id}, still unknown`);
      }
    }
    return buttons.length - 1;
  };

  function checkRound(round: number) {
    const told = customer.getTold();
    for (const { id, dishes, merchantId } of getStanding().filter((one) => !known.has(one.id))) {
      known.add(id);
      if (!told.has(id)) problems.add(`round ${round}: the customer hasn’t heard of ${id}`);
      if (sharesLine(customer.getLines(merchantId), dishes)) problems.add(`round ${round}: what was ordered with ${id} lies in the basket`);
    }
  }

  for (let round = 1; round <= ROUNDS; round += 1) {
    const merchantId = pick(merchantIds);
    await customer.fillBasket(merchantId);
    await customer.openCheckout(merchantId);
    await customer.changeMind();
    if (isLucky(0.6)) startTrouble(random);
    await customer.press(merchantId);
    // Without an order the customer tries again, perhaps with other choices or a better connection.
    while (isLucky(0.8) && customer.getLines(merchantId).length > 0) {
      if (isLucky(0.5)) endTrouble();
      if (isLucky(0.2)) await customer.loadAnew();
      if (isLucky(0.2)) await customer.fillBasket(merchantId);
      await customer.openCheckout(merchantId);
      if (isLucky(0.4)) await customer.changeMind();
      await customer.press(merchantId);
    }
    endTrouble();
    await customer.goHome();
    checkRound(round);
  }

  const standing = getStanding();
  const owners = new Map<string, string>();
  for (const one of standing) {
    const { id, dishes } = one;
    const ordered = describeOrder(one);
    const shown = customer.presses.filter(({ lines }) => dishes.some(({ uniqueId }) => uniqueId in lines));
    if (!shown.some((press) => isDeepStrictEqual(press, ordered)))
      problems.add(`${id} is ${JSON.stringify(ordered)}, but the screen said ${JSON.stringify(shown)}`);
    for (const { uniqueId } of dishes) {
      const owner = owners.get(uniqueId);
      if (owner && owner !== id) problems.add(`${id} repeats ${owner}`);
      owners.set(uniqueId, id);
    }
  }
  const paid = MONEY - getBalance(userId, 'ZALO');
  const owed = standing.reduce((sum, { payment, grandTotalPrice }) => sum + (payment?.method === 'ZALO' ? grandTotalPrice : 0), 0);
  if (paid !== owed) problems.add(`the wallet has paid ${paid} for orders that cost ${owed}`);
  for (const { code, orderId } of coupon.state.uses) {
    if (!standing.some(({ id }) => id === orderId)) problems.add(`${code} was spent on ${orderId}, which doesn’t stand`);
  }

  console.log(`${userId}: ${customer.presses.length} presses, ${standing.length} orders, ${alerts.shown.length} alerts`);
  expect([...problems, ...customer.faults]).toEqual([]);
});
