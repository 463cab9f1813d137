/*
 * Connects the order actions to the sagas that answer them: loading single orders, the history,
 * running orders and advertisements, as well as cancelling, picking up and reordering. The loaders
 * return their result to the helper that started them, and put further actions only for side
 * results such as counts. Reordering takes two steps: askToReorder puts the reorder action once
 * the customer agrees, and that starts orderAgain.
 */
import { delay, put, select } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { customerCall } from '@/effects/customerCall';
import { getUserId } from '@/effects/requireUserId';
import { every, latest, latestPer, leading, paged } from '@/effects/watch';
import { getDocs } from '@/model/page';
import { orderService } from '@/services/OrderService';
import { setOngoingOrderCount } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { selectLatitude, selectLongitude } from '@/store/address/address';
import { getUnreadCount } from '@/store/chat/actions';
import {
  cancelOrder,
  confirmSelfPickedOrder,
  getMoreOrderHistory,
  getNativeAds,
  getNativeGrandeAds,
  getOngoingOrderList,
  getOrder,
  getOrderHistory,
  putCancelReason,
  reorder,
  requestReorder,
} from '@/store/order/actions';
import { selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { cancel, sendCancelReason } from './cancel';
import { confirmPickup } from './pickup';
import { askToReorder, orderAgain } from './reorder';

export function* orderWatcher() {
  // Keyed by order, so loading one order doesn't drop the load of another, while a newer request
  // for the same order replaces the older.
  yield* latestPer(({ orderId }) => orderId, getOrder, loadOrder);
  yield* paged(getOrderHistory, getMoreOrderHistory, selectOrderHistoryScreen, loadHistoryPage);
  yield* latest(getOngoingOrderList, loadOngoingOrders);
  yield* latest(getNativeAds, loadAds);
  yield* latest(getNativeGrandeAds, loadSearchAds);
  yield* leading(cancelOrder.request, cancel);
  // An answer from before the cancellation no longer counts then.
  yield* every(cancelOrder.success, ({ id: orderId }) => put(getOrder.request({ orderId })));
  yield* every(putCancelReason, alertOnFailure(sendCancelReason));
  yield* latest(requestReorder, alertOnFailure(askToReorder));
  yield* latest(reorder, alertOnFailure(orderAgain));
  yield* leading(confirmSelfPickedOrder, alertOnFailure(confirmPickup));
}

function* loadOrder({ orderId }: { readonly orderId: string }) {
  const userId = yield* getUserId();
  const order = yield* apiCall(orderService.getOrder, userId, orderId);
  // An order without a rider is asked about with an empty fleet id.
  yield* put(getUnreadCount.request({ userId, orderId: order.id, fleetId: order.rider?.fleetId ?? '' }));
  return { ...order, lastUpdated: Date.now() };
}

/** Several screens ask for the lists at the same time: one request is enough. */
const QUIET_PERIOD = 320;

function* loadHistoryPage(_: void, page: number) {
  // The wait comes before the call, so a request that is repeated within it costs nothing. It
  // applies to each further page as well.
  yield* delay(QUIET_PERIOD);
  return yield* customerCall(orderService.getOrderHistory, page);
}

function* loadOngoingOrders() {
  const userId = yield* select(selectUserId);
  // Nobody is signed in: the list is empty, and neither the service nor the count is touched.
  if (!userId) return [];
  const docs = getDocs(yield* apiCall(orderService.getOngoingOrders, userId));
  yield* put(setOngoingOrderCount(docs.length));
  return docs;
}

/** When advertisements fail to load, the customer isn't told. */
function* loadAds() {
  const place = { lat: yield* select(selectLatitude), lon: yield* select(selectLongitude) };
  return (yield* apiCall(orderService.getNativeAds, place)) ?? [];
}

function* loadSearchAds(keyword: string) {
  // An empty keyword gives an empty list without a call.
  if (!keyword) return [];
  const coordinates = [yield* select(selectLatitude), yield* select(selectLongitude)];
  return (yield* apiCall(orderService.getNativeGrandeAds, { keywordCategories: [keyword], coordinates })) ?? [];
}
