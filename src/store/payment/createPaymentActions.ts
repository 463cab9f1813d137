import { createAction } from '@reduxjs/toolkit';
import type { Payable } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';

/** What orders and parcel bookings have in common when they are paid. Each has these actions under a name of its own. */
export const createPaymentActions = <Paid extends Payable>(domain: string) => ({
  /**
   * Takes what has just been created to its way of paying. It succeeds when the money has come, or comes later by itself.
   * A failure names its reason for analytics.
   */
  requestPayment: asyncAction<Paid, Paid>(`${domain} REQUEST_PAYMENT`),
  setPaymentInProgress: createAction<Paid>(`${domain} SET_PAYMENT_IN_PROGRESS`),

  // The ways of paying that lead through somebody else's page or app.
  requestCardPaymentProcess: createAction<Paid>(`${domain} REQUESET_CARD_PAYMENT_PROCESS`),
  requestMomoPaymentProcess: createAction<Paid>(`${domain} REQUESET_MOMO_PAYMENT_PROCESS`),
  requestVnpPaymentProcess: createAction<Paid>(`${domain} REQUESET_VNP_PAYMENT_PROCESS`),
  requestVnpwPaymentProcess: createAction<Paid>(`${domain} REQUESET_VNPW_PAYMENT_PROCESS`),
  requestZaloPaymentProcess: createAction<Paid>(`${domain} REQUESET_ZALO_PAYMENT_PROCESS`),

  /** The customer gives the payment up on the screen that waits for the wallet. */
  closePaymentView: createAction(`${domain} CLOSE_PAYMENT_VIEW`),
  /** That screen has gone, whatever the reason. */
  leavePaymentView: createAction(`${domain} LEAVE_PAYMENT_VIEW`),

  /** The customer gives up what still waits for its money. Takes its id. */
  cancelPaymentProcessing: asyncAction<string>(`${domain} CANCEL_PAYMENT_PROCESSING`),
});
