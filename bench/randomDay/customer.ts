import { expect } from 'vitest';
import { startApp } from '@/app/startApp';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as appState } from '@/platform/device/appState';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import type { RootState } from '@/store';
import { getMyStatus } from '@/store/account/actions';
import { refreshDynamicConfigs } from '@/store/app/actions';
import type { orderPayment } from '@/store/payment/actions';
import type { expressPayment } from '@/store/payment/expressPayment';
import type { Outcome } from '../../service/payment/walletKinds';
import { decide, leave, wallets } from '../../service/payment/wallets';
import type { Random } from './random';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const outcomes: readonly Outcome[] = ['paid', 'paid', 'paid', 'twice', 'late', 'open', 'refused', 'cancelled', 'poor', 'silent'];

/** What the screen has shown when the customer pressed "Order" or "Book", or what was made. */
export type Purchase = {
  /** The id of each line, and how many of its dish; for a parcel its note. */
  readonly lines: Readonly<Record<string, number>>;
  readonly total: number;
  readonly address?: string;
  readonly payment?: string;
};

/** Something that the customer wants: food, or a parcel sent. */
export type Errand = {
  readonly path: string;
  readonly begin: () => Promise<void>;
  /** Goes to the checkout once more, perhaps with other choices. */
  readonly resume: () => Promise<void>;
  readonly press: () => Promise<void>;
  /** Whether the customer has seen that it was made. */
  readonly isDone: () => boolean;
};

/** A simulated customer whose actions are random. */
export async function createCustomer(userId: string, random: Random) {
  const { isLucky, pick } = random;
  const app = await startApp({ as: userId });
  await open();
  const presses: Purchase[] = [];
  const problems = new Set<string>();

  async function open() {
    app.arriveAt('Home');
    await app.launch();
    app.dispatch(refreshDynamicConfigs());
    app.dispatch(getMyStatus());
    await app.settle();
  }

  async function loadAnew() {
    appState.change('background');
    await app.settle();
    appState.change('active');
    await app.restart();
    await open();
  }

  async function choose(wishes: readonly (() => void)[]) {
    do pick(wishes)();
    while (isLucky(0.5));
    await app.skip(SECOND);
  }

  /** Waits for the result of a press, and pays for it. */
  async function finish(selectIsBusy: (state: RootState) => boolean, payment: typeof orderPayment | typeof expressPayment) {
    const end = Date.now() + 5 * MINUTE;
    while (selectIsBusy(app.getState())) {
      expect(Date.now(), 'the checkout ends being busy').toBeLessThan(end);
      await app.skip(SECOND);
      await pay(payment);
      if (isLucky(0.01)) await loadAnew();
    }
    await app.skip(2 * SECOND);
  }

  /** Chooses a random result in the wallet, if the app has opened one. */
  async function pay({ closePaymentView, leavePaymentView }: typeof orderPayment | typeof expressPayment) {
    const token = walletApps.pages.splice(0).at(-1)?.split('/').at(-1);
    if (!token) return;
    if (isLucky(0.1)) return loadAnew();
    const outcome = pick(outcomes);
    decide(token, outcome);
    if (outcome === 'late')
      setTimeout(() => vendorEvents.tell('EventPayZalo', { returnCode: '1', zpTranstoken: token }), wallets.state.secondsLate * SECOND);
    if (isLucky(0.1)) return loadAnew();
    const words = leave(token);
    for (const { kind, data } of words) {
      if (kind === 'link') DeepLinkService.openURL(String(data));
      else vendorEvents.tell(kind, data);
    }
    await app.skip(SECOND);
    if (words.length === 0) app.dispatch(pick([closePaymentView, leavePaymentView])());
  }

  /** Does something else for a while. */
  async function goHome() {
    app.arriveAt('Home');
    app.dispatch(getMyStatus());
    await app.skip(6 * MINUTE);
    app.dispatch(getMyStatus());
    await app.settle();
  }

  return { userId, random, app, presses, problems, choose, finish, loadAnew, goHome };
}

export type Customer = Awaited<ReturnType<typeof createCustomer>>;
