import { call, delay, put, race, select, spawn, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { isOfAge } from '@/effects/basket/isOfAge';
import { checkItems, priceAnew } from '@/effects/checkout/checkBasket';
import { explainFailedOrder } from '@/effects/checkout/explainFailedOrder';
import { findPlacedOrder } from '@/effects/checkout/findPlacedOrder';
import { rememberRecommended } from '@/effects/checkout/recommendedOrders';
import { claimOnce } from '@/effects/claimOnce';
import { holdsPrice, isPriceFresh } from '@/effects/holdsPrice';
import type { PreOrderData } from '@/model/checkout/preOrderData';
import { CommonError, isRefusal, isUnanswered, toFailure } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { getCurrentPosition } from '@/platform/location';
import { sendEvent, sendGPSCoordinatesToFirebase } from '@/platform/vendors/analytics';
import { checkoutService } from '@/services/CheckoutService';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { order, setPreOrderData, validateOrder } from '@/store/checkout/actions';
import { selectHasAdultDish } from '@/store/checkout/canOrder';
import {
  selectCheckedFor,
  selectCheckoutError,
  selectIsOrdering,
  selectLostAnswer,
  selectPricedAt,
  selectRecommendedDishes,
  selectValidatedOrder,
} from '@/store/checkout/checkout';
import { selectPreOrderData, selectPriceKey } from '@/store/checkout/preOrderData';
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
  // A press that came meanwhile was nobody's to serve.
  if ((yield* select(selectIsOrdering)) && !(yield* select(selectInProgress))) yield* put(order.failure(CommonError.CANCELLED));
}

/** What was checked last is ordered, at the total that stands on the screen. */
function* orderBasket() {
  const data = yield* select(selectPreOrderData);
  yield* tellPress(data);
  if (!data.userId || !(yield* select(selectIsLoggedIn))) {
    NavigationService.navigate('Login');
    yield* put(order.failure({ message: 'Need login' }));
    return;
  }
  if (!(yield* mayHaveDishes(data)) || !(yield* holdsPrice(price))) {
    yield* put(order.failure(CommonError.CANCELLED));
    return;
  }
  const placed = yield* send(data.userId, yield* select(selectPreOrderData));
  if (!placed) return;
  yield* tellOrder(placed);
  yield* put(requestPayment.request(placed));
  // The next screen is on its way: nobody presses on purpose what it is about to cover. Who gives the payment up may order again at once.
  yield* race([delay(2000), take(order.failure.type)]);
}

/** The age is asked for with the dish; who orders again has come past that question. */
function* mayHaveDishes({ merchantId, groupCartId }: PreOrderData) {
  return groupCartId !== undefined || !(yield* select(selectHasAdultDish)) || (yield* isOfAge(merchantId));
}

const price = {
  selectTotal: (state: RootState) => selectValidatedOrder(state)?.grandTotalPrice,
  selectIsGood: (state: RootState) =>
    selectCheckoutError(state) === null && selectCheckedFor(state) === selectPriceKey(state) && isPriceFresh(selectPricedAt(state)),
  priceAnew,
};

/** The order as the service has made it; nothing when there is none, which the customer knows by then. */
function* send(userId: string, data: PreOrderData) {
  const { recommendedDishes } = yield* select(selectRecommendedDishes);
  try {
    return yield* claimOnce<Order>({
      post: () => apiCall(checkoutService.order, userId, { ...data, recommendedDishesIds: recommendedDishes.map(({ id }) => id) }),
      look: () => findPlacedOrder(data, userId),
      lastError: yield* select(selectLostAnswer),
    });
  } catch (thrown) {
    const failure = toFailure(thrown);
    // An order may still come of it: the service knows by the time the button can be pressed again.
    if (isUnanswered(failure)) yield* put(validateOrder.request());
    const checked = isRefusal(failure) ? yield* checkItems(data) : undefined;
    // Its prices leave out coupon, coins and tip: they may only show where nothing can be ordered at them.
    if (checked?.dishes.some(({ errorReason }) => errorReason)) yield* put(setPreOrderData({ preOrder: checked }));
    yield* put(order.failure(failure));
    yield* explainFailedOrder(failure);
  }
}

function* tellPress({ dishes, groupCartId, deliveryType, merchantId, payment, riderTipAmount }: PreOrderData) {
  const { recommendedDishesIdsHistory: history } = yield* select(selectRecommendedDishes);
  sendEvent('Placed Order', {
    isLoggedIn: yield* select(selectIsLoggedIn),
    hasRecommendedDishes: dishes.some(({ dishId }) => history.includes(dishId)),
    isGroupOrder: Boolean(groupCartId),
    deliveryType,
    recommendedDishesIds: history,
    merchantId,
    paymentMethod: payment,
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
  const { recommendedDishesIdsHistory } = yield* select(selectRecommendedDishes);
  yield* call(rememberRecommended, placed, recommendedDishesIdsHistory);
}

function* tellPlace(orderId: string) {
  try {
    sendGPSCoordinatesToFirebase(orderId, yield* call(getCurrentPosition));
  } catch {
    // A phone that doesn't know where it is says nothing.
  }
}
