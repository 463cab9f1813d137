/*
 * Decides how an order is paid, and either takes the money at once or hands the order over to a
 * wallet or card gateway. requireMeans checks saved cards, linked wallets and the balance.
 * startPayment then debits the balance, or puts into order.paymentParams what the matching entry
 * in ways returns. The bill handed over leads back here through its callbacks: take marks the
 * order as paid, giveUp deletes it. Both look the order up again by id and act only while its
 * status is PROCESSING.
 */
import type { PaymentOption } from '../src/model/checkout/checkoutRequest';
import type { CardPayTypes, SavedCard } from '../src/model/payment/method';
import { type Area, defineArea } from './area';
import { type InLanguage, inLanguage, speakTo } from './language';
import { deleteUnpaid, findOrder, setPaid } from './order';
import type { ServiceOrder } from './orderRecord';
import { refuse } from './refuse';
import { getSaved, kindsOfCards, mask, saveCard } from './savedPayments';
import { seedPromotions } from './seed/payments';
import type { CardMethod, WalletMethod } from './walletKinds';
import { type Bill, changeBalance, getBalance, handOver, type Paper } from './wallets';

type PaymentState = {
  promotions: readonly { readonly method: string; readonly content: InLanguage }[];
  /**
   * In đồng. With the seeded 200 000, MoMo pays 199 999 unasked, but 200 000 goes through the
   * wallet.
   */
  momoAsksFrom: number;
};

/** What customers pay with, and what becomes of their payments. */
export const payment: Area<PaymentState> = defineArea({
  name: 'payment',

  seed: () => ({ promotions: seedPromotions(), momoAsksFrom: 200_000 }),

  routes(api) {
    api.get('/payment-promotions', (request) => speakTo(request, { docs: payment.state.promotions }));
  },

  desk: {
    paying: [{ kind: 'number', field: 'momoAsksFrom', label: 'MoMo asks before it pays (đ)', hint: 'A linked wallet pays less than that unasked' }],
    configuration: [{ kind: 'json', field: 'promotions', label: 'Offers beside the ways to pay' }],
  },
});

/** Refuses an order that its customer couldn't pay this way. */
export function requireMeans(userId: string, { method, cardId, linkedAppId }: PaymentOption, amount: number) {
  const { cards, linkedApps } = getSaved(userId);
  // Checked for every method, before the return below, so a stale card id is refused whichever way
  // the order is paid.
  if (cardId && !cards.some(({ id }) => id === cardId)) refuse(422, inLanguage('Thẻ này không còn được lưu nữa.', 'This card isn’t saved any more.'));
  if (method !== 'MOMO' && method !== 'VTP') return;
  // Id and name must both match, so the id of a linked MoMo wallet can't pay by VTP.
  if (!linkedApps.some(({ id, name }) => id === linkedAppId && name === method))
    refuse(422, inLanguage('Ví này chưa được liên kết.', 'This wallet isn’t linked.'));
  // A balance equal to the amount is enough.
  if (getBalance(userId, method) < amount)
    refuse(400, inLanguage('Số dư không đủ để trả đơn này.', 'The balance is too low for this order.'), 'PAYMENT_INSUFFICIENT_ERROR');
}

/** Takes the money at once where that is possible. Else the order learns by which way its customer comes to the payment. */
export function startPayment(order: ServiceOrder) {
  const method = order.payment?.method;
  if (method === 'VTP' || (method === 'MOMO' && order.grandTotalPrice < payment.state.momoAsksFrom)) {
    // Nothing here compares the balance with the price; that is the part of requireMeans, which
    // has to come first.
    changeBalance(order.userId, method, -order.grandTotalPrice);
    order.paymentParams = { isReAuth: false };
    setPaid(order.id);
  } else {
    // No method, or one without an entry in ways, leaves empty parameters, and the order stays
    // unpaid here.
    order.paymentParams = ways[method ?? '']?.(order) ?? {};
  }
}

const toBill = ({ id, userId, fromName, csId, grandTotalPrice }: ServiceOrder): Bill => ({
  id,
  userId,
  title: `${fromName} · ${csId}`,
  amount: grandTotalPrice,
  // The status is tested before setPaid, so a second call, or one after the order was deleted,
  // returns false and changes nothing.
  take: () => findOrder(id)?.status === 'PROCESSING' && setPaid(id).status === 'READY',
  giveUp: () => findOrder(id)?.status === 'PROCESSING' && deleteUnpaid(id),
});

const askWallet = (method: WalletMethod, order: ServiceOrder) => handOver(method, toBill(order));

/** A card may have been saved before, or is saved now, where the customer wants it and there is room. */
function askCard(method: CardMethod, order: ServiceOrder) {
  const { id, userId, payment: option } = order;
  // Without a cardId no card matches, and the payment counts as one with a new card.
  const saved = getSaved(userId).cards.find((card) => card.id === option?.cardId);
  return handOver(method, {
    ...toBill(order),
    cardNo: saved?.cardNo,
    // Has to follow the spread, because it replaces the plain take of toBill with one that also
    // records the card.
    take(paper) {
      // Comes before payWithNew, which may save a card: an order that is gone must not leave one
      // behind.
      if (findOrder(id)?.status !== 'PROCESSING') return false;
      return setPaid(id, saved ? toPaidWith(saved) : payWithNew(method, order, paper)).status === 'READY';
    },
  });
}

const toPaidWith = ({ id: cardId, cardNo, gateway, payType }: SavedCard) => ({ cardId, cardNo, gateway, transaction: { payType } });

function payWithNew(method: CardMethod, { userId, payment: option }: ServiceOrder, { lastDigits, callbacks }: Paper) {
  const cardNo = mask(lastDigits);
  // Ends here without card details, and leaves only methods that have an entry in kindsOfCards for
  // the lookup below.
  if (method === 'ONEPAY_AP') return {};
  // The form says what its customer wants; gateways without one go by the order.
  const payOption = method === 'CARD' ? callbacks.payOption : option?.payOption;
  // Anything but "DC" from the form, even a missing payType, counts as "IC".
  const kind = method === 'CARD' ? ({ payType: callbacks.payType === 'DC' ? 'DC' : 'IC', gateway: 'EPAY' } as const) : kindsOfCards[method];
  const isWanted = payOption === 'PAY_AND_CREATE_TOKEN' || payOption === 'PAY_WITH_RETURNED_TOKEN';
  const saved = isWanted && saveCard(userId, { cardNo, ...kind });
  // If no card was saved, the payment still goes through, with the masked number and gateway but
  // no cardId.
  return saved ? toPaidWith(saved) : { cardNo, gateway: kind.gateway };
}

const askOnPage = (method: CardMethod) => (order: ServiceOrder) => ({ redirectUrl: `//wallets/wallets/${askCard(method, order)}` });

/** For the form by which the app opens this gateway. */
function askByForm(order: ServiceOrder): ServiceOrder['paymentParams'] {
  const { csId = '', grandTotalPrice: amount, payment: option } = order;
  const token = askCard('CARD', order);
  // The token ties the form to the bill. payOption and payToken are added only if the order names
  // a card, since spreading undefined adds no fields.
  return {
    domain: '//wallets',
    merId: 'ZORBIN',
    invoiceNo: csId,
    merTrxId: csId,
    notiUrl: '',
    merchantToken: token,
    timeStamp: String(Date.now()),
    amount,
    ...(option?.cardId && { payOption: option.payOption as CardPayTypes, payToken: option.cardId }),
  };
}

/**
 * VTP has no entry because startPayment settles it before looking here. Each function opens its
 * wallet when called, so a lookup alone creates no token.
 */
const ways: Readonly<Record<string, (order: ServiceOrder) => ServiceOrder['paymentParams']>> = {
  MOMO: (order) => ({ isReAuth: true, deeplink: `momo://app?action=payWithApp&token=${askWallet('MOMO', order)}` }),
  ZALO: (order) => ({ zptranstoken: askWallet('ZALO', order), description: `ZORBIN ${order.csId}` }),
  VNP: (order) => ({ vnpUrl: `https://pay.vnpay.example/pay?token=${askWallet('VNP', order)}` }),
  VNPW: (order) => ({ vnpwQrContent: askWallet('VNPW', order) }),
  CARD: askByForm,
  ONEPAY_CC: askOnPage('ONEPAY_CC'),
  ONEPAY_AP: askOnPage('ONEPAY_AP'),
  ZALOPAY_NAPAS: askOnPage('ZALOPAY_NAPAS'),
  APPOTA: (order) => ({ paymentUrl: `appotapay://pay?token=${askWallet('APPOTA', order)}` }),
};
