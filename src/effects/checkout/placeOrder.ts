import { call, delay, put, race, select, spawn, take } from 'typed-redux-saga';
import { isOfAge } from '@/effects/basket/isOfAge';
import { checkItems, priceAnew } from '@/effects/checkout/checkBasket';
import { explainFailedOrder } from '@/effects/checkout/explainFailedOrder';
import { rememberRecommended } from '@/effects/checkout/recommendedOrders';
import { sendOrder } from '@/effects/checkout/sendOrder';
import { translate } from '@/i18n/translate';
import type { CheckoutRequest } from '@/model/checkout/checkoutRequest';
import { CommonError, isRefusal, isUnanswered, toFailure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { getCurrentPosition } from '@/platform/location';
import { sendEvent, sendGPSCoordinatesToFirebase } from '@/platform/vendors/analytics';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { order, setValidatedOrder, validateOrder } from '@/store/checkout/actions';
import { selectHasAdultDish } from '@/store/checkout/canOrder';
import { selectCheckedFor, selectCheckoutError, selectIsOrdering, selectPricedAt, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectCheckoutRequest, selectPriceKey } from '@/store/checkout/checkoutRequest';
import { selectRecommendedDishes, selectRecommendedDishesIdsHistory } from '@/store/checkout/recommendedDishes';
import { selectMerchant } from '@/store/merchant/merchantScreen';
import { requestPayment } from '@/store/payment/actions';
import { selectInProgress } from '@/store/payment/payment';

/** One press makes one order or none, and the checkout never stays busy over it. */
export function* placeOrder() {
  try {
    yield* orderBasket();
  } catch (error) {
    yield* put(order.failure(toFailure(error)));
    throw error;
  }
  // A second press during an order starts no worker, so its loading flag ends here.
  if ((yield* select(selectIsOrdering)) && !(yield* select(selectInProgress))) yield* put(order.failure(CommonError.CANCELLED));
}

/** What was checked last is ordered, at the total that stands on the screen. */
function* orderBasket() {
  const data = yield* select(selectCheckoutRequest);
  yield* tellPress(data);
  if (!data.userId || !(yield* select(selectIsLoggedIn))) {
    NavigationService.navigate('Login');
    yield* put(order.failure({ message: 'Need login' }));
    return;
  }
  if (!(yield* mayHaveDishes(data)) || !(yield* holdsPrice())) {
    yield* put(order.failure(CommonError.CANCELLED));
    return;
  }
  const placed = yield* send(data.userId, yield* select(selectCheckoutRequest));
  if (!placed) return;
  yield* tellOrder(placed);
  // An earlier press may have made it, and it may be paid by now.
  const isPaid = placed.status !== 'PROCESSING' && placed.payment?.method !== 'CASH';
  yield* put(isPaid ? requestPayment.success(placed, placed) : requestPayment.request(placed));
  // Until the next screen covers the button, a press on it is a mistake. After a payment that was given up the customer may order again at once.
  yield* race([delay(2000), take(order.failure.type)]);
}

/** The age is asked for when a dish is chosen. A reorder fills the basket without that question. */
function* mayHaveDishes({ merchantId, groupCartId }: CheckoutRequest) {
  return groupCartId !== undefined || !(yield* select(selectHasAdultDish)) || (yield* isOfAge(merchantId));
}

/** The service doesn't stand by a price for ever. */
const PRICE_LIFE = 5 * 60_000;

const selectIsPriceGood = (state: RootState) =>
  selectCheckoutError(state) === null && selectCheckedFor(state) === selectPriceKey(state) && Date.now() - selectPricedAt(state) < PRICE_LIFE;

/** A price that is being asked for anew may come out as it was; any other the customer sees before ordering. */
function* holdsPrice() {
  const shown = (yield* select(selectValidatedOrder))?.grandTotalPrice;
  try {
    while (!(yield* select(selectIsPriceGood))) yield* priceAnew();
  } catch {
    return false;
  }
  const isSame = shown === (yield* select(selectValidatedOrder))?.grandTotalPrice;
  if (!isSame) yield* call(alert, { message: translate('checkout.total_changed') });
  return isSame;
}

/** The order as the service has made it; nothing when there is none, which the customer knows by then. */
function* send(userId: string, data: CheckoutRequest) {
  const recommendedDishesIds = (yield* select(selectRecommendedDishes)).map(({ id }) => id);
  try {
    return yield* sendOrder(userId, { ...data, recommendedDishesIds });
  } catch (thrown) {
    const failure = toFailure(thrown);
    // An order may still come of it: the service knows by the time the button can be pressed again.
    if (isUnanswered(failure)) yield* put(validateOrder.request());
    const checked = isRefusal(failure) ? yield* checkItems(data) : undefined;
    // Its prices leave out coupon, coins and tip: they may only show where nothing can be ordered at them.
    if (checked?.dishes.some(({ errorReason }) => errorReason)) yield* put(setValidatedOrder(checked));
    yield* put(order.failure(failure));
    yield* explainFailedOrder(failure);
  }
}

function* tellPress({ dishes, groupCartId, deliveryType, merchantId, payment, riderTipAmount }: CheckoutRequest) {
  const history = yield* select(selectRecommendedDishesIdsHistory);
  const { cardId, linkedAppId, ...paymentMethod } = payment;
  sendEvent('Placed Order', {
    isLoggedIn: yield* select(selectIsLoggedIn),
    hasRecommendedDishes: dishes.some(({ dishId }) => history.includes(dishId)),
    isGroupOrder: Boolean(groupCartId),
    deliveryType,
    recommendedDishesIds: history,
    merchantId,
    paymentMethod,
    basket: dishes,
    riderTip: riderTipAmount,
    isPartner: (yield* select(selectMerchant, merchantId))?.isPartner ?? false,
  });
}

function* tellOrder(placed: Order) {
  const { id: orderId, groupCartId, deliveryType, merchantType = '', csId, payment } = placed;
  const isGroupOrder = Boolean(groupCartId);
  sendEvent('Create Order', { orderId, isGroupOrder, deliveryType, merchantType, csId, paymentMethod: payment?.method }, { alsoBraze: true });
  yield* spawn(tellPlace, orderId);
  yield* call(rememberRecommended, placed, yield* select(selectRecommendedDishesIdsHistory));
}

function* tellPlace(orderId: string) {
  try {
    sendGPSCoordinatesToFirebase(orderId, yield* call(getCurrentPosition));
  } catch {
    // A phone that doesn't know where it is says nothing.
  }
}
