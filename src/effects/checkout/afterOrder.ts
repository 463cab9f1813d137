import { call, delay, put, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { emptyBasket } from '@/effects/checkout/emptyBasket';
import { takeRecommended } from '@/effects/checkout/recommendedOrders';
import { getUserId } from '@/effects/requireUserId';
import type { Basket } from '@/model/basket/basket';
import { hasCome, type Order } from '@/model/order/order';
import { CardPayTypes } from '@/model/payment/method';
import { isGone, isUnpaid, type Payable } from '@/model/payment/params';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { showOrder } from '@/navigation/showOrder';
import { sendEvent } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { InhouseMerchantEventNames, logPurchase, sendEventForInHouseMerchant } from '@/platform/vendors/salesEvents';
import { orderService } from '@/services/OrderService';
import { getServiceTime } from '@/services/serviceTime';
import { getMyStatus } from '@/store/account/actions';
import { changeNavigationState, updatePaymentMethod } from '@/store/app/actions';
import { selectBasket } from '@/store/basket/newBaskets';
import { order as placing, resetDoorToDoorOption, setLastOrderedAt } from '@/store/checkout/actions';
import { selectIsOrdering } from '@/store/checkout/checkout';
import { getLoyaltyProfiles } from '@/store/loyalty/actions';
import { selectMerchantInfo } from '@/store/merchant/merchantState';

/** Between two attempts to empty baskets, in milliseconds. */
const PAUSE = 60_000;

type Options = {
  /** Set when the customer has gone on to another screen, which then stays open. */
  readonly isQuiet?: boolean;
};

/** The order is placed and needs no further step to be paid: shows its status and takes its dishes out of the basket. */
export function* afterOrder(order: Order, { isQuiet = false }: Options = {}) {
  yield* put(setLastOrderedAt());
  yield* put(placing.success(order));
  if (!isQuiet) showOrder(order);
  yield* emptyBasket(order);
  yield* put(resetDoorToDoorOption());
  yield* chooseSavedCard(order);
  yield* put(getMyStatus());
  yield* put(getLoyaltyProfiles.request());
  yield* tellPurchase(order);
}

/** While the customer looks at a basket at the checkout, nothing is taken out of the baskets. */
function* isAtCheckout() {
  return isCheckoutOpen() || (yield* select(selectIsOrdering));
}

/** Orders from another phone or tab are taken out of the baskets here too. */
export function* emptyOrderedBaskets(orders: readonly Order[]) {
  yield* waitForBaskets();
  if (yield* isAtCheckout()) return;
  for (const order of orders) {
    const { updatedAt = '' } = (yield* select(selectBasket, order.merchantId)) ?? {};
    const isWanted = isUnpaid(order) || isGone(order) || hasCome(order, Date.parse(updatedAt));
    if (!isWanted && !order.groupCartId) yield* emptyBasket(order);
  }
}

/** The last session can have ended before the app heard of its order. While the checkout is open, this waits. */
export function* emptyAfterSignIn() {
  // If the checkout has asked for the sign-in, what had come before is wanted again.
  const wantedAt = (yield* isAtCheckout()) ? getServiceTime() : undefined;
  do {
    while (yield* isAtCheckout()) yield* take(changeNavigationState.type);
    yield* emptyLatestOrdered(wantedAt);
  } while (yield* isAtCheckout());
}

function* emptyLatestOrdered(wantedAt = Number.NaN) {
  const { docs } = yield* apiCall(orderService.getOrderHistory, yield* getUserId(), 1);
  yield* emptyOrderedBaskets(docs.filter((order) => !hasCome(order, wantedAt)));
}

/** If a basket can't be deleted after its order, it comes back with the list. By then the order may be delivered. */
export function* emptyReturnedBaskets(baskets: readonly Basket[]) {
  if (baskets.length === 0 || (yield* isAtCheckout())) return;
  yield* emptyLatestOrdered();
  // After another failure the list loads again at once: that mustn't start the next attempt.
  yield* delay(PAUSE);
}

/** A new card that was saved with its payment pays the next order too. */
export function* chooseSavedCard({ payment }: Payable) {
  const { payOption, cardId: id, cardNo = '', gateway } = payment ?? {};
  const payType = payOption === CardPayTypes.CREATE_IC ? 'IC' : payOption === CardPayTypes.CREATE_DC ? 'DC' : undefined;
  if (id && gateway && payType) yield* put(updatePaymentMethod({ paymentMethod: 'SAVED', paymentCard: { id, cardNo, gateway, payType } }));
}

/** A failure of analytics is reported, and the customer sees nothing of it. */
function* tellPurchase(order: Order) {
  try {
    const rating = (yield* select(selectMerchantInfo, order.merchantId))?.rating?.score;
    const purchaseProperties = { ...describePurchase(order), rating, ...(yield* call(takeRecommended, order.id)) };
    sendEvent('Order Success', purchaseProperties, { alsoBraze: true });
    logPurchase({ productId: order.merchantId, price: order.totalPrice ?? 0, quantity: 1, purchaseProperties });
    logOrderInHouseMerchant(order);
  } catch (error) {
    captureException(error);
    sendEvent('Order Success error', { from: 'afterOrder', message: String(error) });
  }
}

/** The names are those that analytics has always had. */
function describePurchase(order: Order) {
  const { payment } = order;
  const method = payment?.transaction?.payType ?? payment?.method;
  const payOption = payment?.payOption ?? '';
  const dishes = order.dishes.map(({ category, dishId, name, quantity, price }, index) => [
    `dish_${index}`,
    JSON.stringify({ category, dishId, name, quantity, price }),
  ]);
  return {
    ...(Object.fromEntries(dishes) as Readonly<Record<string, string>>),
    dishtotalprice: order.dishTotalPrice,
    totalprice: order.originalGrandTotalPrice,
    deliverydistance: order.deliveryDistance,
    deliveryfee: order.deliveryFee,
    userid: order.userId,
    merchantid: order.merchantId,
    merchatname: order.fromName,
    merchantType: order.merchantType,
    isPartner: order.isPartner,
    id: order.id,
    csid: order.csId ?? 0,
    deliveryType: order.deliveryType,
    riderTip: order.riderTipAmount,
    isGroupOrder: Boolean(order.groupCartId),
    coupon: order.coupon?.code?.[0] ?? 'N/A',
    cartrule: order.cartRulesDiscount?.items?.[0]?.code ?? 'N/A',
    paymentMethod: { payOption, method: payment?.method === 'ONEPAY_AP' ? 'ONEPAY_AP' : method },
    method,
    payOption,
  };
}

function logOrderInHouseMerchant({ merchantId, dishes, totalPrice }: Order) {
  const items = dishes.map(({ dishId, name, category }) => ({ item_id: dishId, item_name: name, item_category: category }));
  const amplitude = { items, merchantId, price: Number(totalPrice), quantity: 1 };
  const fb = { fb_content_id: merchantId, fb_currency: 'VND', fb_content: JSON.stringify(amplitude) };
  sendEventForInHouseMerchant(merchantId, InhouseMerchantEventNames.inhouseMerchantPurchased, { fb, amplitude });
}
