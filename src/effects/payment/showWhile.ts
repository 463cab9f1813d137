import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentPage } from '@/navigation/routes/payment';
import { expireRefreshTokenSuccess, sessionEnds } from '@/store/account/actions';

/**
 * Shows a payment's screen while it is paid, or until the session ends.
 * An order and a parcel can be paid at the same time on screens of the same name.
 */
export function* showWhile<Ending>(page: PaymentPage, isExpress: boolean, pay: () => SagaGenerator<Ending>) {
  NavigationService.push(page, { isExpress });
  let hasRunOut = false;
  try {
    const { ending, end } = yield* race({ ending: call(pay), end: take(sessionEnds.map(({ type }) => type)) });
    hasRunOut = expireRefreshTokenSuccess.match(end);
    if (end) throw CommonError.SESSION_ENDED;
    return ending as Ending;
  } finally {
    // When a session runs out, the screen stays until the app goes home. The checkout below would say that the basket is empty.
    if (!hasRunOut) NavigationService.dismiss(page, { isExpress });
  }
}
