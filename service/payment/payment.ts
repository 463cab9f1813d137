import type { PaymentOption } from '../../src/model/checkout/checkoutRequest';
import type { CardPayTypes, Payment, SavedCard } from '../../src/model/payment/method';
import type { Payable, PaymentParams } from '../../src/model/payment/params';
import { type Area, defineArea } from '../area';
import { type InLanguage, inLanguage, translateFor } from '../language';
import { refuse } from '../refuse';
import { seedPromotions } from '../seed/payments';
import { getSaved, kindsOfCards, mask, saveCard } from './savedPayments';
import type { CardMethod, WalletMethod } from './walletKinds';
import { changeBalance, getBalance, openWallet, type WalletInput, type WalletTask } from './wallets';

type PaymentState = {
  promotions: readonly { readonly method: string; readonly content: InLanguage }[];
  momoAsksFrom: number;
};

/** The payment methods, and the results of payments. */
export const payment: Area<PaymentState> = defineArea({
  name: 'payment',

  seed: () => ({ promotions: seedPromotions(), momoAsksFrom: 200_000 }),

  routes(api) {
    api.get('/payment-promotions', (request) => translateFor(request, { docs: payment.state.promotions }));
  },

  desk: {
    paying: [{ kind: 'number', field: 'momoAsksFrom', label: 'MoMo asks before it pays (đ)', hint: 'A linked wallet pays less than that unasked' }],
    configuration: [{ kind: 'json', field: 'promotions', label: 'Offers beside the ways to pay' }],
  },
});

/** Refuses an order that can't be paid with the chosen method. */
export function requirePossiblePayment(userId: string, { method, cardId, linkedAppId }: PaymentOption, amount: number) {
  const { cards, linkedApps } = getSaved(userId);
  if (cardId && !cards.some(({ id }) => id === cardId)) refuse(422, inLanguage('Thẻ này không còn được lưu nữa.', 'This card isn’t saved any more.'));
  if (method !== 'MOMO' && method !== 'VTP') return;
  if (!linkedApps.some(({ id, name }) => id === linkedAppId && name === method))
    refuse(422, inLanguage('Ví này chưa được liên kết.', 'This wallet isn’t linked.'));
  if (getBalance(userId, method) < amount)
    refuse(400, inLanguage('Số dư không đủ để trả đơn này.', 'The balance is too low for this order.'), 'PAYMENT_INSUFFICIENT_ERROR');
}

/** An order or a parcel booking, as something that is paid. */
export type Sale = Pick<Payable, 'id' | 'userId' | 'payment'> & {
  readonly csId?: string;
  /** Shown in the wallet. */
  readonly title: string;
  /** In đồng. */
  readonly amount: number;
  /** Whether it is still waiting for its payment. */
  readonly isWaiting: () => boolean;
  readonly setPaid: (paidWith?: Partial<Payment>) => void;
  readonly deleteUnpaid: () => void;
};

/** Pays at once if possible. Returns the parameters with which the app continues the payment. */
export function startPayment(sale: Sale): PaymentParams {
  const { userId, payment: option, amount } = sale;
  const method = option?.method ?? '';
  // Coins and coupons can pay for everything.
  const isUnasked = amount === 0 || method === 'VTP' || (method === 'MOMO' && amount < payment.state.momoAsksFrom);
  if (!isUnasked) return paramsByMethod[method]?.(sale) ?? {};
  changeBalance(userId, method, -amount);
  sale.setPaid();
  return { isReAuth: false };
}

/** Accepts a payment only while the sale is waiting for it. Returns whether it was accepted. */
function acceptPayment({ isWaiting, setPaid }: Sale, describePayment?: () => Partial<Payment>) {
  if (!isWaiting()) return false;
  setPaid(describePayment?.());
  return true;
}

const toWalletTask = (sale: Sale): WalletTask => ({
  id: sale.id,
  userId: sale.userId,
  title: sale.title,
  amount: sale.amount,
  complete: () => acceptPayment(sale),
  fail: () => sale.isWaiting() && sale.deleteUnpaid(),
});

const openForSale = (method: WalletMethod, sale: Sale) => openWallet(method, toWalletTask(sale));

/** A card can be saved already, or is saved now if the customer wants that and the limit isn't reached. */
function openForCard(method: CardMethod, sale: Sale) {
  const saved = getSaved(sale.userId).cards.find((card) => card.id === sale.payment?.cardId);
  return openWallet(method, {
    ...toWalletTask(sale),
    cardNo: saved?.cardNo,
    complete: (input) => acceptPayment(sale, () => (saved ? toPaidWith(saved) : payWithNewCard(method, sale, input))),
  });
}

const toPaidWith = ({ id: cardId, cardNo, gateway, payType }: SavedCard) => ({ cardId, cardNo, gateway, transaction: { payType } });

function payWithNewCard(method: CardMethod, { userId, payment: option }: Sale, { lastDigits, callbacks }: WalletInput) {
  const cardNo = mask(lastDigits);
  if (method === 'ONEPAY_AP') return {};
  // The form contains the customer's choice; gateways without a form use the order's.
  const payOption = method === 'CARD' ? callbacks.payOption : option?.payOption;
  const kind = method === 'CARD' ? ({ payType: callbacks.payType === 'DC' ? 'DC' : 'IC', gateway: 'EPAY' } as const) : kindsOfCards[method];
  const isWanted = payOption === 'PAY_AND_CREATE_TOKEN' || payOption === 'PAY_WITH_RETURNED_TOKEN';
  const saved = isWanted && saveCard(userId, { cardNo, ...kind });
  return saved ? toPaidWith(saved) : { cardNo, gateway: kind.gateway };
}

/** For gateways that the app opens by the address of their page. */
const toCardPage = (method: CardMethod) => (sale: Sale) => ({ redirectUrl: `//wallets/wallets/${openForCard(method, sale)}` });

/** For the gateway that the app opens with a form. */
function toCardForm(sale: Sale): PaymentParams {
  const { csId = '', payment: option, amount } = sale;
  return {
    domain: '//wallets',
    merId: 'ZORBIN',
    invoiceNo: csId,
    merTrxId: csId,
    notiUrl: '',
    merchantToken: openForCard('CARD', sale),
    timeStamp: String(Date.now()),
    amount,
    ...(option?.cardId && { payOption: option.payOption as CardPayTypes, payToken: option.cardId }),
  };
}

/** With these parameters the app opens the wallet or the gateway. */
const paramsByMethod: Readonly<Record<string, (sale: Sale) => PaymentParams>> = {
  MOMO: (sale) => ({ isReAuth: true, deeplink: `momo://app?action=payWithApp&token=${openForSale('MOMO', sale)}` }),
  ZALO: (sale) => ({ zptranstoken: openForSale('ZALO', sale), description: `ZORBIN ${sale.csId}` }),
  VNP: (sale) => ({ vnpUrl: `https://pay.vnpay.example/pay?token=${openForSale('VNP', sale)}` }),
  VNPW: (sale) => ({ vnpwQrContent: openForSale('VNPW', sale) }),
  CARD: toCardForm,
  ONEPAY_CC: toCardPage('ONEPAY_CC'),
  ONEPAY_AP: toCardPage('ONEPAY_AP'),
  ZALOPAY_NAPAS: toCardPage('ZALOPAY_NAPAS'),
  APPOTA: (sale) => ({ paymentUrl: `appotapay://pay?token=${openForSale('APPOTA', sale)}` }),
};
