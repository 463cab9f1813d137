import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { account } from '../account/account';
import { getWalletHost } from '../addresses';
import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { wait } from '../clock';
import { inLanguage, translateFor } from '../language';
import { sendMessage } from '../outside/outbox';
import { drawWallet } from '../pages/wallet';
import { refuse } from '../refuse';
import { seedBalances } from '../seed/payments';
import { type Outcome, type WalletMethod, type WalletReport, walletKinds } from './walletKinds';

/** What the wallet's page was given: the last digits of a new card, and the app's addresses for the way back. */
export type WalletInput = { readonly lastDigits?: string; readonly callbacks: Readonly<Record<string, string>> };

/** What a wallet is opened for: a payment, or linking it. */
export type WalletTask = {
  /** The wallet returns this id to the app. */
  readonly id: string;
  readonly userId: string;
  readonly title: string;
  /** In đồng; 0 for a link. */
  readonly amount: number;
  /** The saved card that pays. */
  readonly cardNo?: string;
  /** Completes the payment or the link; false if it was cancelled in the meantime. */
  readonly complete: (input: WalletInput) => boolean;
  /** For wallets whose way back contains no result: tells the service that the payment has failed. */
  readonly fail: () => void;
  /** Creates the wallet's report to the app, if it isn't the usual one for payments. */
  readonly createReport?: (isPaid: boolean) => WalletReport;
};

type OpenWallet = {
  readonly method: WalletMethod;
  readonly token: string;
  readonly task: WalletTask;
  callbacks: Readonly<Record<string, string>>;
  lastDigits?: string;
  /** The app gets these when the customer leaves the wallet. */
  reports: readonly WalletReport[];
};

type WalletsState = {
  /** By token. */
  readonly openWallets: Map<string, OpenWallet>;
  /** By customer and wallet, in đồng. */
  readonly balances: Map<string, number>;
  absent: string;
  secondsLate: number;
};

const FULL = 2_000_000;

/** The wallets' own apps and balances. */
export const wallets: Area<WalletsState> = defineArea({
  name: 'wallets',

  seed: () => ({ openWallets: new Map(), balances: new Map(seedBalances()), absent: 'none', secondsLate: 15 }),

  routes(api) {
    /** Opens a link in a wallet's scheme: returns the page that imitates the wallet, or nothing if it isn't installed. */
    api.post<{ Body: { link: string } }>('/vendors/wallets', ({ body: { link }, protocol, host }) => {
      const wallet = [...wallets.state.openWallets.values()].find(({ token }) => link.includes(token));
      if (!wallet) refuse(404, 'No wallet knows this payment.');
      const { name, scheme } = walletKinds[wallet.method];
      if (!scheme || !link.startsWith(`${scheme}://`)) refuse(422, `${name} doesn’t open ${link}`);
      if (wallets.state.absent === name) {
        if (wallet.method === 'ZALO') tellApps('EventPayZalo', { returnCode: '-1' });
        return { page: null };
      }
      wallet.callbacks = Object.fromEntries(new URLSearchParams(link.split(/\?(.*)/s)[1]));
      return { page: `${protocol}://${getWalletHost(host)}/wallets/${wallet.token}` };
    });
  },

  desk: {
    paying: [
      { kind: 'choice', field: 'absent', label: 'Wallet missing on the phone', options: ['none', 'MoMo', 'ZaloPay', 'VNPAY E-Wallet', 'Appota'] },
      { kind: 'number', field: 'secondsLate', label: 'Seconds until late money comes' },
    ],
  },
});

const getOpenWallet = (token: string) => wallets.state.openWallets.get(token) ?? refuse(404, 'No wallet knows this payment.');

const accountOf = (userId: string, method: string) => `${userId} ${method}`;
export const getBalance = (userId: string, method: string) => wallets.state.balances.get(accountOf(userId, method)) ?? FULL;
export const changeBalance = (userId: string, method: string, by: number) =>
  wallets.state.balances.set(accountOf(userId, method), getBalance(userId, method) + by);

/** Returns the token with which the wallet's page can be reached. */
export function openWallet(method: WalletMethod, task: WalletTask) {
  const token = randomUUID();
  wallets.state.openWallets.set(token, { method, token, task, callbacks: {}, reports: [] });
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
function pay(wallet: OpenWallet) {
  const { method, task } = wallet;
  const isTaken = task.complete(wallet);
  if (isTaken) changeBalance(task.userId, method, -task.amount);
  return isTaken;
}

/** Takes the money, but reports the payment later. The order may be gone by then. */
function payLater(wallet: OpenWallet, reports: readonly WalletReport[]) {
  const { method, task } = wallet;
  changeBalance(task.userId, method, -task.amount);
  setTimeout(() => {
    if (!task.complete(wallet)) {
      changeBalance(task.userId, method, task.amount);
      tellRefund(wallet);
    }
    for (const { kind, data } of reports) tellApps(kind, data);
  }, wallets.state.secondsLate * 1000);
}

function tellRefund({ method, task }: OpenWallet) {
  const { phone = '', settings } = account.state.users.get(task.userId) ?? {};
  const { name, card } = walletKinds[method];
  const amount = `${task.amount.toLocaleString('vi')}đ`;
  const text = inLanguage(
    `ZORBIN: đơn ${task.id} đã hủy trước khi tiền đến. ${amount} đã được hoàn vào ${card ? 'thẻ' : `ví ${name}`} của bạn.`,
    `ZORBIN: ${task.id} was cancelled before your money came. ${amount} went back to your ${card ? 'card' : `${name} wallet`}.`,
  );
  sendMessage({ to: phone, kind: 'sms', text: translateFor({ headers: {} }, text, settings?.language) as string });
}

/** Applies the result that was chosen on the wallet's page. Returns what the wallet shows before it closes. */
export function chooseOutcome(token: string, outcome: Outcome) {
  const wallet = getOpenWallet(token);
  const { method, task, callbacks } = wallet;
  const { createReport, codes, card } = walletKinds[method];
  const report = (end: Outcome) =>
    task.createReport?.(end === 'paid') ?? createReport({ id: task.id, amount: task.amount, token, callbacks }, codes?.[end]);

  // The wallet may have been opened before, and closed without a way back.
  wallet.reports = [];
  if (outcome === 'silent') return { text: null };
  if (task.amount === 0) {
    const isLinked = outcome === 'paid' && task.complete(wallet);
    wallet.reports = [report(isLinked ? 'paid' : 'cancelled')];
    const [done, notDone] = card ? [texts.cardSaved, texts.cardNotSaved] : [texts.linked, texts.notLinked];
    return { text: isLinked ? done : notDone, hasFailed: !isLinked };
  }
  if (outcome === 'open' || outcome === 'late') {
    payLater(wallet, outcome === 'late' ? [report('paid')] : []);
    wallet.reports = outcome === 'open' ? [report('open')] : [];
    return { text: texts.working };
  }
  const isPaying = outcome === 'paid' || outcome === 'twice';
  if (isPaying && (card || getBalance(task.userId, method) >= task.amount)) {
    const isTaken = pay(wallet);
    wallet.reports = outcome === 'twice' ? [report('paid'), report('paid')] : [report('paid')];
    return { text: isTaken ? texts.paid : texts.gone, hasFailed: !isTaken };
  }
  const end = isPaying ? 'poor' : outcome;
  if (!codes) task.fail();
  wallet.reports = [report(end)];
  return { text: texts[end], hasFailed: true };
}

/** The customer leaves the wallet, which now reports the result to the app. */
export function leaveWallet(token: string) {
  const wallet = getOpenWallet(token);
  const { reports } = wallet;
  wallet.reports = [];
  for (const [index, { kind, data }] of reports.entries()) if (kind !== 'address') setTimeout(() => tellApps(kind, data), index * 1500);
  return reports;
}

/** Each wallet is a page of its own. */
export function addWalletPages(server: FastifyInstance) {
  function show(request: FastifyRequest, reply: FastifyReply, { method, token, task, callbacks }: OpenWallet) {
    const kind = walletKinds[method];
    // One gateway accepts both kinds of cards.
    const isDomestic = (callbacks.payType ?? kind.card) === 'DC';
    return reply.type('text/html').send(drawWallet(request, { kind, token, ...task, balance: getBalance(task.userId, method), isDomestic }));
  }

  type One = { Params: { token: string } };
  server.get<One>('/wallets/:token', (request, reply) => show(request, reply, getOpenWallet(request.params.token)));
  server.post<One & { Body: { outcome: Outcome; lastDigits?: string } }>('/wallets/:token', async (request) => {
    const { outcome, lastDigits } = request.body;
    const wallet = getOpenWallet(request.params.token);
    wallet.lastDigits = lastDigits;
    // A gateway's page stays open until the bank has answered, and the app waits for it.
    const isSlowCard = outcome === 'late' && walletKinds[wallet.method].card;
    if (isSlowCard) await wait(wallets.state.secondsLate * 1000);
    return translateFor(request, chooseOutcome(wallet.token, isSlowCard ? 'paid' : outcome));
  });
  server.post<One>('/wallets/:token/leave', ({ params }) => ({ reports: leaveWallet(params.token) }));

  /** The page for linking a Viettel Money wallet. */
  server.post<{ Querystring: Record<string, string> }>('/PaymentGateway/auto-payment/register', (request, reply) => {
    const wallet = getOpenWallet(request.query.order_id ?? '');
    wallet.callbacks = request.query;
    return show(request, reply, wallet);
  });

  /** The card gateway that the app opens with a form: its style sheet and its page. */
  server.get('/pg_was/css/payment/layer/paymentClient.css', (_, reply) => reply.type('text/css').send('body { background: #f5f7fa }'));
  server.get('/pg_was/js/payment/layer/paymentClient.js', (_, reply) => reply.type('text/javascript').send(gatewayScript));
  server.post<{ Body: Record<string, string> }>('/pg_was/pay', (request, reply) => {
    const wallet = getOpenWallet(request.body.merchantToken ?? '');
    if (Number(request.body.amount) !== wallet.task.amount) refuse(422, 'This isn’t the amount of the order.');
    wallet.callbacks = request.body;
    return show(request, reply, wallet);
  });
}

const gatewayScript = `function openPayment(type, domain) {
  const form = document.getElementById('megapayForm');
  form.action = domain + '/pg_was/pay';
  form.submit();
}`;
