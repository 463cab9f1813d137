/*
 * Drives a started app through the life of an order, from payment and delivery to cancellation,
 * history and reorder. The tests dispatch store actions, wait for the actions that answer them,
 * and then check selectors, the recorded moves between screens, and the service's own order
 * records. Orders are placed directly in the service, so the app knows nothing of them until it
 * loads them. Time passes through app.skip, which the steps of an order and the delays in the
 * sagas depend on.
 */
import { expect, test } from 'vitest';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp.node';
import { getOrderStatusDisplayType } from '@/model/order/displayStatus';
import { getReorderParams, type Order } from '@/model/order/order';
import { getCartRuleDiscounts, getCouponDiscount, getDoorToDoorFee } from '@/model/order/prices';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as location } from '@/platform/place/location';
import { logoutSuccess } from '@/store/account/actions';
import { selectOngoingOrderCount } from '@/store/account/auth';
import { setRemoteConfigs } from '@/store/app/actions';
import { setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { updateOrderMemo } from '@/store/checkout/actions';
import { selectNotes } from '@/store/checkout/checkout';
import { getMerchant, leaveMerchant } from '@/store/merchant/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import {
  cancelOrder,
  cancelOrderCancelled,
  cancelOrderConfirmed,
  confirmSelfPickedOrder,
  getMoreOrderHistory,
  getOngoingOrderList,
  getOrder,
  getOrderHistory,
  putCancelReason,
  requestReorder,
} from '@/store/order/actions';
import { selectOrderHistory, selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { selectIsOrderCancelling, selectOrderDisclaimer } from '@/store/order/orderStatusScreen';
import { selectCurrentOrder } from '@/store/order/orders';
import { addOrder, deleteUnpaid, findOrder, order, setPaid } from '../../../service/order/order';
import { getNextTime } from '../../../service/order/orderSteps';
import { type Kind, kinds, sketchOrder } from '../../../service/seed/orders';

type App = Awaited<ReturnType<typeof startApp>>;

/**
 * The order belongs to Lan whoever is signed in, so a test signed in as Minh gets somebody else's
 * order. Every kind but "unpaid" is paid at once.
 */
function place(kind: Kind) {
  const { id } = addOrder(sketchOrder('lan', kinds[kind]));
  return kind === 'unpaid' ? id : setPaid(id).id;
}

/**
 * Waits for the success only. A test that expects a refusal dispatches the request itself and
 * waits for the failure.
 */
async function read(app: App, orderId: string) {
  app.dispatch(getOrder.request({ orderId }));
  return (await app.next(getOrder.success)).payload;
}

// Each word is what one read displays, one read per step of the order. Steps that look alike to
// the customer therefore repeat: "own rider" shows SEARCH_RIDER twice before PREPARE_FOOD.
test.each<[Kind, string]>([
  ['own rider', 'SEARCH_RIDER SEARCH_RIDER PREPARE_FOOD DELIVERING ARRIVED DELIVERED'],
  ['in-house store', 'PREPARE_FOOD PREPARE_FOOD PREPARE_FOOD DELIVERING ARRIVED DELIVERED'],
  ['partner’s riders', 'WAIT_CONFIRM WAIT_CONFIRM PREPARE_FOOD DELIVERING ARRIVED DELIVERED'],
  ['cooked later', 'WAIT_CONFIRM PREPARE_FOOD READY_TO_FOOD DELIVERING ARRIVED DELIVERED'],
  ['parent firm’s couriers', 'WAIT_CONFIRM PREPARE_FOOD PREPARE_FOOD DELIVERING ARRIVED DELIVERED'],
  ['self-pickup', 'WAIT_CONFIRM PREPARE_FOOD READY_TO_FOOD DELIVERED DELIVERED'],
])('an order with %s is seen as %s', async (kind, expected) => {
  const app = await startApp({ as: 'lan' });
  const orderId = place(kind);
  const seen: string[] = [];
  for (let isUnderWay = true; isUnderWay; ) {
    const held = await read(app, orderId);
    seen.push(getOrderStatusDisplayType(held));
    if (kind === 'self-pickup') expect(selectOrderDisclaimer(app.getState(), held)).toBeUndefined();
    // Here the customer's confirmation moves the order on, not the clock. The loop then goes round
    // once more, so that the new status is read too.
    if (held.status === 'READY_TO_PICK') {
      app.dispatch(confirmSelfPickedOrder({ orderId }));
      // This answer belongs to the load that confirmPickup requests after the service has accepted
      // the confirmation.
      await app.next(getOrder.success);
      await app.settle();
      continue;
    }
    const nextTime = getNextTime(findOrder(orderId) ?? expect.fail());
    // The status was read before this line, so the last one is already in the list when no further
    // step is due.
    isUnderWay = nextTime !== undefined;
    // The next time is a point in time, while skip takes a duration.
    if (nextTime) await app.skip(nextTime - Date.now());
  }
  expect(seen.join(' ')).toBe(expected);
  expect(selectCurrentOrder(app.getState(), orderId)).toMatchObject({ status: 'COMPLETED', orderReview: { canReviewMerchant: true } });
});

test('an order waits for its payment, and is gone when none comes', async () => {
  const app = await startApp({ as: 'lan' });
  const [paid, forgotten] = [place('unpaid'), place('unpaid')];
  setPaid(paid);
  // The refusal matters because both orders began unpaid: only the payment keeps the first from
  // being deleted.
  expect(() => deleteUnpaid(paid)).toThrow('is paid');
  expect((await read(app, forgotten)).status).toBe('PROCESSING');
  // One wait serves both orders: within these 600,000 ms the paid one runs to its end and the
  // unpaid one is deleted.
  await app.skip(10 * 60_000);
  expect((await read(app, paid)).status).toBe('COMPLETED');
  expect((await read(app, forgotten)).status).toBe('DELETED');
});

test('every bill adds up, line by line', async () => {
  await startApp();
  for (const bill of order.state.orders as unknown as readonly Order[]) {
    const { id, dishTotalPrice = 0, originalDeliveryFee = 0, riderTipAmount = 0, loyaltyDiscounts, groupUserDish, grandTotalPrice } = bill;
    // The sum starts from the coupon, so it holds the coupon and the cart rules together.
    const discounts = getCartRuleDiscounts(bill).reduce((sum, { amount }) => sum + amount, getCouponDiscount(bill));
    const fees = originalDeliveryFee + getDoorToDoorFee(bill) + riderTipAmount;
    // Dishes of 100, a delivery fee of 20, a tip of 5 and a coupon of 10 must give 115. The id
    // stands on both sides so that a failure names the order.
    expect([id, dishTotalPrice + fees - discounts - (loyaltyDiscounts?.totalAmount ?? 0)]).toEqual([id, grandTotalPrice]);
    // The shares of a group must reach the same total by themselves, with fees and discounts
    // already spread over them.
    if (groupUserDish) expect(groupUserDish.reduce((sum, { discountedPrice }) => sum + discountedPrice, 0)).toBe(grandTotalPrice);
  }
});

test('a customer may keep an order, cancel it and say why, but not once a rider has it', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(setRemoteConfigs({ cancelReason: [{ id: 'OTHERS', message: 'Other reasons' }] }));
  const orderId = place('own rider');
  // The number returned here answers the question: 0 leads to cancelOrderCancelled and leaves the
  // order alone, 1 leads to cancelOrderConfirmed.
  alerts.press = () => 0;
  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrderCancelled);
  alerts.press = () => 1;
  location.isSearching = true;
  app.arriveAt('OrderStatus', { orderId });
  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrderConfirmed);
  // The order counts as being cancelled from the confirmation until the service has answered, and
  // no longer after the success below.
  expect(selectIsOrderCancelling(app.getState(), orderId)).toBe(true);
  const { payload } = await app.next(cancelOrder.success);
  await app.settle();
  expect([payload.status, selectIsOrderCancelling(app.getState(), orderId)]).toEqual(['CANCELED', false]);
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'CancelReasonScreen', params: { orderId, deliveryType: 'DELIVERY' } } });
  expect(selectOngoingOrderCount(app.getState())).toBe(0);
  app.dispatch(putCancelReason({ orderId, reason: 'Chờ quá lâu' }));
  await app.settle();
  expect(findOrder(orderId)?.cancelReason).toBe('Chờ quá lâu');

  // The phone still looks for its position.
  const late = place('own rider');
  // A minute is enough for the order to reach ASSIGNED, from where the service refuses to cancel
  // it.
  await app.skip(60_000);
  app.dispatch(cancelOrder.request({ orderId: late }));
  await app.next(cancelOrder.failure);
  // The test doesn't ask for this load. The refusal brings it about, so the customer sees the
  // status that stood in the way.
  expect((await app.next(getOrder.success)).payload.status).toBe('ASSIGNED');
  expect(alerts.shown.at(-1)?.message).toContain('can’t be cancelled any more');
});

test('an answer from before the cancellation doesn’t bring an order back', async () => {
  const app = await startApp({ as: 'lan' });
  const orderId = place('own rider');
  const release = holdAnswer(orderId);
  app.dispatch(getOrder.request({ orderId }));
  // Lets the request go out while the order still runs, so the held answer carries the old status.
  await app.settle();
  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrder.success);
  // By now the success has requested the order again, and that newer load replaces the held one.
  // Without it, the old status would overwrite CANCELED.
  release();
  await app.settle();
  expect(selectCurrentOrder(app.getState(), orderId)?.status).toBe('CANCELED');
});

test('the reason for a cancellation is asked for over the cancelled order only', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(setRemoteConfigs({ cancelReason: [{ id: 'OTHERS', message: 'Other reasons' }] }));
  const [orderId, other] = [place('own rider'), place('own rider')];
  app.arriveAt('OrderStatus', { orderId });
  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrderConfirmed);
  // The customer changes screens before the first answer arrives, so the first cancellation finds
  // another order on the screen and must not ask for its reason.
  app.arriveAt('OrderStatus', { orderId: other });
  // The second cancellation doesn't wait for the answer to the first.
  app.dispatch(cancelOrder.request({ orderId: other }));
  await app.next(cancelOrderConfirmed);
  await app.settle();
  expect([findOrder(orderId)?.status, findOrder(other)?.status]).toEqual(['CANCELED', 'CANCELED']);
  // An array has to match in length too, so this also proves that the first order caused no move.
  expect(app.moves).toMatchObject([{ payload: { name: 'CancelReasonScreen', params: { orderId: other } } }]);
});

test('the history comes in three pages, and a cancelled order leads what is finished', async () => {
  const app = await startApp({ as: 'lan' });
  const orderId = place('own rider');
  app.dispatch(getOrderHistory.request());
  // 100 ms lie within the quiet period of 320 ms, so the second request falls into the wait of the
  // first, and both together may cost only one call.
  await app.skip(100);
  app.dispatch(getOrderHistory.request());
  await app.skip(320);
  expect(app.countRequests('/orders')).toBe(1);
  // Asks once more than there are pages: the fourth request must send nothing, which leaves the
  // count at 3.
  for (let page = 2; page <= 4; page += 1) {
    app.dispatch(getMoreOrderHistory.request());
    await app.skip(320);
  }
  expect(app.countRequests('/orders')).toBe(3);
  expect(selectOrderHistoryScreen(app.getState())).toMatchObject({ currentPage: 3, maxPage: 3, isLoading: false, error: null });
  expect(selectOrderHistory(app.getState()).inProgressItems).toEqual([orderId]);
  expect(selectOrderHistory(app.getState()).completedItems).toHaveLength(25);

  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrder.success);
  // The order moves from one list to the other without a new load: 25 finished orders become 26,
  // with the cancelled one first.
  expect(selectOrderHistory(app.getState())).toMatchObject({
    inProgressItems: [],
    completedItems: expect.objectContaining({ 0: orderId, length: 26 }),
  });
});

test('running orders are counted, and nothing of them stays for the next customer', async () => {
  const app = await startApp({ as: 'thao' });
  app.dispatch(getOngoingOrderList.request());
  const { payload } = await app.next(getOngoingOrderList.success);
  // Rules out an empty or short list, with which the checks on the count and the clearing would
  // prove little.
  expect(payload.length).toBeGreaterThan(6);
  expect(selectOngoingOrderCount(app.getState())).toBe(payload.length);
  app.dispatch(logoutSuccess());
  const { orders, ongoingOrder } = app.getState();
  expect({ orders: orders.byId, ongoing: ongoingOrder.ids }).toEqual({ orders: {}, ongoing: [] });
  // Without a user the saga answers with an empty list and doesn't call the service.
  app.dispatch(getOngoingOrderList.request());
  expect((await app.next(getOngoingOrderList.success)).payload).toEqual([]);
});

test('another customer’s order can’t be read, but guests of a group can read theirs', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(getOrder.request({ orderId: place('own rider') }));
  expect((await app.next(getOrder.failure)).payload).toMatchObject({ status: 403 });
  // The order is Lan's, yet Minh may load it, as a guest of the group.
  expect((await read(app, place('group'))).userId).toBe('lan');
});

/**
 * Takes the last match in the service's list. When there is none the test fails here, and so
 * callers needn't handle undefined.
 */
const findPickup = (userId: string) =>
  order.state.orders.findLast((one) => one.userId === userId && one.deliveryType === 'SELF_PICKUP') ?? expect.fail();

// The second column is the action that fills the basket: setLocalBasket for a customer with
// several baskets, setBasket for one with a single basket. The whitelist below puts only Lan in
// the first group.
test.each([
  ['lan', setLocalBasket.type],
  ['minh', setBasket.type],
])('%s orders the same again, with options and way of delivery', async (userId, type) => {
  const app = await startApp({ as: userId });
  app.dispatch(setRemoteConfigs({ basket: { userWhitelist: ['lan'] } }));
  const past = findPickup(userId);
  // The dishes replace Minh's only basket, which is another shop's. Lan's there stays, with its note.
  app.dispatch(setBasket({ merchantId: 'pho-hai-ba', dishes: [] }));
  // Notes in both baskets show later which of them were ended: only the reordered shop's for Lan,
  // both for Minh.
  for (const basketId of [past.merchantId, 'pho-hai-ba']) app.dispatch(updateOrderMemo({ orderMemo: 'No onions', basketId }));
  // One of its dishes was looked at before.
  app.dispatch(getMerchant.request(past.merchantId));
  await app.next(getMerchant.success);
  app.dispatch(requestReorder(getReorderParams(await read(app, past.id))));
  await app.settle();
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'Merchant' } });
  // Navigation is only recorded here, so the test plays the page's part: it arrives and requests
  // the merchant.
  app.arriveAt('Merchant', past);
  // The answer for another shop comes first and must not be taken for the one the reorder waits
  // for.
  app.dispatch(getMerchant.request('pho-hai-ba'));
  await app.next(getMerchant.success);
  app.dispatch(getMerchant.request(past.merchantId));
  await app.next(getMerchant.success);
  await app.settle();
  const lines = past.dishes.map(({ dishId: id, quantity }) => ({ id, quantity }));
  // The last such action counts, because the test itself dispatched a setBasket earlier. The lines
  // are under "items" in one action and under "dishes" in the other.
  const filled = app.actions.findLast((action) => action.type === type) as unknown as { payload: { items?: object; dishes?: object } };
  expect(filled.payload.items ?? filled.payload.dishes).toMatchObject(lines);
  // The choice has to survive the loading of the merchant, which could otherwise reset it.
  expect(selectChosenDeliveryType(app.getState(), past.merchantId)).toBe('SELF_PICKUP');
  expect(selectNotes(app.getState())).toEqual(userId === 'lan' ? { 'pho-hai-ba': 'No onions' } : {});
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'Basket' } });
});

test.each([
  ['minh', 'goes back', false],
  ['lan', 'goes back', false],
  ['minh', 'follows a link', true],
  ['lan', 'follows a link', true],
])('%s %s before the shop has loaded for “Reorder”: no checkout opens by itself', async (userId, _, isFilled) => {
  const app = await startApp({ as: userId });
  app.dispatch(setRemoteConfigs({ basket: { userWhitelist: ['lan'] } }));
  const past = findPickup(userId);
  const { merchantId } = past;
  app.dispatch(requestReorder(getReorderParams(await read(app, past.id))));
  await app.settle();
  // Another screen above the shop leaves its page open, so the basket is still filled. Leaving the
  // shop ends the reorder, and the basket stays empty.
  if (isFilled) app.arriveAt('OrderStatus', { orderId: past.id });
  else app.dispatch(leaveMerchant(merchantId));
  app.dispatch(getMerchant.request(merchantId));
  await app.next(getMerchant.success);
  await app.settle();
  expect(selectBasketLines(app.getState(), merchantId)).toHaveLength(isFilled ? past.dishes.length : 0);
  // The last move is still the one to the shop, so the basket was not opened over whatever the
  // customer went to.
  expect(app.moves.at(-1)).toMatchObject({ payload: { name: 'Merchant' } });
});
