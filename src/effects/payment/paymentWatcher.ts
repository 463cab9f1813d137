import { call, put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { getConfigs } from '@/effects/app/configs';
import { chooseSavedCard } from '@/effects/checkout/afterOrder';
import { cancelWaitingOrder } from '@/effects/payment/cancelWaitingOrder';
import { bookings, orders } from '@/effects/payment/purchases';
import { addCard, deleteCard, loadSavedPayments, unlinkApp } from '@/effects/payment/savedPayments';
import { showReturned } from '@/effects/payment/showReturned';
import { startPayment } from '@/effects/payment/startPayment';
import { linkMomo, linkViettelPay, takeLinkedMomo } from '@/effects/payment/walletLinks';
import { every, latest, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { ExpressBooking } from '@/model/express/booking';
import { getDocs } from '@/model/page';
import { alert } from '@/platform/messages/alert';
import { setItem } from '@/platform/storage/storedItems';
import { paymentService } from '@/services/PaymentService';
import { selectUserId } from '@/store/account/auth';
import { continueAfterPayment } from '@/store/checkout/actions';
import { continueAfterPayment as continueBooking } from '@/store/express/actions';
import {
  addDCCardLink,
  addICCardLink,
  cancelPaymentProcessing,
  deleteLinkedApp,
  deleteUserCard,
  getLinkAccountMomo,
  getLinkAccountViettelPay,
  getPaymentPromotions,
  getSavedPayments,
  receivedEWalletPaymentInfo,
  receivedMomoPaymentInfo,
  receivedVnpwPaymentInfo,
  refreshPaymentConfigs,
  requestPayment,
  updateDCCardSaveChecked,
  updateICCardSaveChecked,
} from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectAllInProgress } from '@/store/payment/payment';

export function* paymentWatcher() {
  yield* every(requestPayment.request, (order) => startPayment(orders, order));
  yield* every(requestPayment.success, (order) => put(continueAfterPayment({ order })));
  yield* every(expressPayment.requestPayment.request, (booking) => startPayment(bookings, booking));
  yield* every(expressPayment.requestPayment.success, finishBooking);
  yield* every([receivedMomoPaymentInfo, receivedVnpwPaymentInfo, receivedEWalletPaymentInfo], takeLateReturn);
  yield* leading(cancelPaymentProcessing, alertOnFailure(cancelWaitingOrder));

  yield* latest(getSavedPayments, loadSavedPayments);
  yield* leading(deleteUserCard, alertOnFailure(deleteCard));
  yield* leading(deleteLinkedApp, alertOnFailure(unlinkApp));
  yield* latest(addICCardLink, alertOnFailure(addCard('ONEPAY_CC')));
  yield* latest(addDCCardLink, alertOnFailure(addCard('ZALOPAY_NAPAS')));
  yield* latest(getLinkAccountMomo.request, alertOnFailure(linkMomo));
  yield* latest(getLinkAccountMomo.success, takeLinkedMomo);
  yield* latest(getLinkAccountViettelPay, alertOnFailure(linkViettelPay));

  yield* latest(getPaymentPromotions, loadPromotions);
  yield* latest(refreshPaymentConfigs, getConfigs);
  yield* latest(updateICCardSaveChecked, (checked) => call(() => setItem('cardSaveChecked', checked)));
  yield* latest(updateDCCardSaveChecked, (checked) => call(() => setItem('dcCardSaveChecked', checked)));
}

/** The next parcel is paid by the same card. */
function* finishBooking(booking: ExpressBooking) {
  yield* chooseSavedCard(booking);
  yield* put(continueBooking({ booking }));
}

/** A link back from a wallet. A payment under way handles its own; any other link is an old one, or the app has been restarted since. */
function* takeLateReturn({ orderId: id }: { readonly orderId: string }) {
  const userId = yield* select(selectUserId);
  const underWay = yield* select(selectAllInProgress);
  if (!userId || underWay.some((paid) => paid.id === id)) return;
  // Wallets call every purchase an order, so the id may also be a parcel's.
  const isKnown = (yield* showReturned(orders, { userId, id })) || (yield* showReturned(bookings, { userId, id }));
  if (!isKnown && underWay.length > 0) yield* call(alert, { message: translate('alert.message.order_disappeared') });
}

function* loadPromotions() {
  return getDocs(yield* apiCall(paymentService.getPaymentPromotions));
}
