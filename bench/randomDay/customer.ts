import type { Action } from '@reduxjs/toolkit';
import { expect } from 'vitest';
import { startApp } from '@/app/startApp';
import type { OrderDish } from '@/model/merchant/dish';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as appState } from '@/platform/device/appState';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { fake as toasts } from '@/platform/messages/toast';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import type { RootState } from '@/store';
import { getMyStatus } from '@/store/account/actions';
import { refreshDynamicConfigs } from '@/store/app/actions';
import { order } from '@/store/checkout/actions';
import { createBooking } from '@/store/express/actions';
import type { orderPayment } from '@/store/payment/actions';
import type { expressPayment } from '@/store/payment/expressPayment';
import { getOtherOutcomes, type WalletReport, walletKinds } from '../../service/payment/walletKinds';
import { chooseOutcome, leaveWallet, wallets } from '../../service/payment/wallets';
import { findMade, listMade, type Purchase } from './made';
import type { Random } from './random';
import { createTrail } from './trail';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** The service saves each basket, but of so many answers one gets lost. */
const SAVES_PER_LOSS = 3;

/** Something that the customer wants: food, or a parcel sent. */
export type Errand = {
  readonly path: string;
  readonly begin: () => Promise<void>;
  /** Goes to the checkout once more, perhaps with other choices. */
  readonly resume: () => Promise<void>;
  readonly press: () => Promise<void>;
  /** Whether the customer has seen that it was made. */
  readonly isDone: () => boolean;
  /** Cancels what was made last. */
  readonly cancel: () => Promise<void>;
};

type Payment = typeof orderPayment | typeof expressPayment;

/** These moves open a screen, which counts as news for the customer. */
const openings = ['NAVIGATE', 'PUSH', 'REPLACE'];

/** These cover the checkout while a wallet is open, and say nothing. */
const walletScreens = ['MomoPayment', 'ZaloPayment', 'VnpPayment'];

function loseAnswer(): never {
  throw new TypeError('Network request failed');
}

/** A simulated customer whose actions are random. */
export async function createCustomer(userId: string, random: Random) {
  const { isLucky, pick } = random;
  const app = await startApp({ as: userId });
  const trail = createTrail();
  trail.follow(app.actions, hearNews);
  trail.follow(app.moves);
  const earlier = new Set(listMade(userId).map(({ id }) => id));
  /** The orders and parcels of this day. */
  const listToday = () => listMade(userId).filter(({ id }) => !earlier.has(id));
  const presses: (Purchase & { readonly at: number })[] = [];
  const problems: string[] = [];
  /** What the app has told as ordered or booked, by id. */
  const told = new Set<string>();
  /** The customer has closed the app or the wallet, which needs no explanation. */
  let hasLeft = false;
  /** VNPAY doesn't say which payment its answer is about, so the customer waits for a late one before the next payment. */
  let vnpayQuietAt = 0;
  /** Called before the app closes. */
  const closings: (() => void)[] = [];

  /** The orders and bookings that the app has asked for. Such a request can arrive much later. */
  const asked: { readonly dishes: readonly OrderDish[] }[] = [];
  let saves = 0;
  const send = globalThis.fetch;
  globalThis.fetch = (address, options) => {
    if (options?.method === 'POST' && /\/(orders|bookings)$/.test(String(address))) asked.push({ dishes: [], ...JSON.parse(String(options.body)) });
    const isSave = options?.method === 'POST' && /\/baskets$/.test(String(address));
    if (isSave) saves += 1;
    const answer = isSave && saves % SAVES_PER_LOSS === 0 ? send(address, options).then(loseAnswer) : send(address, options);
    void trail.followRequest(String(address), options?.method, answer);
    return answer;
  };

  async function open() {
    app.arriveAt('Home');
    await app.launch();
    app.dispatch(refreshDynamicConfigs());
    app.dispatch(getMyStatus());
    await app.settle();
  }

  async function loadAnew() {
    hasLeft = true;
    trail.write('The app closes and starts again');
    appState.change('background');
    await app.settle();
    for (const prepare of closings) prepare();
    appState.change('active');
    await app.restart();
    await open();
  }

  /** What the app tells as placed must stand, unless it was cancelled only just now. */
  function hearNews(action: Action) {
    if (!order.success.match(action) && !createBooking.success.match(action)) return;
    const { id } = action.payload;
    const made = findMade(id);
    const isOld = Date.now() - Date.parse(made?.canceledAt ?? '') > 10 * SECOND;
    if (!told.has(id) && made?.status === 'CANCELED' && isOld) problems.push(`${id} was told as placed, though it had been cancelled`);
    told.add(id);
  }

  /** The time between two wishes. Often there is none, so that nothing is answered in between. */
  const pause = async () => void (isLucky(0.5) && (await app.skip(pick([100, SECOND]))));

  async function choose(wishes: readonly (() => unknown)[]) {
    do {
      await pick(wishes)();
      await pause();
    } while (isLucky(0.5));
    await app.skip(SECOND);
  }

  const countWords = () =>
    alerts.shown.length +
    dialogs.shown.length +
    toasts.shown.length +
    app.moves.filter(({ type, payload }) => openings.includes(type) && !walletScreens.includes(String((payload as { name?: string }).name))).length;

  /** Presses a button that orders, waits for the result, and pays. Returns the orders or bookings that the app has asked for. */
  async function press(action: Action, selectIsBusy: (state: RootState) => boolean, payment: Payment) {
    await app.skip(Math.max(0, vnpayQuietAt - Date.now()));
    trail.write('The customer presses');
    const [known, said, end] = [asked.length, countWords(), Date.now() + 5 * MINUTE];
    hasLeft = false;
    app.dispatch(action);
    while (selectIsBusy(app.getState())) {
      expect(Date.now(), 'the checkout ends being busy').toBeLessThan(end);
      await app.skip(SECOND);
      await pay(payment);
      if (isLucky(0.01)) await loadAnew();
    }
    await app.skip(2 * SECOND);
    if (!hasLeft && countWords() === said) problems.push('a press has ended without a word');
    return asked.slice(known);
  }

  /** Chooses a random result in the wallet, if the app has opened one. */
  async function pay({ closePaymentView, leavePaymentView }: Payment) {
    const token = walletApps.pages.splice(0).at(-1)?.split('/').at(-1) ?? '';
    const wallet = wallets.state.openWallets.get(token);
    if (!wallet) return;
    if (isLucky(0.1)) return loadAnew();
    const { method, task, callbacks } = wallet;
    const kind = walletKinds[method];
    const outcome = pick(['paid', 'paid', 'paid', 'cancelled', ...getOtherOutcomes(kind)] as const);
    chooseOutcome(token, outcome);
    trail.write(method, outcome);
    if (outcome === 'late') {
      const delay = wallets.state.secondsLate * SECOND;
      setTimeout(() => hear(kind.createReport({ ...task, token, callbacks }, kind.codes?.paid)), delay);
      if (method === 'VNP') vnpayQuietAt = Date.now() + delay;
    }
    if (isLucky(0.1)) return loadAnew();
    const reports = leaveWallet(token);
    for (const report of reports) hear(report);
    await app.skip(SECOND);
    if (outcome === 'cancelled') hasLeft = true;
    if (reports.length > 0) return;
    hasLeft = true;
    app.dispatch(pick([closePaymentView, leavePaymentView])());
  }

  function hear({ kind, data }: WalletReport) {
    if (kind === 'link') DeepLinkService.openURL(String(data));
    else vendorEvents.tell(kind, data);
  }

  /** Does something else for a while. */
  async function goHome() {
    app.arriveAt('Home');
    app.dispatch(getMyStatus());
    await app.skip(6 * MINUTE);
    app.dispatch(getMyStatus());
    await app.settle();
  }

  await open();
  return { userId, random, app, trail, listToday, presses, problems, told, closings, pause, choose, press, loadAnew, goHome };
}

export type Customer = Awaited<ReturnType<typeof createCustomer>>;
