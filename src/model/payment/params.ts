import type { CardPayTypes, Payment, PaymentMethodTypes } from '@/model/payment/method';

/** What the service gives an order or a parcel booking along, so that its provider can be paid. Which fields there are depends on the method. */
export type PaymentParams = {
  /** MoMo wants to see the customer before it pays. */
  readonly isReAuth?: boolean;
  /** Opens MoMo for that. */
  readonly deeplink?: string;
  readonly zptranstoken?: string;
  readonly description?: string;
  readonly vnpUrl?: string;
  /** Handed to the app of the VNPAY wallet. */
  readonly vnpwQrContent?: string;
  /** Opens the Appota wallet. */
  readonly paymentUrl?: string;
  /** The gateway's page for OnePay, Apple Pay and ZaloPay's Napas cards. */
  readonly redirectUrl?: string;

  // Fields of the form that the card gateway is opened with.
  readonly domain?: string;
  readonly merId?: string;
  readonly invoiceNo?: string;
  readonly notiUrl?: string;
  readonly merchantToken?: string;
  readonly timeStamp?: string;
  readonly merTrxId?: string;
  readonly amount?: number | string;
  readonly payOption?: CardPayTypes;
  readonly payToken?: string;
};

/** An order or a parcel booking, as far as its payment looks at it. */
export type Payable = {
  readonly id: string;
  readonly userId: string;
  readonly status: string;
  readonly payment?: Payment | null;
  readonly paymentParams?: PaymentParams | null;
};

/** It still waits for its money. */
export const isUnpaid = ({ status }: Payable) => status === 'PROCESSING';
export const isGone = ({ status }: Payable) => status === 'DELETED' || status === 'CANCELED';

/** What a method gives to those who pay with it. */
export type PaymentPromotion = { readonly method: PaymentMethodTypes; readonly content: string };

/** The page of a gateway on which a card is entered, to be saved without paying. */
export type AddCardPage = { readonly redirectUrl: string; readonly paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS' };

/** What ViettelPay's own page needs to link a wallet. The app hands it on without reading it. */
export type ViettelPayLinkParams = Readonly<
  Record<
    | 'merchant_msisdn'
    | 'sender_msisdn'
    | 'merchant_code'
    | 'order_id'
    | 'version'
    | 'type'
    | 'daily_amount_limit'
    | 'trans_amount_limit'
    | 'pageSuccess'
    | 'pageError'
    | 'pageResult',
    string
  >
>;
