import { createAction } from '@reduxjs/toolkit';
import type { GatewayResult } from '@/model/payment/cardResult';
import type { Payable } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';
import { createPaymentActions } from '@/store/payment/createPaymentActions';

/** How parcel bookings are paid. */
export const expressPayment = {
  ...createPaymentActions<Payable>('[EXPRESS_PAYMENT]'),
  /** Cancels the booking that is being paid. */
  cancelPayment: asyncAction('[EXPRESS_PAYMENT] CANCEL_PAYMENT'),
  /** How a card gateway's page ended: with the gateway's result, or with none when the customer closed it. */
  payPgSuccess: createAction('[EXPRESS] PAY_PG_SUCCESS'),
  payPgFail: createAction<{ readonly result: GatewayResult | null }>('[EXPRESS] PAY_PG_FAILURE'),
};
