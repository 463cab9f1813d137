/** A payment method as the customer chooses it. */
export const PaymentMethodTypes = {
  CASH: 'CASH',
  POSTPAID: 'POSTPAID',
  DC: 'DC',
  IC: 'IC',
  ONEPAY_CC: 'ONEPAY_CC',
  MOMO: 'MOMO',
  ZALO: 'ZALO',
  VNP: 'VNP',
  VNPW: 'VNPW',
  VTP: 'VTP',
  SAVED: 'SAVED',
  ONEPAY_AP: 'ONEPAY_AP',
  ZALOPAY_NAPAS: 'ZALOPAY_NAPAS',
  CASH_BY_RECIPIENT: 'CASH_BY_RECIPIENT',
  APPOTA: 'APPOTA',
} as const;
export type PaymentMethodTypes = (typeof PaymentMethodTypes)[keyof typeof PaymentMethodTypes];

/** A payment method as the service knows it. */
export const PaymentTypes = {
  DEFAULT: 'CASH',
  CASH: 'CASH',
  POSTPAID: 'POSTPAID',
  CARD: 'CARD',
  ONEPAY_CC: 'ONEPAY_CC',
  MOMO: 'MOMO',
  ZALO: 'ZALO',
  VNP: 'VNP',
  VNPW: 'VNPW',
  VTP: 'VTP',
  ONEPAY_AP: 'ONEPAY_AP',
  ZALOPAY_NAPAS: 'ZALOPAY_NAPAS',
  CASH_BY_RECIPIENT: 'CASH_BY_RECIPIENT',
  APPOTA: 'APPOTA',
} as const;
export type PaymentTypes = (typeof PaymentTypes)[keyof typeof PaymentTypes];

/** Who holds the token of a saved card. */
export const CardGateway = { EPAY: 'EPAY', ONEPAY: 'ONEPAY', ZALOPAY: 'ZALOPAY' } as const;
export type CardGateway = (typeof CardGateway)[keyof typeof CardGateway];

export type SavedCard = {
  readonly id: string;
  /** All but the last digits are masked. */
  readonly cardNo: string;
  readonly payType: PaymentMethodTypes;
  readonly gateway: CardGateway;
};

/** How an order or a parcel booking is paid. */
export type Payment = {
  readonly method: PaymentTypes;
  readonly transaction?: { readonly payType?: PaymentMethodTypes } | null;
};

/** What the service calls the customer's choice; it has no name for a post-paid one. */
export function getPaymentType(method: PaymentMethodTypes, card?: SavedCard | null): PaymentTypes | undefined {
  if (method === 'DC' || method === 'IC' || method === 'SAVED') return card?.gateway === 'ONEPAY' ? 'ONEPAY_CC' : 'CARD';
  return method === 'POSTPAID' ? undefined : method;
}
