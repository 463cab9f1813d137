import type { FastifyRequest } from 'fastify';
import type { CheckoutRequest } from '../../src/model/checkout/checkoutRequest';
import { findOrderOf } from '../../src/model/order/order';
import { getIsOrderCompleted } from '../../src/model/order/status';
import { requireOwner } from '../account/account';
import { rewardInviter } from '../account/referral';
import { tellApps } from '../app/apps';
import { getCustomer, sendPushTo } from '../app/phone';
import { type Area, defineArea } from '../area';
import { returnCoupon } from '../coupon/coupon';
import { pickTexts } from '../fields';
import { toGroupCart } from '../groupOrder/groupCarts';
import { completeGroupCart, getLatestGroup, hasGroupChanged } from '../groupOrder/groupOrder';
import { inLanguage, translateFor } from '../language';
import { completeOrder, returnCoins } from '../loyalty/loyalty';
import { toPage } from '../page';
import type { Sale } from '../payment/payment';
import { changeBalance } from '../payment/wallets';
import { refuse } from '../refuse';
import { seedAds } from '../seed/ads';
import { cancelledByMerchant, EVERY_KIND, kindNames, kinds, refund, seedOrders, sketchOrder } from '../seed/orders';
import { findSearchAds } from '../seed/searchAds';
import { createOrder, type NewOrder, type ServiceOrder, toOrderRecord, toOrderRecordFor } from './orderRecord';
import { describeProgress, getNextTime, takeStep, withdrawRider } from './orderSteps';

type OrderState = {
  /** In the order in which they were placed. */
  readonly orders: ServiceOrder[];
  /** The order that was placed or opened last. */
  watchedId: string;
  kind: string;
  isByHand: boolean;
  minutesToPay: number;
  ads: object;
};

type One = { Params: { orderId: string } };
type Change = { readonly status?: string; readonly cancelReason?: string };

/** All orders, which move on by themselves. */
export const order: Area<OrderState> = defineArea({
  name: 'order',

  seed: () => ({ orders: seedOrders(), watchedId: '', kind: 'own rider', isByHand: false, minutesToPay: 10, ads: seedAds() }),

  routes(api) {
    api.get<{ Querystring: { status?: string; page?: number } }>('/users/:userId/orders', (request) => {
      const { id } = requireOwner(request);
      const { status, page } = request.query;
      const docs = status === 'ONGOING' ? getOngoingOrders(id) : getOrdersOf(id);
      return translateFor(request, toPage(docs.map(toOrderRecordFor(id)), page, status === 'ONGOING' ? Math.max(1, docs.length) : 10));
    });

    api.get<One>('/users/:userId/orders/:orderId', (request) => {
      const found = requireOrder(request);
      order.state.watchedId = found.id;
      if (found.isAsleep) Object.assign(found, { isAsleep: false, lastStepAt: Date.now() });
      return translateFor(request, toOrderRecordFor(requireOwner(request).id)(found));
    });

    api.put<One & { Body: Change }>('/users/:userId/orders/:orderId', (request) => {
      const found = requireOwnOrder(request);
      const { status, cancelReason } = pickTexts(request.body, ['status', 'cancelReason']);
      if (status === 'CANCELED') cancel(found);
      else if (status === 'DELIVERED') confirmPickup(found);
      else if (status !== undefined) refuse(422, `No order can be made ${status}`);
      if (cancelReason) found.cancelReason = cancelReason;
      return translateFor(request, toOrderRecord(found));
    });

    api.delete<One>('/users/:userId/orders/:orderId', (request) => {
      deleteUnpaid(requireOwnOrder(request).id);
      return { result: 'success' };
    });

    api.post<{ Body: { location?: string; keywordCategories?: readonly string[] } }>('/native-ads', (request) => {
      const { location, keywordCategories } = request.body;
      return translateFor(request, location === 'Search Grande' ? findSearchAds(keywordCategories) : order.state.ads);
    });
  },

  desk: {
    orders: [
      { kind: 'choice', field: 'kind', label: 'Kind of order', options: kindNames },
      { kind: 'button', id: 'place', label: 'Place the order', hint: 'For the customer on the phone', press: placeSketches },
      { kind: 'button', id: 'show', label: 'Show it on the phone', press: () => tellApps('link', `zorbin://orderstatus?orderId=${getWatched().id}`) },
      {
        kind: 'button',
        id: 'step',
        label: 'Next step',
        hint: 'Until the order is at the door',
        press: () => stepOn(getWatched()),
      },
      { kind: 'button', id: 'withdrawRider', label: 'The rider gives it back', press: () => withdrawRider(getWatched()) },
      { kind: 'button', id: 'cancelByMerchant', label: 'The shop cancels it', press: () => cancelByMerchant(getWatched()) },
      { kind: 'toggle', field: 'isByHand', label: 'Orders wait for you', hint: 'They go on only with “Next step”' },
    ],
    friends: [{ kind: 'button', id: 'orderForGroup', label: 'The host orders', press: orderForGroup }],
    configuration: [
      { kind: 'number', field: 'minutesToPay', label: 'Minutes that an order waits for its money' },
      { kind: 'json', field: 'ads', label: 'Advertisements beside a running order' },
    ],
  },

  /** Restarts the waiting time of orders that were held back, so that they don't all move on at once. */
  onDeskChange(field) {
    if (field === 'isByHand') for (const one of order.state.orders) if (isUnderWay(one)) one.lastStepAt = Date.now();
  },
});

const isUnderWay = ({ status }: ServiceOrder) => !getIsOrderCompleted(status) || status === 'DELIVERED';

/** Moves an order on by the time that has passed. An unpaid one ends when its time to pay is over, or its group goes on choosing. */
function catchUp(found: ServiceOrder) {
  const { isByHand, minutesToPay } = order.state;
  if (found.isAsleep) return found;
  if (found.status === 'PROCESSING') {
    const placedAt = Date.parse(found.createdAt ?? '');
    const isOutdated = found.groupCartId !== undefined && hasGroupChanged(found.groupCartId, placedAt);
    if (isOutdated || Date.now() >= placedAt + minutesToPay * 60_000) end(found, 'DELETED');
    return found;
  }
  if (isByHand) return found;
  for (let at = getNextTime(found); at !== undefined && at <= Date.now(); at = getNextTime(found)) goOn(found, at);
  return found;
}

/** Guests of a group order can see it too. */
const isFor = (userId: string) => (one: ServiceOrder) => one.userId === userId || one.groupUserDish?.some((member) => member.userId === userId);

/** A customer's orders, the newest first. */
export const getOrdersOf = (userId: string) =>
  order.state.orders
    .filter(isFor(userId))
    .map(catchUp)
    .filter(({ status }) => status !== 'DELETED')
    .toReversed();

export const getOngoingOrders = (userId: string) => getOrdersOf(userId).filter(({ status }) => !getIsOrderCompleted(status));

export function findOrder(orderId: string) {
  const found = order.state.orders.find(({ id }) => id === orderId);
  return found && catchUp(found);
}

const getOrder = (orderId: string) => findOrder(orderId) ?? refuse(404, inLanguage('Không tìm thấy đơn hàng này.', 'There is no such order.'));

/** The order in the path. The customer must have access to it. */
export function requireOrder(request: FastifyRequest<One>) {
  const { id } = requireOwner(request);
  const found = getOrder(request.params.orderId);
  return isFor(id)(found) ? found : refuse(403, 'This is another customer’s order.', 'FORBIDDEN');
}

function requireOwnOrder(request: FastifyRequest<One>) {
  const found = requireOrder(request);
  return found.userId === requireOwner(request).id
    ? found
    : refuse(403, inLanguage('Chỉ chủ đơn mới đổi được đơn này.', 'Only the host can change this order.'));
}

/** An order that the customer has already made of this basket: then the request is a repeated or a late one. */
export const findRepeated = (
  userId: string | undefined,
  { merchantId, dishes = [] }: Pick<CheckoutRequest, 'merchantId'> & Partial<Pick<CheckoutRequest, 'dishes'>>,
) =>
  userId === undefined
    ? undefined
    : findOrderOf(
        getOrdersOf(userId).filter((one) => one.userId === userId),
        { merchantId, dishes },
        Date.now(),
      );

/** Adds a priced order. If it isn't paid in cash, it waits for `setPaid`. */
export function addOrder(placed: NewOrder) {
  const added = createOrder(placed, order.state.orders.length + 1);
  order.state.orders.push(added);
  order.state.watchedId = added.id;
  if (added.status !== 'PROCESSING') endGroup(added);
  return added;
}

/** A group order ends only when it is paid: until then the host can try again. */
function endGroup({ id, groupCartId }: ServiceOrder) {
  if (groupCartId) completeGroupCart(groupCartId, id);
}

/** Marks the order as paid, with data about the card if there is any. */
export function setPaid(orderId: string, payment?: Partial<NonNullable<ServiceOrder['payment']>>) {
  const found = getOrder(orderId);
  if (found.payment && payment) found.payment = { ...found.payment, ...payment };
  if (found.status === 'PROCESSING') {
    Object.assign(found, { status: 'READY', lastStepAt: Date.now() });
    endGroup(found);
  }
  return found;
}

export const toSale = ({ id, userId, csId, payment, fromName, grandTotalPrice }: ServiceOrder): Sale => ({
  id,
  userId,
  csId,
  payment,
  title: `${fromName} · ${csId}`,
  amount: grandTotalPrice,
  isWaiting: () => findOrder(id)?.status === 'PROCESSING',
  setPaid: (paidWith) => setPaid(id, paidWith),
  deleteUnpaid: () => deleteUnpaid(id),
});

/** The customer has cancelled the payment. */
export function deleteUnpaid(orderId: string) {
  const found = getOrder(orderId);
  if (found.status !== 'PROCESSING' && found.status !== 'DELETED')
    refuse(409, inLanguage('Đơn này đã được thanh toán, không xóa được nữa.', 'This order is paid and can’t be removed any more.'));
  end(found, 'DELETED');
}

/** Ends an order, and returns its coupon and coins. */
function end(found: ServiceOrder, status: 'CANCELED' | 'DELETED') {
  returnCoupon(found.id);
  returnCoins(found);
  return Object.assign(found, { status, canUserCancel: false, pointsEarned: undefined });
}

/** Moves an order to its next status. When it is delivered, the customer earns coins. */
function goOn(found: ServiceOrder, at?: number) {
  takeStep(found, at);
  if (found.status !== 'DELIVERED') return;
  completeOrder(found);
  rewardInviter(found.userId);
}

function cancel(found: ServiceOrder) {
  if (found.status === 'CANCELED') return;
  if (!found.canUserCancel || getIsOrderCompleted(found.status))
    refuse(
      409,
      inLanguage(
        'Đơn đã có người nhận nên không hủy được nữa bạn nhé.',
        'Somebody is taking care of your order already, so it can’t be cancelled any more.',
      ),
    );
  cancelAndRefund(found);
}

/** The customer gets a push. */
export function cancelByMerchant(found: ServiceOrder) {
  if (found.status === 'PROCESSING' || getIsOrderCompleted(found.status)) refuse(409, 'The shop isn’t at work on this order.');
  cancelAndRefund(found);
  found.cancelDetail = cancelledByMerchant;
  tellCustomer(found);
}

function cancelAndRefund(found: ServiceOrder) {
  const wasPaid = found.status !== 'PROCESSING' && found.payment?.method !== 'CASH' && found.grandTotalPrice > 0;
  end(found, 'CANCELED').canceledAt = new Date().toISOString();
  if (!wasPaid) return;
  found.refundDetail = refund;
  changeBalance(found.userId, found.payment?.method ?? '', found.grandTotalPrice);
}

function confirmPickup(found: ServiceOrder) {
  if (found.status === 'DELIVERED' || found.status === 'COMPLETED') return;
  if (found.status !== 'READY_TO_PICK') refuse(409, inLanguage('Món của bạn chưa xong.', 'Your food isn’t ready yet.'));
  goOn(found);
}

function placeSketches() {
  const { kind } = order.state;
  for (const [name, sketch] of Object.entries(kinds)) {
    if (kind === EVERY_KIND || kind === name) addOrder(sketchOrder(getCustomer(), sketch));
  }
}

/** Places an order with the confirmed dishes, like the host's checkout does. */
function orderForGroup() {
  const { id: groupCartId, merchantId, userId, groupUserDish } = toGroupCart(getLatestGroup());
  const members = groupUserDish.filter(({ status }) => status === 'CONFIRMED');
  if (members.every(({ dishes }) => dishes.length === 0)) refuse(409, 'Nobody has confirmed a dish yet.');
  addOrder(sketchOrder(userId, { merchantId, groupCartId, members }));
}

const getWatched = () => findOrder(order.state.watchedId) ?? refuse(409, 'There is no order yet.');

function stepOn(found: ServiceOrder) {
  if (found.status === 'PROCESSING') setPaid(found.id);
  else if (getNextTime(found)) goOn(found);
  else refuse(409, 'This order has come to its end.');
  tellCustomer(found);
  return describeProgress(found);
}

function tellCustomer({ id, userId }: ServiceOrder) {
  const uri = `zorbin://orders/${id}`;
  sendPushTo(userId, { uri, ab_uri: uri });
}
