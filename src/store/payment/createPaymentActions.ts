import { createAction } from '@reduxjs/toolkit';
import type { GatewayResult } from '@/model/payment/cardResult';
import type { Payable } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';

const take = <Paid>(payload: Paid) => ({ payload });

/** What orders and parcel bookings have in common when they are paid. Each has these actions under names of its own. */
export const createPaymentActions = <Paid extends Payable>(domain: string, checkoutDomain: string) => ({
  /**
   * Takes what has just been created to its way of paying. It succeeds when the money has come, or comes later by itself.
   * A failure names its reason for analytics.
   */
  requestPayment: asyncAction<Paid, Paid>(`${domain} REQUEST_PAYMENT`),
  setPaymentInProgress: createAction(`${domain} SET_PAYMENT_IN_PROGRESS`, take<Paid>),

  // The ways of paying that lead through somebody else's page or app.
  requestCardPaymentProcess: createAction(`${domain} REQUESET_CARD_PAYMENT_PROCESS`, take<Paid>),
  requestMomoPaymentProcess: createAction(`${domain} REQUESET_MOMO_PAYMENT_PROCESS`, take<Paid>),
  requestVnpPaymentProcess: createAction(`${domain} REQUESET_VNP_PAYMENT_PROCESS`, take<Paid>),
  requestVnpwPaymentProcess: createAction(`${domain} REQUESET_VNPW_PAYMENT_PROCESS`, take<Paid>),
  requestZaloPaymentProcess: createAction(`${domain} REQUESET_ZALO_PAYMENT_PROCESS`, take<Paid>),

  /** How a card gateway's page ended: with the gateway's result, or with none when the customer closed it. */
  payPgSuccess: createAction(`${checkoutDomain} PAY_PG_SUCCESS`),
  payPgFail: createAction<{ readonly result: GatewayResult | null }>(`${checkoutDomain} PAY_PG_FAILURE`),

  /** The customer gives the payment up on the screen that waits for the wallet. */
  closePaymentView: createAction(`${domain} CLOSE_PAYMENT_VIEW`),
  /** That screen has gone, whatever the reason. */
  leavePaymentView: createAction(`${domain} LEAVE_PAYMENT_VIEW`),
});

export type PaymentActions<Paid extends Payable> = ReturnType<typeof createPaymentActions<Paid>>;
