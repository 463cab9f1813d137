import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { fake as alerts } from '@/platform/messages/alert';
import { selectUserId } from '@/store/account/auth';
import { coupon } from '../../service/coupon/coupon';
import { merchant } from '../../service/merchant/merchant';
import { createCustomer, type Errand } from './customer';
import { createDiner } from './diner';
import { isOver, isStanding } from './made';
import { fillPurse } from './purse';
import { createRandom } from './random';
import { createSender } from './sender';
import { endTrouble, startTrouble } from './trouble';

const { SEED: seed, CUSTOMERS = '', ROUNDS } = process.env;
const rounds = Number(ROUNDS);

/** A customer who orders nothing for longer is stuck. */
const MOST_IDLE_ROUNDS = 10;

/**
 * Customers order food and send parcels while things go wrong. What the app has shown must match what the service has made:
 * nothing is lost or doubled, each order and parcel is what the screen has shown, what was told as placed stands, each press ends with a word,
 * and each dish that was put into a basket lies there or is ordered.
 */
test.each(CUSTOMERS.split(','))(`a random day: npm run day -- ${seed} --customers %s`, { timeout: rounds * 20_000 }, async (userId) => {
  const random = createRandom(Number(seed));
  const { isLucky } = random;
  const customer = await createCustomer(userId, random);
  const { trail, listToday, presses, problems, told } = customer;
  const purse = fillPurse(userId);
  const diner = await createDiner(customer);
  const sender = createSender(customer);
  merchant.state.isOpenDayAndNight = true;

  alerts.press = ({ title = '', message = '', buttons = [] }) => {
    trail.write('The app says:', title, message);
    const standing = listToday().filter(isStanding);
    // This is right only if the customer knows the order that has used the code.
    if (message.includes('used this code already')) {
      for (const { id, dishes } of standing) {
        if (dishes.length > 0 && !told.has(id) && coupon.state.uses.some(({ orderId }) => orderId === id))
          problems.push(`a code was refused because of ${id}, still unknown`);
      }
    }
    // The customer wants another parcel only if the first one isn't this one.
    const isThis = standing.some(({ purchase }) => sender.getNote() in purchase.lines);
    return message.startsWith('Your first booking') && isThis ? 0 : buttons.length - 1;
  };

  async function run(errand: Errand) {
    if (isLucky(0.3)) startTrouble(customer, errand.path);
    await errand.begin();
    if (isLucky(0.6)) startTrouble(customer, errand.path);
    await errand.press();
    // Without a result the customer tries again, perhaps with other choices, and the next trouble can come.
    while (isLucky(0.8) && !errand.isDone()) {
      if (isLucky(0.5)) endTrouble();
      if (isLucky(0.3)) startTrouble(customer, errand.path);
      if (isLucky(0.1)) await errand.cancel();
      if (isLucky(0.2)) await customer.loadAnew();
      await errand.resume();
      await errand.press();
    }
    endTrouble();
    if (isLucky(0.2)) await errand.cancel();
  }

  const checked = new Set<string>();
  const owners = new Map<string, string>();

  async function check() {
    await diner.check();
    const today = listToday();
    for (const { id, status, purchase } of today) {
      if (told.has(id) && (status === 'PROCESSING' || status === 'DELETED')) problems.push(`${id} was told as placed, but it is ${status}`);
      if (checked.has(id) || !isStanding({ status })) continue;
      checked.add(id);
      const lines = Object.keys(purchase.lines);
      const shown = presses.filter((press) => lines.some((line) => line in press.lines)).map(({ at, ...press }) => press);
      if (!shown.some((press) => isDeepStrictEqual(press, purchase)))
        problems.push(`${id} is ${JSON.stringify(purchase)}, but the screen said ${JSON.stringify(shown)}`);
      for (const line of lines) {
        const owner = today.find((made) => made.id === owners.get(line));
        if (owner && !isOver(owner)) problems.push(`${id} repeats ${owner.id}`);
        owners.set(line, id);
      }
    }
    problems.push(...purse.check(today));
    for (const { code, orderId } of coupon.state.uses)
      if (today.some((made) => made.id === orderId && isOver(made))) problems.push(`${code} was spent on ${orderId}, which doesn’t stand`);
    // The customer gets new coupons, so that each errand can use one.
    coupon.state.uses = [];
  }

  let lastOrder = 0;
  for (let round = 1; round <= rounds; round += 1) {
    const count = checked.size;
    trail.restart();
    await run(diner);
    diner.leave();
    while (isLucky(0.4)) await run(sender);
    await customer.goHome();
    await check();
    if (checked.size > count) lastOrder = round;
    if (!selectUserId(customer.app.getState())) problems.push('the customer has been signed out');
    if (round - lastOrder > MOST_IDLE_ROUNDS) problems.push(`nothing has been ordered since round ${lastOrder}`);
    if (problems.length > 0) console.log(trail.read());
    expect(problems, `in round ${round}`).toEqual([]);
  }

  console.log(`${userId}: ${presses.length} presses, ${checked.size} orders and parcels, ${alerts.shown.length} alerts`);
});
