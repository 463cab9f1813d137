import type { Payable } from '@/model/payment/params';

/** The query parameters of OnePay's last page. */
export const OnePayResultKey = {
  RESPONSE_CODE: 'vpc_TxnResponseCode',
  TRANSACTION_NO: 'vpc_TransactionNo',
  CARD_NO: 'vpc_CardNum',
  AMOUNT: 'vpc_Amount',
  TOKEN_NO: 'vpc_TokenNum',
  VERSION: 'vpc_Version',
} as const;
export const OnePayResultCode = { SUCCESS: '0' } as const;

/** The same for ZaloPay's page for Napas cards. */
export const ZaloPayNapasResultKey = {
  AMOUNT: 'amount',
  APP_ID: 'appid',
  APP_TRANS_ID: 'apptransid',
  BANK_CODE: 'bankcode',
  CHECKSUM: 'checksum',
  DISCOUNT_AMOUNT: 'discountamount',
  PMC_ID: 'pmcid',
  STATUS: 'status',
} as const;
export const ZaloPayNapasResultCode = { SUCCESS: '1' } as const;

export const MomoPaymentResult = { SUCCESS: '9000', TIMEOUT: '1003' } as const;

export const ZaloPaymentResult = { FAIL: '-5', USERCANCEL: '-4', EXCEPTION: '-3', INVALID: '-2', NOTINSTALL: '-1', SUCCESS: '1' } as const;

/** These are numbers: a code that arrives as a text equals none of them. */
export const VnpPaymentResult = { SUCCESS: 0, PROCESSING: 10, USERCANCEL: -1 } as const;

/** The reasons for a failed payment, for analytics. */
export const PAYMENT_FAILED = {
  NO_MATCH_METHOD: '[PAYMENT_ERR] NO_MATCH_METHOD',
  EXCEPTION_START_PROCESS: '[PAYMENT_ERR] EXCEPTION_START_PROCESS',
} as const;

export const ZALO_FAILED = {
  ORDER_NOT_MATCH: '[ZALO_ERR] ORDER_NOT_MATCH',
  PAYMENT_IS_CANCELED: '[ZALO_ERR] PAYMENT_IS_CANCELED',
} as const;

export const ZALO_CANCEL_REASON = {
  USER_CLOSE: '[ZALO_CANCEL] USER_CLOSE',
  TOKEN_INVALID: '[ZALO_CANCEL] TOKEN_INVALID',
  INVALID: '[ZALO_CANCEL] INVALID',
  EXCEPTION: '[ZALO_CANCEL] EXCEPTION',
  USER_CANCEL: '[ZALO_CANCEL] USERCANCEL',
  UNKNOWN: '[ZALO_CANCEL] UNKNOWN',
} as const;
export type ZALO_CANCEL_REASON = (typeof ZALO_CANCEL_REASON)[keyof typeof ZALO_CANCEL_REASON];

export const VnpCancelReason = {
  USER_CLOSE: '[VNP_CANCEL] USER_CANCEL',
  INVALID_URL: '[VNP_CANCEL] INVALID_PAYMENT_URL',
  FAIL_FROM_VNP: '[VNP_CANCEL] FAIL_FROM_VNP',
} as const;
export type VnpCancelReason = (typeof VnpCancelReason)[keyof typeof VnpCancelReason];

/** ZaloPay's result. Its token is spelt differently than the order's. */
export type ZaloPayResponse = { readonly returnCode?: string; readonly zpTranstoken?: string };

export type VnpayResponse = { readonly resultCode?: number };

/** Whether ZaloPay's result belongs to this order: two missing tokens don't count as equal. */
export const zaloPaymentValidationCheck = (order: Payable | null, { zpTranstoken }: ZaloPayResponse) =>
  Boolean(zpTranstoken) && zpTranstoken === order?.paymentParams?.zptranstoken;
