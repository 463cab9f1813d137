import { call, put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { getConfigs } from '@/effects/app/configs';
import { cancelWaitingOrder } from '@/effects/payment/cancelWaitingOrder';
import { countFailedPayment } from '@/effects/payment/countFailedPayment';
import { cancelPayment, showReturnedOrder } from '@/effects/payment/endPayment';
import { addCard, deleteCard, loadSavedPayments, unlinkApp } from '@/effects/payment/savedPayments';
import { linkMomo, linkViettelPay, takeLinkedMomo } from '@/effects/payment/walletLinks';
import { every, latest, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import type { PaymentTypes } from '@/model/payment/method';
import { MomoPaymentResult, PAYMENT_FAILED } from '@/model/payment/results';
import { alert } from '@/platform/alert';
import { setItem } from '@/platform/storedItems';
import { captureException } from '@/platform/vendors/crashReports';
import { paymentService } from '@/services/PaymentService';
import { selectUserId } from '@/store/account/auth';
import { continueAfterPayment, order as placing } from '@/store/checkout/actions';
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
  orderPayment,
  receivedEWalletPaymentInfo,
  receivedMomoPaymentInfo,
  receivedVnpwPaymentInfo,
  refreshPaymentConfigs,
  requestEWalletPayment,
  requestPayment,
  setPaymentInProgress,
  updateDCCardSaveChecked,
  updateICCardSaveChecked,
} from '@/store/payment/actions';
import { selectInProgress, selectInProgressExpress } from '@/store/payment/payment';

export function* paymentWatcher() {
  yield* every(requestPayment.request, startPayment);
  yield* every(requestPayment.success, (order) => put(continueAfterPayment({ order })));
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

const { requestZaloPaymentProcess, requestCardPaymentProcess, requestMomoPaymentProcess, requestVnpPaymentProcess, requestVnpwPaymentProcess } =
  orderPayment;
const isDone = (order: Order) => requestPayment.success(order, order);

/** Who takes an order on to its payment. */
const ways: Partial<Record<PaymentTypes, (order: Order) => { readonly type: string }>> = {
  CASH: isDone,
  VTP: isDone,
  ZALO: requestZaloPaymentProcess,
  CARD: requestCardPaymentProcess,
  ONEPAY_CC: requestCardPaymentProcess,
  ONEPAY_AP: requestCardPaymentProcess,
  ZALOPAY_NAPAS: requestCardPaymentProcess,
  MOMO(order) {
    if (!order.paymentParams) throw new Error('MoMo says nothing of its payment');
    return order.paymentParams.isReAuth ? requestMomoPaymentProcess(order) : isDone(order);
  },
  VNP: requestVnpPaymentProcess,
  VNPW: requestVnpwPaymentProcess,
  APPOTA: requestEWalletPayment,
};

function* startPayment(order: Order) {
  yield* put(setPaymentInProgress(order));
  const way = order.payment && ways[order.payment.method];
  if (!way) {
    // The service lets it expire.
    yield* fail(order, PAYMENT_FAILED.NO_MATCH_METHOD);
    yield* put(placing.failure(PAYMENT_FAILED.NO_MATCH_METHOD));
    return;
  }
  try {
    yield* put(way(order));
  } catch (error) {
    captureException(error);
    yield* fail(order, PAYMENT_FAILED.EXCEPTION_START_PROCESS);
    yield* cancelPayment(order);
  }
}

function* fail(order: Order, reason: string) {
  yield* put(requestPayment.failure(reason, order));
  countFailedPayment(order, reason);
  void alert({ message: translate('alert.message.error') });
}

/** Whoever pays here hears it too. For any other order the link is an old one, or the app has been started anew since. */
function* takeLateReturn({ orderId, resultCode }: { readonly orderId: string; readonly resultCode?: string }) {
  const userId = yield* select(selectUserId);
  const isPaying = (yield* select(selectInProgress)) || (yield* select(selectInProgressExpress))?.id === orderId;
  if (userId && !isPaying) yield* showReturnedOrder(userId, orderId, Boolean(resultCode) && resultCode !== MomoPaymentResult.SUCCESS);
}

function* loadPromotions() {
  return (yield* apiCall(paymentService.getPaymentPromotions)).docs;
}
