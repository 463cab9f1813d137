import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { explainRefusal } from '@/effects/checkout/explainRefusal';
import { translate } from '@/i18n/translate';
import { type CheckoutRequest, getPriceKey } from '@/model/checkout/checkoutRequest';
import type { ValidatedOrder } from '@/model/checkout/validatedOrder';
import { CommonError, type Failure, isPassing, isRefusal, toFailure } from '@/model/errors';
import { fillDiscountedDishData } from '@/model/merchant/dish';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { checkoutService } from '@/services/CheckoutService';
import { unreadable } from '@/services/unreadable';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { checkDeviceId } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket } from '@/store/basket/actions';
import { selectAreBasketsComplete } from '@/store/basket/newBaskets';
import { finishSentOrders, order, setValidatedOrder, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectCheckoutRequest, selectPriceKey } from '@/store/checkout/checkoutRequest';
import { selectSentOrder } from '@/store/checkout/sentOrders';
import { getGroupOrder, updateGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderIsLoading, selectHasUnsentDishes } from '@/store/groupOrder/groupOrder';

type Answers = Pick<typeof validateOrder | typeof validateOrderTemp, 'success' | 'failure'>;

/** With several baskets the one that was priced last is meant. */
export function* checkBasket() {
  if (yield* select(selectIsMultiBasketsEnabled)) yield* put(validateOrderTemp.request(null));
  else yield* check(validateOrder);
}

export function* checkBasketOf(merchantId?: string | null) {
  yield* check(validateOrderTemp, merchantId);
}

const failures: readonly string[] = [validateOrder.failure.type, validateOrderTemp.failure.type];

/** Asks for the price of the basket at the checkout again and waits for it. Throws when the basket can't be ordered. */
export function* priceAnew() {
  yield* put(validateOrder.request());
  const { type, payload } = (yield* take([validateOrder.success.type, validateOrderTemp.success.type, ...failures])) as PayloadAction<Failure | null>;
  if (failures.includes(type)) throw payload ?? CommonError.CANCELLED;
}

/** The customer has left the checkout, or has ordered: the price is no longer needed. An order that is answered late leaves the checkout of another merchant open. */
export const isCheckoutClosed = (action: Action) =>
  (validateOrder.failure.match(action) && action.payload === null) ||
  (order.success.match(action) && (!isCheckoutOpen() || isCheckoutOpen(action.payload.merchantId)));

function* check({ success, failure }: Answers, merchantId?: string | null) {
  const customerId = yield* select(selectUserId);
  const { unread, isLeft } = yield* race({ unread: call(waitForDishes, merchantId), isLeft: take(isCheckoutClosed) });
  if (isLeft) return;
  const data = yield* select(selectCheckoutRequest, merchantId);
  if (yield* hasLost(customerId)) return yield* put(failure(CommonError.SESSION_ENDED, getPriceKey(data)));
  if (unread) return yield* put(failure(unread, getPriceKey(data)));
  const gap = findGap(data);
  if (gap) {
    yield* put(failure(gap.message, getPriceKey(data)));
    yield* call(alert, { message: gap.message });
    if (gap.leaves) NavigationService.dismiss('Basket');
    return;
  }

  const { answer } = yield* race({ answer: call(ask, data), closed: take(isCheckoutClosed) });
  if (!answer) return;
  if (yield* hasLost(customerId)) return yield* put(failure(CommonError.SESSION_ENDED, getPriceKey(data)));
  // The basket has changed during the request: this price is outdated.
  if ((yield* select(selectPriceKey, merchantId)) !== getPriceKey(data)) return yield* put(validateOrder.request());

  const { checked } = answer;
  if (checked && !data.groupCartId && !(yield* select(selectIsMultiBasketsEnabled)))
    yield* put(setBasket({ merchantId: checked.merchantId, dishes: checked.dishes }));
  const checkedFor = yield* select(selectPriceKey, merchantId);
  if ('error' in answer) {
    if (checked) yield* put(setValidatedOrder(checked));
    yield* put(failure(answer.error, checkedFor));
    // Any other failure is shown above the order button, with "try again".
    if (isRefusal(answer.error) && !(yield* isOrderedBefore(data))) yield* explainRefusal(answer.error);
    return;
  }
  yield* put(success(answer.checked, checkedFor));
  yield* put(checkDeviceId());
}

/** After a start at the checkout its dishes may still have to be read. Returns why they can't be: then it isn't known whether the basket is empty. */
function* waitForDishes(merchantId?: string | null): SagaGenerator<Failure | undefined> {
  yield* waitForBaskets();
  const { dishes, groupCartId } = yield* select(selectCheckoutRequest, merchantId);
  const isComplete = groupCartId ? !(yield* select(selectHasUnsentDishes)) : dishes.length > 0 || !(yield* select(selectIsLoggedIn));
  if (isComplete) return;
  const failure = yield* readGroupOrder();
  if (failure) return failure;
  const isEmpty = (yield* select(selectCheckoutRequest, merchantId)).dishes.length === 0;
  const isListMissing = (yield* select(selectIsMultiBasketsEnabled)) && !(yield* select(selectAreBasketsComplete));
  return isEmpty && isListMissing ? CommonError.UNREADABLE_ANSWER : undefined;
}

/** Reads the group order; unsent dishes are sent to it first. Returns why that has failed. */
function* readGroupOrder(): SagaGenerator<Failure | undefined> {
  if (!(yield* select(selectGroupOrderIsLoading))) yield* put(getGroupOrder.request(null));
  while (true) {
    const action = yield* take('*');
    // Other requests than this one can end the loading too.
    if (yield* select(selectGroupOrderIsLoading)) continue;
    const hasFailed = getGroupOrder.failure.match(action) || updateGroupOrder.failure.match(action);
    return hasFailed && isPassing(action.payload) ? action.payload : undefined;
  }
}

/** A lost order can be why its basket is refused: it has taken the last portion, or closed the group's cart. Then the customer is told of it instead. */
function* isOrderedBefore(data: CheckoutRequest) {
  if (!(yield* select(selectSentOrder, data))) return false;
  try {
    return yield* answerTo(finishSentOrders, undefined);
  } catch {
    return false;
  }
}

/** The end of a session empties the basket, and the customer has been told. */
function* hasLost(customerId: string | undefined) {
  return customerId !== undefined && !(yield* select(selectUserId));
}

/** What is missing for an order: an address, or dishes. */
function findGap({ toAddress, dishes }: CheckoutRequest) {
  if (!toAddress) return { message: translate('alert.message.order_without_address'), leaves: false };
  if (dishes.length === 0) return { message: translate('checkout.empty_basket'), leaves: true };
}

/** The basket is replaced by the answer, so that must be the same basket: the service may have left out some of its dishes, never all. */
function requireBasket({ merchantId }: CheckoutRequest, answer: ValidatedOrder | null | undefined) {
  if (answer?.merchantId !== merchantId || !answer.dishes?.length) throw unreadable(answer, 'the wanted basket');
  return fillDiscountedDishData(answer);
}

type Answer = { readonly checked: ValidatedOrder } | { readonly checked?: ValidatedOrder; readonly error: Failure };

function* ask(data: CheckoutRequest): SagaGenerator<Answer> {
  try {
    const checked = requireBasket(data, yield* apiCall(checkoutService.validateOrder, data));
    if (!Number.isFinite(checked.grandTotalPrice)) throw unreadable(checked, 'a total');
    return { checked };
  } catch (thrown) {
    const error = toFailure(thrown);
    return { error, checked: isRefusal(error) ? yield* checkItems(data) : undefined };
  }
}

/** After a refusal: loads the basket with the reason on each refused line. If that fails too, the refusal itself is enough. */
export function* checkItems({ riderTipAmount, ...data }: CheckoutRequest): SagaGenerator<ValidatedOrder | undefined> {
  try {
    const { order: answer, errors } = yield* apiCall(checkoutService.checkOrderItems, data);
    const reasons = new Map(errors.map(({ uniqueId, reason }) => [uniqueId, reason]));
    const checked = requireBasket(data, answer);
    return { ...checked, dishes: checked.dishes.map((line) => ({ ...line, errorReason: reasons.get(line.uniqueId) })) };
  } catch {
    return undefined;
  }
}
