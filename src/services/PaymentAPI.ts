import { CommonError } from '@/model/errors';
import { API, type ErrorAnswer } from '@/services/API';

/** Refusals that the checkout explains in words and deeds of its own. */
export const PaymentError = { PAYMENT_INSUFFICIENT: 'PAYMENT_INSUFFICIENT_ERROR', FRAUD_ORDER_ERROR: 'FRAUD_ORDER_ERROR' } as const;
export const RiderTipError = { RIDER_TIP_DISABLED: 'RIDER_TIP_DISABLE' } as const;
export const AddCardError = { ADD_CARD_DISABLED: 'ADD_CARD_DISABLE' } as const;

/** Base of the services that order and pay. */
export class PaymentAPI extends API {
  /** A gateway that gives up counts like a client that has waited too long: whether the order was made is open. */
  protected override handlePriorityError({ status }: ErrorAnswer) {
    if (status === 503 || status === 504) throw CommonError.REQUEST_TIMEOUT;
  }
}
