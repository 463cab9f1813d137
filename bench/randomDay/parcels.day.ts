import { expect, test } from 'vitest';
import { fake as alerts } from '@/platform/messages/alert';
import { coupon } from '../../service/coupon/coupon';
import { costlyAnswers, network } from '../../service/desk';
import { express } from '../../service/express/express';
import { getBalance, wallets } from '../../service/payment/wallets';
import { createRandom, type Random } from './random';
import { createSender, ends } from './sender';
import { endTrouble } from './trouble';

const ROUNDS = 120;
const MONEY = 1_000_000_000;
const seed = Number(process.env.SEED);

function startTrouble({ pick }: Random) {
  const troubles = [
    { delay: pick([5000, 40_000, 80_000, 200_000]), failingPath: '/bookings' },
    { failure: pick(['500', 'empty body']), failingPath: '/bookings' },
    { isOffline: true },
    { costlyAnswer: pick(costlyAnswers) },
  ];
  Object.assign(network.state, pick(troubles));
}

/** Customers send parcels while things go wrong. No parcel gets two riders, and each costs what the screen has shown. */
test.each(['minh', 'lan'])(`a random day of parcels from %s: npm run day -- ${seed}`, async (userId) => {
  const random = createRandom(seed);
  const { isLucky } = random;
  const sender = await createSender(userId, random);
  wallets.state.balances.set(`${userId} ZALO`, MONEY);
  const earlier = express.state.bookings.length;
  const getStanding = () =>
    express.state.bookings.slice(earlier).filter(({ status }) => !['PROCESSING', 'CANCELED', 'FAILED', 'DELETED'].includes(status));
  const problems = new Set<string>();

  let note = '';
  /** The customer wants another parcel only if the first one isn't this one. */
  alerts.press = ({ message, buttons = [] }) => {
    const isThis = getStanding().some(({ recipient }) => recipient?.notes === note);
    return message?.startsWith('Your first booking') && isThis ? 0 : buttons.length - 1;
  };

  for (let round = 1; round <= ROUNDS; round += 1) {
    note = `parcel ${round}`;
    const parcel = { ...random.pick(ends), note };
    await sender.fill(parcel);
    if (isLucky(0.6)) startTrouble(random);
    await sender.press(note);
    while (!sender.isTold(note) && isLucky(0.8)) {
      if (isLucky(0.5)) endTrouble();
      if (isLucky(0.1)) await sender.restart();
      if (isLucky(0.3)) {
        if ((await sender.readList()).includes(note)) break;
        await sender.fill(parcel);
      } else if (isLucky(0.4)) await sender.changeMind();
      await sender.press(note);
    }
    endTrouble();
    if (isLucky(0.7)) await sender.rest();
  }

  // Late money comes.
  await sender.rest();
  const standing = getStanding();
  const notes = standing.map(({ recipient }) => recipient?.notes ?? '');
  for (const { id, grandTotalPrice = 0, recipient } of standing) {
    const { notes: own = '' } = recipient ?? {};
    if (notes.indexOf(own) !== notes.lastIndexOf(own)) problems.add(`${own} has more than one rider`);
    if (!sender.shown.get(own)?.includes(grandTotalPrice))
      problems.add(`${id} costs ${grandTotalPrice}, but the screen said ${sender.shown.get(own)}`);
  }
  const paid = MONEY - getBalance(userId, 'ZALO');
  const owed = standing.reduce((sum, { payment, grandTotalPrice = 0 }) => sum + (payment?.method === 'ZALO' ? grandTotalPrice : 0), 0);
  if (paid !== owed) problems.add(`the wallet has paid ${paid} for parcels that cost ${owed}`);
  for (const { code, orderId } of coupon.state.uses) {
    if (!standing.some(({ id }) => id === orderId)) problems.add(`${code} was spent on ${orderId}, which doesn’t stand`);
  }

  console.log(`${userId}: ${[...sender.shown.values()].flat().length} presses, ${standing.length} parcels, ${alerts.shown.length} alerts`);
  expect([...problems]).toEqual([]);
});
