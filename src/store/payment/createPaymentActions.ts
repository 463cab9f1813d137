import { createAction } from '@reduxjs/toolkit';
import type { GatewayResult } from '@/model/payment/cardResult';
import type { Payable } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';

const take = <Paid>(payload: Paid) => ({ payload });

/** The actions that paying for orders and for parcels have in common. Each has its own types. */
export const createPaymentActions = <Paid extends Payable>(domain: string, checkoutDomain: string) => ({
  /**
   * Starts the payment of a new purchase. Succeeds when it is paid, or will be without a further step.
   * A failure names its reason for analytics.
   */
  requestPayment: asyncAction<Paid, Paid>(`${domain} REQUEST_PAYMENT`),
  setPaymentInProgress: createAction(`${domain} SET_PAYMENT_IN_PROGRESS`, take<Paid>),

  // Payments on another company's page or in its app.
  requestCardPaymentProcess: createAction(`${domain} REQUESET_CARD_PAYMENT_PROCESS`, take<Paid>),
  requestMomoPaymentProcess: createAction(`${domain} REQUESET_MOMO_PAYMENT_PROCESS`, take<Paid>),
  requestVnpPaymentProcess: createAction(`${domain} REQUESET_VNP_PAYMENT_PROCESS`, take<Paid>),
  requestVnpwPaymentProcess: createAction(`${domain} REQUESET_VNPW_PAYMENT_PROCESS`, take<Paid>),
  requestZaloPaymentProcess: createAction(`${domain} REQUESET_ZALO_PAYMENT_PROCESS`, take<Paid>),

  /** The end of a card gateway's page: with the gateway's result, or null when the customer has closed it. */
  payPgSuccess: createAction(`${checkoutDomain} PAY_PG_SUCCESS`),
  payPgFail: createAction<{ readonly result: GatewayResult | null }>(`${checkoutDomain} PAY_PG_FAILURE`),

  /** The customer cancels the payment on the screen that waits for the wallet. */
  closePaymentView: createAction(`${domain} CLOSE_PAYMENT_VIEW`),
  /** That screen has closed, by a button or by the phone's way back. */
  leavePaymentView: createAction(`${domain} LEAVE_PAYMENT_VIEW`),
});

export type PaymentActions<Paid extends Payable> = ReturnType<typeof createPaymentActions<Paid>>;
