/*
 * Connects checkout, basket, account and app events to the sagas that handle them. checkoutWatcher
 * registers the listeners in order, and handlers receive an action's payload rather than the
 * action itself. Most of the work happens in imported effects, while the small helpers below
 * decide whether an event calls for anything and put a follow-up action. The search for lost
 * orders has several triggers, which all meet in finishSentOrders.request.
 */
import { call, fork, put, select } from 'typed-redux-saga';
import { afterOrder, emptyAfterSignIn, emptyOrderedBaskets, emptyReturnedBaskets } from '@/effects/checkout/afterOrder';
import { priceChangedLine, removeLine } from '@/effects/checkout/changeLines';
import { checkBasket, checkBasketOf } from '@/effects/checkout/checkBasket';
import { findSentOrders } from '@/effects/checkout/finishSentOrders';
import { followBasketPrices } from '@/effects/checkout/followBasketPrices';
import { forgetChoices, keepChoices, keepOverSignUp, restoreChoices, takeUpChoices } from '@/effects/checkout/keepChoices';
import { placeOrder } from '@/effects/checkout/placeOrder';
import { recommendDishes } from '@/effects/checkout/recommendDishes';
import { forgetRecommended } from '@/effects/checkout/recommendedOrders';
import { every, latest, leading } from '@/effects/watch';
import type { User } from '@/model/account/user';
import { AppStateTypes } from '@/model/app/appState';
import { type Failure, isUnanswered } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { getMe, getMyStatus, sessionEnds, signIns } from '@/store/account/actions';
import { appStateChange, changeNavigationState, changeNetworkState } from '@/store/app/actions';
import { getListBaskets, tryRemoveBasketItem, updateToBasket } from '@/store/basket/actions';
import {
  checkTooFastReorder,
  continueAfterPayment,
  finishSentOrders,
  getRecommendedDishes,
  order,
  resetTryToReorderError,
  resumeChoices,
  tryToReorderFailure,
  validateOrder,
  validateOrderTemp,
} from '@/store/checkout/actions';
import { selectLastOrderedAt } from '@/store/checkout/common';
import { getOngoingOrderList } from '@/store/order/actions';
import { getDifference } from '@/utils/date';

export function* checkoutWatcher() {
  // Forked so that the lines below can run meanwhile. The fork stays attached: an uncaught error
  // in it aborts this whole saga, and cancelling this saga cancels it too.
  yield* fork(followBasketPrices);
  yield* latest(appStateChange, keepChoices);
  yield* every(order.success, forgetChoices);
  yield* every(changeNavigationState, keepOverSignUp);
  // Runs inline, not as a listener: nothing below is registered until it returns, and an error
  // thrown here would keep those listeners from starting.
  yield* restoreChoices();
  yield* every(resumeChoices, takeUpChoices);
  yield* latest(validateOrder.request, checkBasket);
  yield* latest(validateOrderTemp.request, checkBasketOf);
  yield* latest(updateToBasket, priceChangedLine);
  yield* latest(tryRemoveBasketItem, removeLine);
  yield* latest(getRecommendedDishes, recommendDishes);
  yield* latest(checkTooFastReorder, holdBackSoonOrder);
  yield* leading(order.request, placeOrder);
  yield* every(continueAfterPayment, finishOrder);
  // Home is shown, the phone is online again, the customer comes back from a wallet, or the checkout has got an answer:
  // good moments to finish lost orders.
  yield* every([getMyStatus, changeNetworkState, appStateChange, validateOrder.success, validateOrderTemp.success], lookForSentOrders);
  yield* every(order.failure, lookAfterFailure);
  yield* leading(finishSentOrders, findSentOrders);
  yield* every(getOngoingOrderList.success, emptyOrderedBaskets);
  yield* leading(getListBaskets.success, emptyReturnedBaskets);
  yield* latest(signIns, emptyAfterSignIn);
  yield* every(getMe.success, tellCouponFilter);
  // The arrow drops the payload, so forgetRecommended is called without arguments.
  yield* every(sessionEnds, () => call(forgetRecommended));
}

/**
 * The triggers carry different payloads, hence unknown. Only a move to background or inactive is
 * filtered out; any other value starts the search.
 */
function* lookForSentOrders(news: unknown) {
  const isLeaving = news === AppStateTypes.background || news === AppStateTypes.inactive;
  if (!isLeaving) yield* put(finishSentOrders.request());
}

/** A lost order can be why the next one is refused. */
function* lookAfterFailure(failure: Failure) {
  // A failure that counts as unanswered starts no search here.
  if (!isUnanswered(failure)) yield* put(finishSentOrders.request());
}

const MINUTES_BETWEEN_ORDERS = 10;

/** Asks before an order that follows soon after the last one, which may be a mistake. */
function* holdBackSoonOrder() {
  const lastOrderedAt = yield* select(selectLastOrderedAt);
  if (!lastOrderedAt) return;
  // The absolute value makes the order of the two times irrelevant: -4 and 4 both give 4, which
  // holds the order back, while 11 clears the error. Exactly 10 still counts as too soon.
  const minutes = Math.abs(getDifference(lastOrderedAt, Date.now(), 'minute'));
  yield* put(minutes <= MINUTES_BETWEEN_ORDERS ? tryToReorderFailure('Too fast reorder') : resetTryToReorderError());
}

/**
 * Renamed to placed because order is already the imported action.
 */
const finishOrder = ({ order: placed }: ReturnType<typeof continueAfterPayment>['payload']) => afterOrder(placed);

function* tellCouponFilter({ canFilterCoupon, segment }: User) {
  // The screen is read when the user data arrives, so a load finishing on another screen sends no
  // event.
  if (NavigationService.getCurrentScreenName() === 'Basket') yield* call(sendEvent, 'Check user can filter coupons', { canFilterCoupon, segment });
}
