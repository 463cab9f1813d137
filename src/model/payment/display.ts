import { type TextKey, translate } from '@/i18n/translate';
import { type Payment, PaymentMethodTypes, paymentToPaymentMethodTypes, type SavedCard } from '@/model/payment/method';
import { getPriceText } from '@/model/price';

/** `icon` is a name of the icon set. */
export type PaymentDisplay = { readonly icon: string; readonly title: string; readonly method: PaymentMethodTypes };

const rows = {
  CASH: ['Cash', 'payment_cash'],
  CASH_BY_RECIPIENT: ['Cash', 'payment_cash'],
  POSTPAID: ['PostPaid', 'common.postpaid'],
  DC: ['Atm', 'payment_atm'],
  IC: ['Card', 'payment_card'],
  ONEPAY_CC: ['Card', 'payment_card'],
  MOMO: ['Momo', 'payment_momo'],
  ZALO: ['Zalo', 'payment_zalo'],
  ZALOPAY_NAPAS: ['Atm', 'payment_zalo_napas'],
  VNP: ['VNP', 'payment_vnp'],
  VNPW: ['VNPW', 'payment_vnpw'],
  VTP: ['VTP', 'payment_vtp'],
  SAVED: ['Card', undefined],
  ONEPAY_AP: ['ApplePayWithBorder', 'payment_apple_pay'],
  APPOTA: ['APPOTA', 'payment_appota'],
} as const satisfies Record<PaymentMethodTypes, readonly [icon: string, title: TextKey | undefined]>;

/** A parcel can be paid in cash by the sender or the receiver. */
const expressTitles = { CASH: 'express.cash_by_sender', CASH_BY_RECIPIENT: 'express.cash_by_recipient' } as const;

/** How a payment method is shown; nothing for one that the app doesn't know. */
export function getPaymentMethodByType(method: PaymentMethodTypes, isExpress = false): PaymentDisplay | undefined {
  if (!(method in rows)) return undefined;
  const [icon, ownTitle] = rows[method];
  const title = isExpress && (method === 'CASH' || method === 'CASH_BY_RECIPIENT') ? expressTitles[method] : ownTitle;
  return { icon, title: title ? translate(title) : '', method: method === 'SAVED' ? 'IC' : method };
}

/** How a saved card is shown, besides its number. */
export const getCardDisplay = ({ payType }: SavedCard) => getPaymentMethodByType(payType === 'DC' ? 'DC' : 'IC');

/** What an order or a parcel booking costs, and how it is paid: "85.000đ (Momo)". */
export function getPaidText(amount: number | undefined, payment: Payment | null | undefined, isExpress = false) {
  const price = getPriceText(amount);
  const method = getPaymentMethodByData(payment, isExpress)?.title;
  return price && method ? `${price} (${method})` : price || method;
}

/** How the payment of an order or a parcel booking is shown. */
export function getPaymentMethodByData(payment: Payment | null | undefined, isExpress = false) {
  if (!payment) return getPaymentMethodByType(PaymentMethodTypes.CASH, isExpress);
  const method = paymentToPaymentMethodTypes(payment);
  return method && getPaymentMethodByType(method, isExpress);
}
