import type { PaymentOption } from '../../src/model/checkout/checkoutRequest';
import type { CardPayTypes, Payment, SavedCard } from '../../src/model/payment/method';
import type { Payable, PaymentParams } from '../../src/model/payment/params';
import { type Area, defineArea } from '../area';
import { type InLanguage, inLanguage, speakTo } from '../language';
import { refuse } from '../refuse';
import { seedPromotions } from '../seed/payments';
import { getSaved, kindsOfCards, mask, saveCard } from './savedPayments';
import type { CardMethod, WalletMethod } from './walletKinds';
import { type Bill, changeBalance, getBalance, handOver, type Paper } from './wallets';

type PaymentState = {
  promotions: readonly { readonly method: string; readonly content: InLanguage }[];
  momoAsksFrom: number;
};

/** The payment methods, and the results of payments. */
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

/** Refuses an order that can't be paid with the chosen method. */
export function requireMeans(userId: string, { method, cardId, linkedAppId }: PaymentOption, amount: number) {
  const { cards, linkedApps } = getSaved(userId);
  if (cardId && !cards.some(({ id }) => id === cardId)) refuse(422, inLanguage('Thẻ này không còn được lưu nữa.', 'This card isn’t saved any more.'));
  if (method !== 'MOMO' && method !== 'VTP') return;
  if (!linkedApps.some(({ id, name }) => id === linkedAppId && name === method))
    refuse(422, inLanguage('Ví này chưa được liên kết.', 'This wallet isn’t linked.'));
  if (getBalance(userId, method) < amount)
    refuse(400, inLanguage('Số dư không đủ để trả đơn này.', 'The balance is too low for this order.'), 'PAYMENT_INSUFFICIENT_ERROR');
}

/** Something to pay: an order or a parcel booking. */
type Sale = Pick<Payable, 'id' | 'userId' | 'payment'> & {
  paymentParams?: PaymentParams | null;
  readonly csId?: string;
};

/** The connection from a payment back to its order or booking. */
export type Till = {
  /** Shown in the wallet. */
  readonly title: string;
  /** In đồng. */
  readonly amount: number;
  /** Whether it is still waiting for its payment. */
  readonly isWaiting: () => boolean;
  readonly setPaid: (paidWith?: Partial<Payment>) => void;
  readonly deleteUnpaid: () => void;
};

/** Pays at once if possible. Otherwise the sale gets the parameters with which the app starts the payment. */
export function startPayment(sale: Sale, till: Till) {
  const method = sale.payment?.method ?? '';
  // Coins and coupons can pay for everything.
  const isUnasked = till.amount === 0 || method === 'VTP' || (method === 'MOMO' && till.amount < payment.state.momoAsksFrom);
  if (isUnasked) {
    changeBalance(sale.userId, method, -till.amount);
    sale.paymentParams = { isReAuth: false };
    till.setPaid();
  } else {
    sale.paymentParams = ways[method]?.(sale, till) ?? {};
  }
}

/** Accepts a payment only while the order is waiting for it. Returns whether it was accepted. */
function take({ isWaiting, setPaid }: Till, describePayment?: () => Partial<Payment>) {
  if (!isWaiting()) return false;
  setPaid(describePayment?.());
  return true;
}

const toBill = ({ id, userId }: Sale, till: Till): Bill => ({
  id,
  userId,
  title: till.title,
  amount: till.amount,
  take: () => take(till),
  giveUp: () => till.isWaiting() && till.deleteUnpaid(),
});

const askWallet = (method: WalletMethod, sale: Sale, till: Till) => handOver(method, toBill(sale, till));

/** A card can be saved already, or is saved now if the customer wants that and the limit isn't reached. */
function askCard(method: CardMethod, sale: Sale, till: Till) {
  const saved = getSaved(sale.userId).cards.find((card) => card.id === sale.payment?.cardId);
  return handOver(method, {
    ...toBill(sale, till),
    cardNo: saved?.cardNo,
    take: (paper) => take(till, () => (saved ? toPaidWith(saved) : payWithNew(method, sale, paper))),
  });
}

const toPaidWith = ({ id: cardId, cardNo, gateway, payType }: SavedCard) => ({ cardId, cardNo, gateway, transaction: { payType } });

function payWithNew(method: CardMethod, { userId, payment: option }: Sale, { lastDigits, callbacks }: Paper) {
  const cardNo = mask(lastDigits);
  if (method === 'ONEPAY_AP') return {};
  // The form contains the customer's choice; gateways without a form use the order's.
  const payOption = method === 'CARD' ? callbacks.payOption : option?.payOption;
  const kind = method === 'CARD' ? ({ payType: callbacks.payType === 'DC' ? 'DC' : 'IC', gateway: 'EPAY' } as const) : kindsOfCards[method];
  const isWanted = payOption === 'PAY_AND_CREATE_TOKEN' || payOption === 'PAY_WITH_RETURNED_TOKEN';
  const saved = isWanted && saveCard(userId, { cardNo, ...kind });
  return saved ? toPaidWith(saved) : { cardNo, gateway: kind.gateway };
}

type Way = (sale: Sale, till: Till) => PaymentParams;

const askOnPage =
  (method: CardMethod): Way =>
  (sale, till) => ({ redirectUrl: `//wallets/wallets/${askCard(method, sale, till)}` });

/** For the gateway that the app opens with a form. */
const askByForm: Way = (sale, till) => {
  const { csId = '', payment: option } = sale;
  const token = askCard('CARD', sale, till);
  return {
    domain: '//wallets',
    merId: 'ZORBIN',
    invoiceNo: csId,
    merTrxId: csId,
    notiUrl: '',
    merchantToken: token,
    timeStamp: String(Date.now()),
    amount: till.amount,
    ...(option?.cardId && { payOption: option.payOption as CardPayTypes, payToken: option.cardId }),
  };
};

const ways: Readonly<Record<string, Way>> = {
  MOMO: (sale, till) => ({ isReAuth: true, deeplink: `momo://app?action=payWithApp&token=${askWallet('MOMO', sale, till)}` }),
  ZALO: (sale, till) => ({ zptranstoken: askWallet('ZALO', sale, till), description: `ZORBIN ${sale.csId}` }),
  VNP: (sale, till) => ({ vnpUrl: `https://pay.vnpay.example/pay?token=${askWallet('VNP', sale, till)}` }),
  VNPW: (sale, till) => ({ vnpwQrContent: askWallet('VNPW', sale, till) }),
  CARD: askByForm,
  ONEPAY_CC: askOnPage('ONEPAY_CC'),
  ONEPAY_AP: askOnPage('ONEPAY_AP'),
  ZALOPAY_NAPAS: askOnPage('ZALOPAY_NAPAS'),
  APPOTA: (sale, till) => ({ paymentUrl: `appotapay://pay?token=${askWallet('APPOTA', sale, till)}` }),
};
