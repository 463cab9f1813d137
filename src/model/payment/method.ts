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

/** The gateway that stores a saved card's token. */
const CardGateway = { EPAY: 'EPAY', ONEPAY: 'ONEPAY', ZALOPAY: 'ZALOPAY' } as const;
type CardGateway = (typeof CardGateway)[keyof typeof CardGateway];

export type SavedCard = {
  readonly id: string;
  /** All but the last digits are masked. */
  readonly cardNo: string;
  readonly payType: PaymentMethodTypes;
  readonly gateway: CardGateway;
};

/** A linked wallet, which pays without being opened. */
export type LinkedApp = { readonly id: string; readonly name: PaymentMethodTypes; readonly account: string };

export type SavedPayments = { readonly cards: readonly SavedCard[]; readonly linkedApps: readonly LinkedApp[] };

/** What a card payment does with the card's token. */
export const CardPayTypes = {
  CREATE_IC: 'PAY_AND_CREATE_TOKEN',
  PAY_IC: 'PAY_WITH_TOKEN',
  CREATE_DC: 'PAY_WITH_RETURNED_TOKEN',
  PAY_DC: 'PURCHASE_OTP',
  DEFAULT: '',
} as const;
export type CardPayTypes = (typeof CardPayTypes)[keyof typeof CardPayTypes];

/** Sent with the id of the linked wallet that pays. */
export const LinkedAppTypes = { VTP: 'PAY_WITH_LINKED_APP' } as const;
export type LinkedAppTypes = (typeof LinkedAppTypes)[keyof typeof LinkedAppTypes];

/** How an order or a parcel booking is paid. */
export type Payment = {
  readonly method: PaymentTypes;
  readonly transaction?: { readonly payType?: PaymentMethodTypes } | null;
  readonly payOption?: CardPayTypes | LinkedAppTypes;
  /** The gateway of the card that has paid, if one has. */
  readonly gateway?: CardGateway;
  readonly cardNo?: string;
  /** Set once the card is saved. */
  readonly cardId?: string;
};

/** The service's name for the chosen method. Cards that are entered later have none. */
export function getPaymentType(method: PaymentMethodTypes, card?: SavedCard | null): PaymentTypes | undefined {
  if (method === 'DC' || method === 'IC' || method === 'SAVED') return card?.gateway === 'ONEPAY' ? 'ONEPAY_CC' : 'CARD';
  return method === 'POSTPAID' ? undefined : method;
}

/** The service's payment method for the cards of each gateway. */
const cardMethods = { EPAY: 'CARD', ONEPAY: 'ONEPAY_CC', ZALOPAY: 'ZALOPAY_NAPAS' } as const satisfies Record<CardGateway, PaymentTypes>;
export const getCardMethod = ({ gateway }: SavedCard) => cardMethods[gateway];

/** The method with which an order or parcel was paid; null if the app doesn't know it. */
export function paymentToPaymentMethodTypes({ method, transaction }: Payment): PaymentMethodTypes | null | undefined {
  if (!(method in PaymentTypes)) return null;
  const type = PaymentTypes[method];
  if (type !== 'CARD') return type;
  return transaction?.payType && PaymentMethodTypes[transaction.payType];
}

/** For each kind of card, whether a new one is saved when it pays. */
export type SaveChoices = { readonly icCardSaveChecked: boolean; readonly dcCardSaveChecked: boolean; readonly zaloNapasSaveChecked: boolean };
const saveChoices: Partial<Record<PaymentMethodTypes, keyof SaveChoices>> = {
  IC: 'icCardSaveChecked',
  ONEPAY_CC: 'icCardSaveChecked',
  DC: 'dcCardSaveChecked',
  ZALOPAY_NAPAS: 'zaloNapasSaveChecked',
};
/** Undefined for methods that save no card. */
export const getSaveChoice = (method: PaymentMethodTypes) => saveChoices[method];

/** Whether the wallet has to be linked to the account before it can pay. */
export const isLinkableMethod = (method: PaymentMethodTypes): method is 'MOMO' | 'VTP' => method === 'MOMO' || method === 'VTP';

export const substrCardNumber = (cardNo = '') => cardNo.slice(-4);

/** The groups of saved payments: cards, linked wallets, and the button to add one. */
export const SectionType = { CARD: 'CARD', APP: 'APP', ETC: 'ETC' } as const;
export type SectionType = (typeof SectionType)[keyof typeof SectionType];
