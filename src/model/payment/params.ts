import type { CardPayTypes, Payment, PaymentMethodTypes } from '@/model/payment/method';

/** The service's data with which the app pays an order or parcel. The fields depend on the method. */
export type PaymentParams = {
  /** The customer has to confirm in MoMo before it pays. */
  readonly isReAuth?: boolean;
  /** The link that opens MoMo for that. */
  readonly deeplink?: string;
  readonly zptranstoken?: string;
  readonly description?: string;
  readonly vnpUrl?: string;
  /** For the app of the VNPAY wallet. */
  readonly vnpwQrContent?: string;
  /** The link that opens the Appota wallet. */
  readonly paymentUrl?: string;
  /** The gateway's page for OnePay, Apple Pay and ZaloPay's Napas cards. */
  readonly redirectUrl?: string;

  // The fields of the form for the card gateway.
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

/** What orders and parcel bookings have in common for their payment. */
export type Payable = {
  readonly id: string;
  readonly userId: string;
  readonly status: string;
  readonly payment?: Payment | null;
  readonly paymentParams?: PaymentParams | null;
};

/** It hasn't been paid yet. */
export const isUnpaid = ({ status }: Pick<Payable, 'status'>) => status === 'PROCESSING';
export const isGone = ({ status }: Pick<Payable, 'status'>) => status === 'DELETED' || status === 'CANCELED';

export type PaymentPromotion = { readonly method: PaymentMethodTypes; readonly content: string };

/** The page of a gateway on which a card is entered, to be saved without paying. */
export type AddCardPage = { readonly redirectUrl: string; readonly paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS' };

/** The parameters for ViettelPay's page that links a wallet. The app passes them on unchanged. */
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
