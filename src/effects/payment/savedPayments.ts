import { call, put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { getConfigs } from '@/effects/app/configs';
import { customerCall } from '@/effects/customerCall';
import { getUserId, requireUserId } from '@/effects/requireUserId';
import { translate } from '@/i18n/translate';
import { CommonError, isInternalError } from '@/model/errors';
import type { LinkedApp, SavedCard, SavedPayments } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { sendEvent } from '@/platform/vendors/analytics';
import { AddCardError } from '@/services/PaymentAPI';
import { paymentService } from '@/services/PaymentService';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectPaymentApp, selectPaymentMethodType } from '@/store/payment/methods';

const chooseCash = () => put(updatePaymentMethod({ paymentMethod: 'CASH' }));

export function* loadSavedPayments() {
  const saved = yield* apiCall(paymentService.getSavedPayments, yield* getUserId());
  yield* keepCardChosen(saved);
  return saved;
}

/** A chosen card that has been deleted can't pay: cash is chosen instead. */
function* keepCardChosen({ cards }: Partial<SavedPayments>) {
  if ((yield* select(selectPaymentMethodType)) !== 'SAVED') return;
  const chosen = yield* select(selectPaymentCard);
  if (!cards?.some(({ id }) => id === chosen?.id)) yield* chooseCash();
}

function* confirmDeletion() {
  const question = {
    title: translate('alert.title.delete_card'),
    message: translate('alert.message.delete_card'),
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
    isDestructive: true,
  };
  if (!(yield* call(ask, question))) throw CommonError.CANCELLED;
}

export function* deleteCard({ id, payType: type }: SavedCard) {
  const userId = yield* requireUserId();
  yield* confirmDeletion();
  const answer = yield* apiCall(paymentService.deleteUserCard, userId, id);
  // An answer that doesn't say which cards are left says nothing about the chosen one.
  const left = answer?.cards ? answer : yield* loadSavedPayments();
  yield* keepCardChosen(left);
  sendEvent('Delete payment method', { type });
  return left;
}

export function* unlinkApp({ id, name: type }: LinkedApp) {
  const userId = yield* requireUserId();
  yield* confirmDeletion();
  const answer = yield* apiCall(paymentService.deleteLinkedApp, userId, id);
  const left = answer?.linkedApps ? answer : yield* loadSavedPayments();
  // A chosen wallet stays chosen only while it is linked.
  const chosen = yield* select(selectPaymentApp);
  if (!left.linkedApps?.some((linked) => linked.id === chosen?.id)) yield* chooseCash();
  sendEvent('Delete payment method', { type });
  return left;
}

/** Loads the address of the page on which a new card is entered, and opens it. */
export const addCard = (paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS') =>
  function* () {
    const isStillThere = NavigationService.markScreen();
    try {
      const { redirectUrl } = yield* customerCall(paymentService.getAddPaymentCardLink, paymentMethod);
      if (!redirectUrl) throw translate('common.error_title');
      if (!isStillThere()) throw CommonError.CANCELLED;
      NavigationService.navigate('AddPaymentWebview');
      return { redirectUrl, paymentMethod };
    } catch (error) {
      if (isInternalError(error) && error.errors?.some(({ code }) => code === AddCardError.ADD_CARD_DISABLED)) yield* getConfigs();
      throw error;
    }
  };
