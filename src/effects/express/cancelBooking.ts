import { put } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { translate } from '@/i18n/translate';
import { getFailureText, isRefusal, toFailure } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { expressService } from '@/services/ExpressService';
import { type cancelBooking, getBooking, getOngoingBookings } from '@/store/express/actions';

type Question = Parameters<typeof cancelBooking.request>[0];

/** Also after a failure the booking is loaded again, because its status may have changed. */
export function* sendCancel({ id, reason }: Question) {
  try {
    yield* apiCall(expressService.cancelBooking, id, reason);
  } catch (error) {
    const failure = toFailure(error);
    if (isRefusal(failure)) explainRefusal(getFailureText(failure));
    else alertFailure(failure);
    throw error;
  } finally {
    yield* put(getBooking.request({ id }));
    yield* put(getOngoingBookings.request());
  }
}

function explainRefusal(message?: string) {
  const title = translate('express.unable_to_cancel_booking_now');
  void alert({ title, message, buttons: [{ text: translate('common.got_it') }] });
}
