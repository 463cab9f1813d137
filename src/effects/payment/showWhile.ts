import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentPage } from '@/navigation/routes/payment';
import { logoutFailure, logoutSuccess } from '@/store/account/actions';

/** When a session runs out, the payment's screen stays until the app goes home. The checkout below would say that the basket is empty. */
const signOuts = [logoutSuccess.type, logoutFailure.type];

/**
 * Shows a payment's screen while it is paid, or until the customer signs out.
 * An order and a parcel can be paid at the same time on screens of the same name.
 */
export function* showWhile<Ending>(page: PaymentPage, isExpress: boolean, pay: () => SagaGenerator<Ending>) {
  NavigationService.push(page, { isExpress });
  try {
    const { ending, hasLeft } = yield* race({ ending: call(pay), hasLeft: take(signOuts) });
    if (hasLeft) throw CommonError.SESSION_ENDED;
    return ending as Ending;
  } finally {
    NavigationService.dismiss(page, { isExpress });
  }
}
