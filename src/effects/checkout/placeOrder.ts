import { call, delay, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { isOfAge } from '@/effects/basket/isOfAge';
import { checkItems, isCheckoutClosed, priceAnew } from '@/effects/checkout/checkBasket';
import { explainFailedOrder } from '@/effects/checkout/explainFailedOrder';
import { rememberRecommended } from '@/effects/checkout/recommendedOrders';
import { sendOrder } from '@/effects/checkout/sendOrder';
import { holdsPrice, isPriceFresh } from '@/effects/holdsPrice';
import type { CheckoutRequest } from '@/model/checkout/checkoutRequest';
import { CommonError, isRefusal, isUnanswered, toFailure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { openAboveCheckout } from '@/navigation/openAboveCheckout';
import { getCurrentPosition } from '@/platform/place/location';
import { sendEvent, sendGPSCoordinatesToFirebase } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { order, setValidatedOrder, validateOrder } from '@/store/checkout/actions';
import { selectHasAdultDish } from '@/store/checkout/canOrder';
import { selectCheckedFor, selectCheckoutError, selectIsOrdering, selectPricedAt, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectCheckoutMerchantId, selectCheckoutRequest, selectPriceKey } from '@/store/checkout/checkoutRequest';
import { selectRecommendedDishes, selectRecommendedDishesIdsHistory } from '@/store/checkout/recommendedDishes';
import { selectMerchant } from '@/store/merchant/merchantScreen';
import { requestPayment } from '@/store/payment/actions';
import { selectInProgress } from '@/store/payment/payment';

/** How long the phone may take to store something, in milliseconds. */
const STORING_TIME = 1000;

/** One press places one order or none, and always ends the checkout's loading state. */
export function* placeOrder() {
  try {
    yield* orderBasket();
  } catch (error) {
    yield* put(order.failure(toFailure(error)));
    alertFailure(error);
    throw error;
  }
  // A second press during an order starts no worker, so its loading flag ends here.
  if ((yield* select(selectIsOrdering)) && !(yield* select(selectInProgress))) yield* put(order.failure(CommonError.CANCELLED));
}

/** Orders what was priced last, at the total that the screen shows. */
function* orderBasket() {
  const data = yield* select(selectCheckoutRequest);
  yield* reportOnFailure(tellPress(data));
  if (!data.userId || !(yield* select(selectIsLoggedIn))) {
    openAboveCheckout('Login');
    yield* put(order.failure({ message: 'Need login' }));
    return;
  }
  // A link can open another shop's checkout during these questions, and their answers don't mean its order.
  const { isConfirmed } = yield* race({ isConfirmed: call(confirm, data), isLeft: take(isCheckoutClosed) });
  if (!isConfirmed) {
    yield* put(order.failure(CommonError.CANCELLED));
    return;
  }
  const placed = yield* send(data.userId, yield* select(selectCheckoutRequest));
  if (!placed) return;
  yield* reportOnFailure(tellOrder(placed));
  // An earlier press may have created this order, and it may be paid already.
  const isPaid = placed.status !== 'PROCESSING' && placed.payment?.method !== 'CASH';
  yield* put(isPaid ? requestPayment.success(placed, placed) : requestPayment.request(placed));
  // Until the next screen covers the button, a second press is a mistake. After a cancelled payment the customer may order again at once.
  yield* race([delay(2000), take(order.failure.type)]);
}

function* confirm(data: CheckoutRequest) {
  return (yield* mayHaveDishes(data)) && (yield* holdsPrice(price));
}

/** The age is asked for when a dish is chosen, but a reorder fills the basket without that question. */
function* mayHaveDishes({ merchantId, groupCartId }: CheckoutRequest) {
  return groupCartId !== undefined || !(yield* select(selectHasAdultDish)) || (yield* isOfAge(merchantId));
}

const price = {
  selectTotal: (state: RootState) => selectValidatedOrder(state)?.grandTotalPrice,
  selectIsGood: (state: RootState) =>
    selectCheckoutError(state) === null && selectCheckedFor(state) === selectPriceKey(state) && isPriceFresh(selectPricedAt(state)),
  priceAnew,
};

/** The order as the service has created it, or nothing: then the customer has been told why. */
function* send(userId: string, data: CheckoutRequest) {
  const recommendedDishesIds = (yield* select(selectRecommendedDishes)).map(({ id }) => id);
  try {
    return yield* sendOrder(userId, { ...data, recommendedDishesIds });
  } catch (thrown) {
    const failure = toFailure(thrown);
    // The order may still be created. Pricing the basket keeps the button busy until the service knows.
    if (isUnanswered(failure)) yield* put(validateOrder.request());
    const checked = isRefusal(failure) ? yield* checkItems(data) : undefined;
    // These prices leave out coupon, coins and tip, so they are shown only when a refused dish prevents ordering anyway.
    const isPrevented = checked?.dishes.some(({ errorReason }) => errorReason);
    // The checkout of another shop may be open by now.
    if (isPrevented && checked?.merchantId === (yield* select(selectCheckoutMerchantId))) yield* put(setValidatedOrder(checked));
    yield* put(order.failure(failure));
    yield* explainFailedOrder(failure);
  }
}

/** What only analytics needs keeps no order from being placed or paid: its failure is reported. */
function* reportOnFailure(telling: SagaGenerator<void>) {
  try {
    yield* telling;
  } catch (error) {
    captureException(error);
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
  yield* race([call(rememberRecommended, placed, yield* select(selectRecommendedDishesIdsHistory)), delay(STORING_TIME)]);
}

function* tellPlace(orderId: string) {
  try {
    sendGPSCoordinatesToFirebase(orderId, yield* call(getCurrentPosition));
  } catch {
    // A phone that doesn't know where it is says nothing.
  }
}
