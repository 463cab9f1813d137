import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { sharesLine } from '@/model/order/order';
import { fake as alerts } from '@/platform/messages/alert';
import { coupon } from '../../service/coupon/coupon';
import { express } from '../../service/express/express';
import { merchant } from '../../service/merchant/merchant';
import { order } from '../../service/order/order';
import { getBalance, wallets } from '../../service/payment/wallets';
import { createCustomer, type Errand, type Purchase } from './customer';
import { countLines, createDiner } from './diner';
import { createRandom } from './random';
import { createSender } from './sender';
import { endTrouble, startTrouble } from './trouble';

const ROUNDS = 150;
const MONEY = 1_000_000_000;
const seed = Number(process.env.SEED);

const getOrders = () => order.state.orders.map((one) => ({ ...one, lines: countLines(one.dishes), address: one.toAddress }));
const getParcels = () =>
  express.state.bookings.map((one) => ({
    ...one,
    dishes: [],
    merchantId: '',
    lines: { [`${one.recipient?.notes}`]: 1 },
    address: one.recipient?.address,
  }));

/**
 * Customers order food and send parcels while things go wrong. What the app has shown must match what the service has made:
 * nothing is lost or doubled, each order and parcel is what the screen has shown, and no ordered dish stays in a basket.
 */
test.each(['minh', 'lan'])(`a random day of %s: npm run day -- ${seed}`, async (userId) => {
  const random = createRandom(seed);
  const { isLucky } = random;
  const customer = await createCustomer(userId, random);
  const { presses, problems } = customer;
  const diner = await createDiner(customer);
  const sender = createSender(customer);
  merchant.state.isOpenDayAndNight = true;
  wallets.state.balances.set(`${userId} ZALO`, MONEY);
  const earlier = new Set([...getOrders(), ...getParcels()].map(({ id }) => id));
  const getStanding = () =>
    [...getOrders(), ...getParcels()].filter(
      (one) => one.userId === userId && !earlier.has(one.id) && !['PROCESSING', 'CANCELED', 'FAILED', 'DELETED'].includes(one.status),
    );
  const getWrongUses = () => coupon.state.uses.filter(({ orderId }) => !getStanding().some(({ id }) => id === orderId));
  const known = new Set<string>();

  alerts.press = ({ message = '', buttons = [] }) => {
    const told = diner.getTold();
    const standing = getStanding();
    // This is right only if the customer knows the order that has used the code.
    if (message.includes('used this code already')) {
      for (const { id, dishes } of standing) {
        if (dishes.length > 0 && !told.has(id) && coupon.state.uses.some(({ orderId }) => orderId === id))
          problems.add(`a code was refused because of ${id}, still unknown`);
      }
    }
    // The customer wants another parcel only if the first one isn't this one.
    const isThis = standing.some(({ lines }) => sender.getNote() in lines);
    return message.startsWith('Your first booking') && isThis ? 0 : buttons.length - 1;
  };

  async function run(errand: Errand) {
    await errand.begin();
    if (isLucky(0.6)) startTrouble(random, errand.path);
    await errand.press();
    // Without a result the customer tries again, perhaps with other choices or a better connection.
    while (isLucky(0.8) && !errand.isDone()) {
      if (isLucky(0.5)) endTrouble();
      if (isLucky(0.2)) await customer.loadAnew();
      await errand.resume();
      await errand.press();
    }
    endTrouble();
  }

  function checkRound(round: number) {
    const told = diner.getTold();
    for (const { id, dishes, merchantId } of getStanding().filter((one) => one.dishes.length > 0 && !known.has(one.id))) {
      known.add(id);
      if (!told.has(id)) problems.add(`round ${round}: the customer hasn’t heard of ${id}`);
      if (sharesLine(diner.getLines(merchantId), dishes)) problems.add(`round ${round}: what was ordered with ${id} lies in the basket`);
    }
    // The customer gets new coupons, so that each errand can use one.
    coupon.state.uses = getWrongUses();
  }

  for (let round = 1; round <= ROUNDS; round += 1) {
    await run(diner);
    diner.leave();
    while (isLucky(0.4)) await run(sender);
    await customer.goHome();
    checkRound(round);
  }

  // Late money comes.
  await customer.goHome();
  await customer.goHome();
  const standing = getStanding();
  const owners = new Map<string, string>();
  for (const { id, lines, grandTotalPrice: total = 0, address, payment } of standing) {
    const made: Purchase = { lines, total, address, payment: payment?.method };
    const shown = presses.filter((press) => Object.keys(lines).some((line) => line in press.lines));
    if (!shown.some((press) => isDeepStrictEqual(press, made)))
      problems.add(`${id} is ${JSON.stringify(made)}, but the screen said ${JSON.stringify(shown)}`);
    for (const line of Object.keys(lines)) {
      const owner = owners.get(line);
      if (owner) problems.add(`${id} repeats ${owner}`);
      owners.set(line, id);
    }
  }
  const paid = MONEY - getBalance(userId, 'ZALO');
  const owed = standing.reduce((sum, { payment, grandTotalPrice = 0 }) => sum + (payment?.method === 'ZALO' ? grandTotalPrice : 0), 0);
  if (paid !== owed) problems.add(`the wallet has paid ${paid} for what costs ${owed}`);
  for (const { code, orderId } of getWrongUses()) problems.add(`${code} was spent on ${orderId}, which doesn’t stand`);

  console.log(`${userId}: ${presses.length} presses, ${standing.length} orders and parcels, ${alerts.shown.length} alerts`);
  expect([...problems]).toEqual([]);
  expect(standing.length, 'most rounds end with an order').toBeGreaterThan(ROUNDS / 2);
});
