import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { account } from '../account/account';
import { getWalletHost } from '../addresses';
import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { wait } from '../clock';
import { inLanguage, speakTo } from '../language';
import { sendMessage } from '../outside/outbox';
import { drawWallet } from '../pages/wallet';
import { refuse } from '../refuse';
import { seedBalances } from '../seed/payments';
import { type Outcome, type WalletMethod, type Word, walletKinds } from './walletKinds';

/** What the customer has entered on the page. Of a new card it contains only the last digits. */
export type Paper = { readonly lastDigits?: string; readonly callbacks: Readonly<Record<string, string>> };

/** A request to a wallet: a payment, or linking it. */
export type Bill = {
  /** The wallet returns this id to the app. */
  readonly id: string;
  readonly userId: string;
  readonly title: string;
  /** In đồng; 0 for a link. */
  readonly amount: number;
  /** The saved card that pays. */
  readonly cardNo?: string;
  /** Completes the payment or the link; false if it was cancelled in the meantime. */
  readonly take: (paper: Paper) => boolean;
  /** For wallets whose way back contains no result: tells the service that the payment has failed. */
  readonly giveUp: () => void;
  /** How the result is reported to the app, if it isn't the usual way for payments. */
  readonly say?: (isPaid: boolean) => Word;
};

/** An open wallet. */
type Hand = {
  readonly method: WalletMethod;
  readonly token: string;
  readonly bill: Bill;
  callbacks: Readonly<Record<string, string>>;
  lastDigits?: string;
  /** What is reported to the app when the customer leaves the wallet. */
  words: readonly Word[];
};

type WalletsState = {
  readonly hands: Map<string, Hand>;
  /** By customer and wallet, in đồng. */
  readonly balances: Map<string, number>;
  absent: string;
  secondsLate: number;
};

const FULL = 2_000_000;

/** The wallets' own apps and balances. */
export const wallets: Area<WalletsState> = defineArea({
  name: 'wallets',

  seed: () => ({ hands: new Map(), balances: new Map(seedBalances()), absent: 'none', secondsLate: 15 }),

  routes(api) {
    /** Opens a link in a wallet's scheme: returns the page that imitates the wallet, or nothing if it isn't installed. */
    api.post<{ Body: { link: string } }>('/vendors/wallets', ({ body: { link }, protocol, host }) => {
      const hand = [...wallets.state.hands.values()].find(({ token }) => link.includes(token));
      if (!hand) refuse(404, 'No wallet knows this payment.');
      const { name, scheme } = walletKinds[hand.method];
      if (!scheme || !link.startsWith(`${scheme}://`)) refuse(422, `${name} doesn’t open ${link}`);
      if (wallets.state.absent === name) {
        if (hand.method === 'ZALO') tellApps('EventPayZalo', { returnCode: '-1' });
        return { page: null };
      }
      hand.callbacks = Object.fromEntries(new URLSearchParams(link.split(/\?(.*)/s)[1]));
      return { page: `${protocol}://${getWalletHost(host)}/wallets/${hand.token}` };
    });
  },

  desk: {
    paying: [
      { kind: 'choice', field: 'absent', label: 'Wallet missing on the phone', options: ['none', 'MoMo', 'ZaloPay', 'VNPAY E-Wallet', 'Appota'] },
      { kind: 'number', field: 'secondsLate', label: 'Seconds until late money comes' },
    ],
  },
});

const getHand = (token: string) => wallets.state.hands.get(token) ?? refuse(404, 'No wallet knows this payment.');

const accountOf = (userId: string, method: string) => `${userId} ${method}`;
export const getBalance = (userId: string, method: string) => wallets.state.balances.get(accountOf(userId, method)) ?? FULL;
export const changeBalance = (userId: string, method: string, by: number) =>
  wallets.state.balances.set(accountOf(userId, method), getBalance(userId, method) + by);

/** Registers a request with a wallet. Only the returned token gives access to it. */
export function handOver(method: WalletMethod, bill: Bill) {
  const token = randomUUID();
  wallets.state.hands.set(token, { method, token, bill, callbacks: {}, words: [] });
  return token;
}

const texts = {
  paid: inLanguage('Thanh toán thành công', 'Paid'),
  working: inLanguage('Ví đang xử lý…', 'Your payment is on its way …'),
  refused: inLanguage('Thanh toán bị từ chối', 'This payment was refused'),
  cancelled: inLanguage('Đã hủy thanh toán', 'Payment cancelled'),
  poor: inLanguage('Số dư không đủ', 'There isn’t enough money'),
  expired: inLanguage('Đã hết thời gian thanh toán', 'The time to pay is over'),
  cardSaved: inLanguage('Đã lưu thẻ của bạn', 'Your card is saved'),
  cardNotSaved: inLanguage('Thẻ của bạn chưa được lưu', 'Your card isn’t saved'),
  linked: inLanguage('Đã liên kết ví với ZORBIN', 'Your wallet is linked with ZORBIN'),
  notLinked: inLanguage('Ví chưa được liên kết', 'Your wallet isn’t linked'),
  gone: inLanguage('Đơn hàng này không còn nữa. Bạn không bị trừ tiền.', 'This order doesn’t exist any more. You haven’t paid anything.'),
};

/** Takes the money from the wallet, unless the order refuses it. */
function pay(hand: Hand) {
  const { method, bill } = hand;
  const isTaken = bill.take(hand);
  if (isTaken) changeBalance(bill.userId, method, -bill.amount);
  return isTaken;
}

/** Takes the money, but reports the payment later. The order may be gone by then. */
function payLater(hand: Hand, words: readonly Word[]) {
  const { method, bill } = hand;
  changeBalance(bill.userId, method, -bill.amount);
  setTimeout(() => {
    if (!bill.take(hand)) {
      changeBalance(bill.userId, method, bill.amount);
      tellRefund(hand);
    }
    for (const { kind, data } of words) tellApps(kind, data);
  }, wallets.state.secondsLate * 1000);
}

function tellRefund({ method, bill }: Hand) {
  const { phone = '', settings } = account.state.users.get(bill.userId) ?? {};
  const { name, card } = walletKinds[method];
  const amount = `${bill.amount.toLocaleString('vi')}đ`;
  const text = inLanguage(
    `ZORBIN: đơn ${bill.id} đã hủy trước khi tiền đến. ${amount} đã được hoàn vào ${card ? 'thẻ' : `ví ${name}`} của bạn.`,
    `ZORBIN: ${bill.id} was cancelled before your money came. ${amount} went back to your ${card ? 'card' : `${name} wallet`}.`,
  );
  sendMessage({ to: phone, kind: 'sms', text: speakTo({ headers: {} }, text, settings?.language) as string });
}

/** Applies the result that was chosen on the wallet's page. Returns what the wallet shows before it closes. */
export function decide(token: string, outcome: Outcome) {
  const hand = getHand(token);
  const { method, bill, callbacks } = hand;
  const { say, codes, card } = walletKinds[method];
  const word = (end: Outcome) => bill.say?.(end === 'paid') ?? say({ id: bill.id, amount: bill.amount, token, callbacks }, codes?.[end]);

  // The wallet may have been opened before, and closed without a way back.
  hand.words = [];
  if (outcome === 'silent') return { text: null };
  if (bill.amount === 0) {
    const isLinked = outcome === 'paid' && bill.take(hand);
    hand.words = [word(isLinked ? 'paid' : 'cancelled')];
    const [done, notDone] = card ? [texts.cardSaved, texts.cardNotSaved] : [texts.linked, texts.notLinked];
    return { text: isLinked ? done : notDone, hasFailed: !isLinked };
  }
  if (outcome === 'open' || outcome === 'late') {
    payLater(hand, outcome === 'late' ? [word('paid')] : []);
    hand.words = outcome === 'open' ? [word('open')] : [];
    return { text: texts.working };
  }
  const isPaying = outcome === 'paid' || outcome === 'twice';
  if (isPaying && (card || getBalance(bill.userId, method) >= bill.amount)) {
    const isTaken = pay(hand);
    hand.words = outcome === 'twice' ? [word('paid'), word('paid')] : [word('paid')];
    return { text: isTaken ? texts.paid : texts.gone, hasFailed: !isTaken };
  }
  const end = isPaying ? 'poor' : outcome;
  if (!codes) bill.giveUp();
  hand.words = [word(end)];
  return { text: texts[end], hasFailed: true };
}

/** The customer leaves the wallet, which now reports the result to the app. */
export function leave(token: string) {
  const hand = getHand(token);
  const { words } = hand;
  hand.words = [];
  for (const [index, { kind, data }] of words.entries()) if (kind !== 'address') setTimeout(() => tellApps(kind, data), index * 1500);
  return words;
}

/** Each wallet is a page of its own. */
export function addWalletPages(server: FastifyInstance) {
  function show(request: FastifyRequest, reply: FastifyReply, { method, token, bill, callbacks }: Hand) {
    const kind = walletKinds[method];
    // One gateway accepts both kinds of cards.
    const isDomestic = (callbacks.payType ?? kind.card) === 'DC';
    return reply.type('text/html').send(drawWallet(request, { kind, token, ...bill, balance: getBalance(bill.userId, method), isDomestic }));
  }

  type One = { Params: { token: string } };
  server.get<One>('/wallets/:token', (request, reply) => show(request, reply, getHand(request.params.token)));
  server.post<One & { Body: { outcome: Outcome; lastDigits?: string } }>('/wallets/:token', async (request) => {
    const { outcome, lastDigits } = request.body;
    const hand = getHand(request.params.token);
    hand.lastDigits = lastDigits;
    // A gateway's page stays open until the bank has answered, and the app waits for it.
    const isSlowCard = outcome === 'late' && walletKinds[hand.method].card;
    if (isSlowCard) await wait(wallets.state.secondsLate * 1000);
    return speakTo(request, decide(hand.token, isSlowCard ? 'paid' : outcome));
  });
  server.post<One>('/wallets/:token/leave', ({ params }) => ({ words: leave(params.token) }));

  /** The page for linking a Viettel Money wallet. */
  server.post<{ Querystring: Record<string, string> }>('/PaymentGateway/auto-payment/register', (request, reply) => {
    const hand = getHand(request.query.order_id ?? '');
    hand.callbacks = request.query;
    return show(request, reply, hand);
  });

  /** The card gateway that the app opens with a form: its style sheet and its page. */
  server.get('/pg_was/css/payment/layer/paymentClient.css', (_, reply) => reply.type('text/css').send('body { background: #f5f7fa }'));
  server.get('/pg_was/js/payment/layer/paymentClient.js', (_, reply) => reply.type('text/javascript').send(gatewayScript));
  server.post<{ Body: Record<string, string> }>('/pg_was/pay', (request, reply) => {
    const hand = getHand(request.body.merchantToken ?? '');
    if (Number(request.body.amount) !== hand.bill.amount) refuse(422, 'This isn’t the amount of the order.');
    hand.callbacks = request.body;
    return show(request, reply, hand);
  });
}

const gatewayScript = `function openPayment(type, domain) {
  const form = document.getElementById('megapayForm');
  form.action = domain + '/pg_was/pay';
  form.submit();
}`;
