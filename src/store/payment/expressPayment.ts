import type { Payable } from '@/model/payment/params';
import { asyncAction } from '@/store/asyncAction';
import { createPaymentActions } from '@/store/payment/createPaymentActions';

/** How parcel bookings are paid. */
export const expressPayment = {
  ...createPaymentActions<Payable>('[EXPRESS_PAYMENT]'),
  /** Cancels the booking that is being paid. */
  cancelPayment: asyncAction('[EXPRESS_PAYMENT] CANCEL_PAYMENT'),
};
