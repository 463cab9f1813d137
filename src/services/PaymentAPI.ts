import { CommonError } from '@/model/errors';
import { API, type ErrorAnswer } from '@/services/API';

/** Refusals that the checkout explains with its own texts and actions. */
export const PaymentError = { PAYMENT_INSUFFICIENT: 'PAYMENT_INSUFFICIENT_ERROR', FRAUD_ORDER_ERROR: 'FRAUD_ORDER_ERROR' } as const;
export const RiderTipError = { RIDER_TIP_DISABLED: 'RIDER_TIP_DISABLE' } as const;
export const AddCardError = { ADD_CARD_DISABLED: 'ADD_CARD_DISABLE' } as const;

/** The base of the services for ordering and paying. */
export class PaymentAPI extends API {
  /** A gateway's time-out is treated like one of the app: the order may exist. */
  protected override handlePriorityError({ status }: ErrorAnswer) {
    if (status === 503 || status === 504) throw CommonError.REQUEST_TIMEOUT;
  }
}
