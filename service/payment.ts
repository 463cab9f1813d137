import { randomUUID } from 'node:crypto';
import type { PaymentOption } from '../src/model/checkout/preOrderData';
import type { LinkedApp, SavedCard, SavedPayments } from '../src/model/payment/method';
import type { ViettelPayLinkParams } from '../src/model/payment/params';
import { requireOwner } from './account';
import { type Area, defineArea } from './area';
import { type InLanguage, inLanguage, speakTo } from './language';
import { deleteUnpaid, findOrder, setPaid } from './order';
import type { ServiceOrder } from './orderRecord';
import { refuse } from './refuse';
import { seedPromotions, seedSavedPayments } from './seed/payments';
import type { WalletMethod } from './walletKinds';
import { type Bill, changeBalance, getBalance, handOver } from './wallets';

type PaymentState = {
  readonly saved: Map<string, SavedPayments>;
  promotions: readonly { readonly method: string; readonly content: InLanguage }[];
  momoAsksFrom: number;
};

type Saved = { Params: { id: string } };

/** What customers pay with, and what becomes of their payments. */
export const payment: Area<PaymentState> = defineArea({
  name: 'payment',

  seed: () => ({ saved: new Map(seedSavedPayments()), promotions: seedPromotions(), momoAsksFrom: 200_000 }),

  routes(api) {
    api.get('/users/:userId/payments', (request) => getSaved(requireOwner(request).id));

    api.delete<Saved>('/users/:userId/cards/:id', (request) => {
      const { id: userId } = requireOwner(request);
      const { cards, linkedApps } = getSaved(userId);
      return save(userId, { linkedApps, cards: without(cards, request.params.id) });
    });

    api.delete<Saved>('/users/:userId/apps/:id', (request) => {
      const { id: userId } = requireOwner(request);
      const { cards, linkedApps } = getSaved(userId);
      return save(userId, { cards, linkedApps: without(linkedApps, request.params.id) });
    });

    api.get<{ Querystring: { linkedAppName?: string } }>('/users/:userId/apps/link-params', (request) => {
      const { id: userId, phone = '' } = requireOwner(request);
      const { linkedAppName } = request.query;
      if (linkedAppName === 'MOMO') return { deeplink: `momo://link?token=${askToLink(userId, phone, 'MOMO')}` };
      if (linkedAppName === 'VTP') return speakTo(request, makeViettelPayParams(phone, askToLink(userId, phone, 'VTP')));
      return refuse(422, `${linkedAppName} can’t be linked.`);
    });

    api.get('/payment-promotions', (request) => speakTo(request, { docs: payment.state.promotions }));
  },

  desk: [
    { kind: 'number', field: 'momoAsksFrom', label: 'A linked MoMo wants to see the customer from (đ)' },
    { kind: 'json', field: 'promotions', label: 'What methods give to those who pay with them' },
  ],
});

const none: SavedPayments = { cards: [], linkedApps: [] };
export const getSaved = (userId: string) => payment.state.saved.get(userId) ?? none;

function save(userId: string, saved: SavedPayments) {
  payment.state.saved.set(userId, saved);
  return saved;
}

function without<Entry extends { readonly id: string }>(list: readonly Entry[], id: string) {
  return list.some((one) => one.id === id) ? list.filter((one) => one.id !== id) : refuse(404, 'This customer has saved no such thing.');
}

/** Keeps a new card; the same one isn't kept twice. */
export function saveCard(userId: string, card: Omit<SavedCard, 'id'>): SavedCard {
  const { cards, linkedApps } = getSaved(userId);
  const known = cards.find(({ cardNo, payType }) => cardNo === card.cardNo && payType === card.payType);
  const kept = known ?? { ...card, id: randomUUID() };
  if (!known) save(userId, { cards: [...cards, kept], linkedApps });
  return kept;
}

const askToLink = (userId: string, phone: string, method: 'MOMO' | 'VTP') =>
  handOver(method, {
    id: 'link',
    userId,
    title: '',
    amount: 0,
    take: () => link(userId, method, phone),
    giveUp: () => undefined,
    ...(method === 'MOMO' && {
      say: (isPaid: boolean) => ({ kind: 'link', data: `zorbin://bindmomo${isPaid ? `?callbackToken=${randomUUID()}` : ''}` }),
    }),
  });

const makeViettelPayParams = (phone: string, token: string): ViettelPayLinkParams => ({
  merchant_msisdn: '84900000000',
  sender_msisdn: phone.replace('+', ''),
  merchant_code: 'ZORBIN',
  order_id: token,
  version: '2.0',
  type: 'REGISTER',
  daily_amount_limit: '5000000',
  trans_amount_limit: '2000000',
  pageSuccess: '/pages/walletLinked?error_code=00',
  pageError: '/pages/walletLinked?error_code=W04',
  pageResult: '/pages/walletLinked',
});

function link(userId: string, name: LinkedApp['name'], phone: string) {
  const { cards, linkedApps } = getSaved(userId);
  const account = phone.replace(/^\+84(\d\d)\d*(\d{4})$/, '0$1 *** $2');
  if (!linkedApps.some((app) => app.name === name)) save(userId, { cards, linkedApps: [...linkedApps, { id: randomUUID(), name, account }] });
  return true;
}

/** Refuses an order that its customer couldn't pay this way. */
export function requireMeans(userId: string, { method, cardId, linkedAppId }: PaymentOption, amount: number) {
  const { cards, linkedApps } = getSaved(userId);
  if (cardId && !cards.some(({ id }) => id === cardId)) refuse(422, inLanguage('Thẻ này không còn được lưu nữa.', 'This card isn’t saved any more.'));
  if (method !== 'MOMO' && method !== 'VTP') return;
  if (!linkedApps.some(({ id, name }) => id === linkedAppId && name === method))
    refuse(422, inLanguage('Ví này chưa được liên kết.', 'This wallet isn’t linked.'));
  if (getBalance(userId, method) < amount)
    refuse(400, inLanguage('Số dư không đủ để trả đơn này.', 'The balance is too low for this order.'), 'PAYMENT_INSUFFICIENT_ERROR');
}

/** Takes the money at once where that is possible. Else the order learns by which way its customer comes to the payment. */
export function startPayment(order: ServiceOrder) {
  const method = order.payment?.method;
  if (method === 'VTP' || (method === 'MOMO' && order.grandTotalPrice < payment.state.momoAsksFrom)) {
    changeBalance(order.userId, method, -order.grandTotalPrice);
    order.paymentParams = { isReAuth: false };
    setPaid(order.id);
  } else {
    order.paymentParams = ways[method ?? '']?.(order) ?? {};
  }
}

const toBill = ({ id, userId, fromName, csId, grandTotalPrice }: ServiceOrder): Bill => ({
  id,
  userId,
  title: `${fromName} · ${csId}`,
  amount: grandTotalPrice,
  take: () => findOrder(id)?.status === 'PROCESSING' && setPaid(id).status === 'READY',
  giveUp: () => findOrder(id)?.status === 'PROCESSING' && deleteUnpaid(id),
});

const askWallet = (method: WalletMethod, order: ServiceOrder) => handOver(method, toBill(order));

const ways: Readonly<Record<string, (order: ServiceOrder) => ServiceOrder['paymentParams']>> = {
  MOMO: (order) => ({ isReAuth: true, deeplink: `momo://app?action=payWithApp&token=${askWallet('MOMO', order)}` }),
  ZALO: (order) => ({ zptranstoken: askWallet('ZALO', order), description: `ZORBIN ${order.csId}` }),
  VNP: (order) => ({ vnpUrl: `https://pay.vnpay.example/pay?token=${askWallet('VNP', order)}` }),
  VNPW: (order) => ({ vnpwQrContent: askWallet('VNPW', order) }),
  APPOTA: (order) => ({ paymentUrl: `appotapay://pay?token=${askWallet('APPOTA', order)}` }),
};
