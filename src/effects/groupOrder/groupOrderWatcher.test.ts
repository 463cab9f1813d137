/*
 * Plays whole group orders through the running app against a service that lives in the same
 * process. A test changes the service's carts directly or dispatches what a screen would, waits
 * with `next`, `skip` or `settle`, and then compares the store, the basket and the service's own
 * cart. The network, the alerts and the dialogs are shared modules, so a test sets their delay,
 * failure or answer before the dispatch that is to meet it. Much depends on timing: a change is
 * placed while an earlier request is still on its way, and the assertions tell which of the two
 * has won.
 */
import type { NavigationAction, NavigationState } from '@react-navigation/routers';
import { expect, test } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { startApp } from '@/app/startApp';
import { findMember, GroupCartStatus, GroupOrderEventType } from '@/model/groupOrder/groupCart';
import { getReorderParams } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { checkValidShortLink } from '@/platform/vendors/attribution';
import { orderService } from '@/services/OrderService';
import { getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { fetchRemoteConfigSuccess, handleAppStateChange, refreshDynamicConfigs, updateAddress } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { getLatestData, requestAddItemToBasket, requestAddNewDish, setBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { continueAfterPayment, resumeChoices, validateOrderTemp } from '@/store/checkout/actions';
import {
  createGroupOrder,
  getGroupOrder,
  guestConfirmDishes,
  handleGroupOrderNotification,
  hostRemoveGuestOrDish,
  joinGroupOrder,
  removeOrLeaveGroupOrder,
  syncDataGroupOrder,
  updateGroupOrder,
} from '@/store/groupOrder/actions';
import {
  selectBasketIsGroupOrder,
  selectGroupOrderCart,
  selectGroupOrderIsAwaited,
  selectIsGuestAlreadyConfirmed,
} from '@/store/groupOrder/groupOrder';
import { getMerchant as visitMerchant } from '@/store/merchant/actions';
import { getOrder, requestReorder } from '@/store/order/actions';
import { openSession } from '../../../service/account/account';
import { basket as baskets } from '../../../service/checkout/basket';
import { network } from '../../../service/desk';
import * as carts from '../../../service/groupOrder/groupCarts';
import { groupOrder } from '../../../service/groupOrder/groupOrder';
import { getMerchant } from '../../../service/merchant/merchant';
import { addOrder } from '../../../service/order/order';
import { sketchOrder } from '../../../service/seed/orders';

const merchantId = 'pho-hai-ba';
/**
 * The second shop. A basket or a group order here shows whether code tells shops apart or touches
 * whatever basket it finds.
 */
const elsewhere = 'com-tam-co-ut';

/** A line without options, the way a basket holds it. */
function createLine(index = 0) {
  // The index counts only dishes that can be ordered as they are: those with options or sold out
  // are skipped, and a dish without an `options` field counts as having none. So `createLine(0)`
  // and `createLine(1)` are two different dishes, whatever stands between them in the menu.
  const dish = getMerchant(merchantId).dishes.filter(({ options = [], isSoldOut }) => options.length === 0 && !isSoldOut)[index];
  if (!dish) throw new Error('No such dish');
  // The id comes from the index, so the same index gives the same line again: `createLine(1)` is
  // `line-1` each time. A test can therefore put a line into a second basket and still have it
  // recognised as the one that was sent.
  return { ...dish, uniqueId: `line-${index}`, quantity: 1 };
}
/**
 * The same dish in the shape that the service's cart takes, with `dishId` in place of `id`. The
 * prefix `friend-` shows in an assertion that a line has come from the service and not from
 * `setBasket`, whose lines are called `line-`.
 */
const order = (index: number) => ({ dishId: createLine(index).id, uniqueId: `friend-${index}`, quantity: 1, memo: '', options: [] });

/** A friend's cart, as the service has it. */
function inviteFrom(hostId: string, where = merchantId) {
  // The cart goes straight into the service's state, without a request. The app knows nothing of
  // it until it joins or reads, which lets a test decide when it learns of the cart.
  const cart = carts.createCart(where, hostId);
  groupOrder.state.carts.set(cart.id, cart);
  return { cart, invitation: { merchantId: where, hostId, cartId: cart.id } };
}

/** The host orders what the members have chosen. */
const orderFor = (cart: carts.ServiceGroupCart) =>
  addOrder(sketchOrder(cart.hostId, { merchantId: cart.merchantId, groupCartId: cart.id, members: carts.toGroupCart(cart).groupUserDish }));

type Screen = { readonly name: string; readonly params?: object; readonly state?: object };

/** Opens these screens above home, each above the one before. Returns where the app then moves. */
function open(...above: readonly Screen[]) {
  // Home lies at the bottom, and the last argument is the screen in front. The name serves as the
  // key, so one call shouldn't open two screens of the same name.
  const routes = [{ name: 'Home' }, ...above].map((route) => ({ key: route.name, ...route }));
  // The caller gets this very array, and later moves are added to it. It has to be read after the
  // action under test, not copied before.
  const moves: NavigationAction[] = [];
  // Moves are only recorded. The routes stay as they were given, so the app goes on seeing the
  // same screens until `open` is called again.
  NavigationService.setTopLevelNavigator({
    isReady: () => true,
    canGoBack: () => true,
    dispatch: (move) => void moves.push(move),
    getRootState: () => ({ routes }) as unknown as NavigationState,
    getCurrentRoute: () => NavigationService.getOpenRoutes().at(-1),
  });
  // Setting a navigator doesn't count as a change of screens, so the change is announced here. An
  // invitation that waits for the login to close depends on hearing of it.
  NavigationService.onNavigationStateChange();
  return moves;
}

/**
 * Reads the basket at the group's usual shop only. Lines that the customer holds elsewhere don't
 * show up here.
 */
const getLineIds = (app: Awaited<ReturnType<typeof startApp>>) => selectBasketLines(app.getState(), merchantId).map(({ uniqueId }) => uniqueId);

test('a guest joins, chooses and confirms, and the host’s app has it all', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);

  // The basket is filled before the sync is asked for, because the sync sends what the basket
  // holds at that time. The other tests that use this pair keep the same order.
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0), createLine(1)] }));
  app.dispatch(syncDataGroupOrder());
  // The cart is read again after the dishes were sent, so this payload is the group's view and not
  // an echo of the basket. The price is the sum of the two dishes, one of each.
  const { payload } = await app.next(getGroupOrder.success);
  expect(payload.groupUserDish.find(({ userId }) => userId === 'minh')).toMatchObject({
    status: 'UNCONFIRMED',
    dishes: [{ uniqueId: 'line-0' }, { uniqueId: 'line-1' }],
    discountedPrice: createLine(0).price + createLine(1).price,
  });

  app.dispatch(guestConfirmDishes.request());
  await app.next(getGroupOrder.success);
  // The host is the first member of a cart, so the guest who joined stands at index 1. Later tests
  // count on the same order.
  expect(carts.toGroupCart(cart).groupUserDish[1]).toMatchObject({ name: 'Trần Quang Minh', status: 'CONFIRMED' });

  // From now on the dishes stand: the basket gets back what the group has.
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  // The basket now lacks `line-1`, and sending it is refused. The reading that follows the failure
  // puts both lines back, so the two actions are awaited in this order. One alert tells the
  // customer.
  app.dispatch(syncDataGroupOrder());
  await app.next(updateGroupOrder.failure);
  await app.next(getGroupOrder.success);
  expect(getLineIds(app)).toEqual(['line-0', 'line-1']);
  expect(alerts.shown).toHaveLength(1);
});

/**
 * The login is a navigator of its own: the step is a route inside the state of `Login`. Code that
 * looks only at the outer routes would see `Login` but not which step is open.
 */
const loginAt = (name: string) => ({ name: 'Login', state: { routes: [{ name }] } });

// Each row gives when the invitation is pressed, whether the guest ends up in the group, the
// screens open at that time, and the screens after the sign-in. In the last row another shop opens
// above the login, which counts as turning away from the invitation.
test.each<[string, boolean, Screen[], Screen[]]>([
  ['before signing in', true, [], []],
  ['during the sign-in', true, [loginAt('PhoneNumber')], []],
  ['during a sign-in that is left for another shop', false, [loginAt('PhoneNumber')], [loginAt('PhoneNumber'), { name: 'Merchant' }]],
])('a guest who is invited %s joins afterwards: %s', async (_, joins, before, after) => {
  const app = await startApp();
  const { cart, invitation } = inviteFrom('thao');
  open(...before);
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.failure);
  // The last step of the login is still open when the credentials arrive. In the row that isn't to
  // join, the shop is opened above the login before that, so the customer has already left.
  open(loginAt('LoginPassword'));
  if (!joins) open(...after);
  app.dispatch(getCredentialsSuccess(openSession('minh')));
  await app.settle();
  // Having credentials isn't enough: while the login is still in front, the invitation waits.
  // Joining now would bring up the group order over a login that hasn't closed.
  expect(carts.isMember(cart, 'minh')).toBe(false);
  // A step of the login and a field of the profile can have the same name.
  for (const above of [after, [{ name: 'EditProfile', state: { routes: [{ name: 'PhoneNumber' }] } }]]) {
    // The first round closes the login, or leaves the shop above it. The second opens the profile,
    // whose inner route is also called `PhoneNumber`: it must neither undo the joining nor revive
    // an invitation that was dropped.
    open(...above);
    await app.settle();
    expect(carts.isMember(cart, 'minh')).toBe(joins);
  }
});

test.each([
  ['the group’s shop', merchantId, 0],
  ['another shop', elsewhere, 1],
])('an invitation that is pressed in %s leads to the group’s', async (_, inFront, resets) => {
  const app = await startApp({ as: 'minh' });
  // The group's shop is loaded in both rows, so the loaded shop can't decide the outcome. Only the
  // `merchantId` of the screen in front differs: the same shop gives no reset, another one gives
  // exactly one.
  app.dispatch(visitMerchant.request(merchantId));
  await app.next(visitMerchant.success);
  const moves = open({ name: 'Merchant', params: { merchantId: inFront } });
  app.dispatch(joinGroupOrder.request(inviteFrom('thao').invitation));
  await app.next(joinGroupOrder.success);
  expect(moves.filter(({ type }) => type === 'RESET')).toHaveLength(resets);
});

test('opening the invitation once more keeps what was chosen', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  carts.join(cart, 'minh');
  // The guest is already a member with one dish, which the app hasn't read. Its own basket doesn't
  // hold that dish, so taking the basket as the truth would wipe it from the group.
  carts.choose(cart, 'minh', { dishes: [order(0)] });
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  // The wait gives a late sync the time to do harm. Only then are the basket and the service's
  // cart compared.
  await app.skip(2000);
  expect(getLineIds(app)).toEqual(['friend-0']);
  expect(cart.members[1]?.dishes).toHaveLength(1);
});

/** Lan can keep several baskets, Minh has one. */
async function startFor(userId: string) {
  const app = await startApp({ as: userId });
  // The settings come first, since they decide whether the customer has one basket or several.
  // Only when they have settled are the baskets loaded, so that they are loaded in the right mode.
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  app.dispatch(getLatestData());
  await app.skip(1000);
  return app;
}
type App = Awaited<ReturnType<typeof startApp>>;

/** Presses "Add" in the menu. */
function add(app: App, index: number) {
  // A press in the menu carries no line id. That is why tests that use `add` compare dish ids
  // through `listDishes` and not the `line-` names.
  const { uniqueId, ...item } = createLine(index);
  const { id, name, address, imageUrl } = getMerchant(merchantId);
  // The flag is read when the button is pressed, so a press during a joining carries what the app
  // believed at that time. Tests add dishes half-way for this reason.
  const press = { item, isGroupOrder: selectBasketIsGroupOrder(app.getState(), merchantId), quickAdd: true };
  if (selectIsMultiBasketsEnabled(app.getState())) app.dispatch(requestAddNewDish({ ...press, merchant: { id, name, address, imageUrl } }));
  else app.dispatch(requestAddItemToBasket({ ...press, merchantId, merchantName: name }));
}

/** What the basket and the group hold of the customer's dishes. */
const listDishes = (app: App, userId: string) => {
  // Carts that were ordered or cancelled don't count. The result is a pair: the dish ids in the
  // basket, and those the group has, or undefined when the customer is in no open cart.
  const members = [...groupOrder.state.carts.values()].filter(carts.isOpen).flatMap((cart) => cart.members);
  const own = members.find((member) => member.userId === userId);
  return [selectBasketLines(app.getState(), merchantId).map(({ id }) => id), own?.dishes.map(({ dishId }) => dishId)];
};
/**
 * Gives the same list twice, once for the basket and once for the group: `bothHold(1)` is `[[id of
 * dish 1], [id of dish 1]]`. Without an index it is two empty lists, which still requires that the
 * customer is a member, since the second part would be undefined otherwise.
 */
const bothHold = (...indexes: number[]) => [0, 1].map(() => indexes.map((index) => createLine(index).id));

test.each(['minh', 'lan'])('opening the invitation again keeps dishes of %s that the group doesn’t have yet', async (userId) => {
  const app = await startFor(userId);
  const { invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.skip(2000);

  // Dish 0 is chosen offline and so stays unsent, and the invitation is opened while it is. Then
  // dish 1 follows with slow answers, and the invitation again while that dish is under way.
  // Neither joining may fill the basket with the group's older state.
  network.state.isOffline = true;
  add(app, 0);
  await app.skip(1000);
  app.dispatch(joinGroupOrder.request(invitation));
  await app.skip(1000);
  network.state.isOffline = false;
  network.state.delay = 2000;
  add(app, 1);
  app.dispatch(joinGroupOrder.request(invitation));
  // Answers take 2000 ms here, so nine seconds leave room for four of them in a row.
  await app.skip(9000);
  expect(listDishes(app, userId)).toEqual(bothHold(0, 1));
  expect(selectGroupOrderIsAwaited(app.getState())).toBe(false);
});

test.each([
  ['minh', 'creates', 500],
  // The customer is asked after a second.
  ['minh', 'joins', 1500],
  ['lan', 'creates', 500],
  ['lan', 'joins', 1500],
])('what %s chooses while she or he %s a group order goes to it, and what was to be given up doesn’t', async (userId, act, time) => {
  // Dish 0 is the customer's own, chosen before the group order begins, and is given up. Dish 1 is
  // added while the requests are under way. The expected `bothHold(1)` says that the two are told
  // apart by when they were chosen.
  const app = await startFor(userId);
  add(app, 0);
  await app.settle();
  const begin = act === 'joins' ? joinGroupOrder.request(inviteFrom('thao').invitation) : createGroupOrder.request({ merchantId });

  network.state.delay = 1000;
  app.dispatch(begin);
  await app.skip(time);
  add(app, 1);
  // The second press changes nothing, and neither does a reading.
  app.dispatch(begin);
  app.dispatch(getGroupOrder.request(null));
  // Each answer takes a second, so this leaves time for about a dozen, one after another. A late
  // one that brought dish 0 back would show below.
  for (let second = 0; second < 12; second += 1) await app.skip(1000);
  expect(listDishes(app, userId)).toEqual(bothHold(1));
  // The customer's own basket must be gone from the service as well, or it would return with the
  // next loading. A customer without any entry there passes too.
  expect(baskets.state.baskets.get(userId)?.some((basket) => basket.merchantId === merchantId) ?? false).toBe(false);
});

test.each(['minh', 'lan'])('what %s has agreed to give up isn’t sent to the friend’s order after a lost answer', async (userId) => {
  const app = await startFor(userId);
  const { cart, invitation } = inviteFrom('thao');
  add(app, 0);
  // The joining has reached the service, but its answer is lost, and the line goes dead at the
  // same moment. So `findAfterLoss` can't find the cart either, and the app reports a failure
  // although the customer is a member, as the check below confirms.
  changeAnswer(cart.id, () => {
    network.state.isOffline = true;
    return null;
  });
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.failure);
  expect(carts.isMember(cart, userId)).toBe(true);
  network.state.isOffline = false;
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  await app.skip(2000);
  // Two empty lists: dish 0 is in neither the basket nor the friend's order. At the second joining
  // it must still count as given up and not as chosen for the group.
  expect(listDishes(app, userId)).toEqual(bothHold());
});

test('a basket of one’s own that loads while the group order is being read isn’t sent to it', async () => {
  // `startFor` won't do here, because it waits until the baskets have loaded. This customer's own
  // basket has to arrive later, together with the group order.
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  carts.join(inviteFrom('thao').cart, 'lan');
  network.state.delay = 2000;
  app.dispatch(getLatestData());
  // With answers after 2000 ms, the dish is added while nothing has arrived yet. `takeCart` must
  // later take the saved dishes out of the basket's lines, so that only dish 1 is left to send.
  await app.skip(1000);
  add(app, 1);
  for (let second = 0; second < 8; second += 1) await app.skip(1000);
  expect(listDishes(app, 'lan')).toEqual(bothHold(1));
});

test('a group order whose answer is lost begins all the same, with what was chosen meanwhile', async () => {
  const app = await startFor('minh');
  const { cart, invitation } = inviteFrom('thao');
  network.state.delay = 1000;
  // Here only the answer is lost and the line stays up. `findAfterLoss` asks for the current group
  // order and has its answer after about a second, well within its limit of 5000 ms, so the
  // joining succeeds without an alert.
  changeAnswer(cart.id, () => null);
  app.dispatch(joinGroupOrder.request(invitation));
  await app.skip(1500);
  add(app, 1);
  for (let second = 0; second < 8; second += 1) await app.skip(1000);
  expect(listDishes(app, 'minh')).toEqual(bothHold(1));
  expect(alerts.shown).toEqual([]);
});

test.each(['minh', 'lan'])('a dish that %s chooses during the confirmation leaves the basket with a word', async (userId) => {
  const app = await startFor(userId);
  const { invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.skip(2000);
  add(app, 0);
  await app.skip(2000);

  // The confirmation takes a second and dish 1 comes after half of it. It is too late to be part
  // of what was confirmed, and the service takes nothing afterwards, so it has to leave the
  // basket, with one alert to say why.
  network.state.delay = 1000;
  app.dispatch(guestConfirmDishes.request());
  await app.skip(500);
  add(app, 1);
  for (let second = 0; second < 8; second += 1) await app.skip(1000);
  expect(listDishes(app, userId)).toEqual(bothHold(0));
  expect(alerts.shown.map(({ message }) => message)).toEqual(['You can’t add more after confirming items']);
});

test('a host who follows an invitation reads what is lost: the dishes of the whole group, and a basket in the shop that invites', async () => {
  const app = await startFor('lan');
  app.dispatch(createGroupOrder.request({ merchantId: elsewhere }));
  await app.next(createGroupOrder.success);
  // The dish goes into a basket at the shop that invites, not into the group order, which is
  // elsewhere. That gives the second sentence of the dialog; the first comes from being the host
  // of a group.
  add(app, 0);
  dialogs.answer = () => 'cancel';
  app.dispatch(joinGroupOrder.request(inviteFrom('thao').invitation));
  await app.next(joinGroupOrder.failure);
  expect(dialogs.shown).toMatchObject([{ subtitle: 'All added items will also be deleted\nYour basket at this store will also be deleted' }]);
});

// The list holds one entry for each alert, first for the dish and then for “Reorder”, and says
// whether it mentions everybody's dishes. Two times false means that the guest is asked too, but
// without that warning. An empty list means that there was no alert.
test.each([
  ['minh', 'host', [true, true]],
  ['minh', 'guest', [false, false]],
  // With a basket for each shop nothing is given up.
  ['lan', 'host', []],
])('before a dish elsewhere, and before “Reorder”, %s as a %s reads whether the friends’ dishes go with it', async (userId, role, warnings) => {
  const app = await startFor(userId);
  const { cart } = inviteFrom(role === 'host' ? userId : 'thao', elsewhere);
  if (role === 'guest') carts.join(cart, userId);
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  // This answer gives nothing up, which is why both questions come and the cart is still open at
  // the end.
  alerts.press = () => 0;
  add(app, 0);
  await app.settle();
  // The order is read through the app first, because the parameters of “Reorder” are made from the
  // payload of that reading.
  app.dispatch(getOrder.request({ orderId: addOrder(sketchOrder(userId, { merchantId })).id }));
  app.dispatch(requestReorder(getReorderParams((await app.next(getOrder.success)).payload)));
  await app.settle();
  expect(alerts.shown.map(({ message }) => message?.includes('everybody’s dishes will be deleted'))).toEqual(warnings);
  expect(carts.isOpen(cart)).toBe(true);
});

test('nothing is given up before the new group order stands', async () => {
  const app = await startApp({ as: 'minh' });
  const old = inviteFrom('thao').cart;
  carts.join(old, 'minh');
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect(selectGroupOrderCart(app.getState())?.id).toBe(old.id);

  // The old one can't be left while its host checks out.
  carts.startCheckout(old, old.updatedCount);
  const next = inviteFrom('khoa', 'com-tam-co-ut');
  app.dispatch(joinGroupOrder.request(next.invitation));
  // Leaving the old group order is refused, so the joining fails as a whole. The customer stays in
  // the old one and isn't in the new one; doing it in the other order could leave her or him in
  // both or in neither.
  await app.next(joinGroupOrder.failure);
  expect(dialogs.shown.at(-1)?.title).toContain('Lê Phương Thảo');
  expect(selectGroupOrderCart(app.getState())?.id).toBe(old.id);
  expect(carts.isMember(next.cart, 'minh')).toBe(false);

  carts.reopen(old);
  app.dispatch(joinGroupOrder.request(next.invitation));
  await app.next(joinGroupOrder.success);
  // Once the old cart is open again, the same invitation goes through, and the membership moves
  // from the old cart to the new one.
  expect([carts.isMember(old, 'minh'), carts.isMember(next.cart, 'minh')]).toEqual([false, true]);

  // The dialog is cancelled, or closed without an answer.
  dialogs.answer = () => 'closed';
  // An invitation back to the first cart. Closing the dialog without an answer has to count as a
  // no: the joining fails, loading ends and the present cart stays.
  app.dispatch(joinGroupOrder.request({ ...next.invitation, cartId: old.id, hostId: 'thao', merchantId }));
  await app.next(joinGroupOrder.failure);
  expect(app.getState().groupOrder).toMatchObject({ isLoading: false, cart: { id: next.cart.id } });
});

test.each([
  ['minh', 'guest'],
  ['minh', 'host'],
  ['lan', 'guest'],
  ['lan', 'host'],
])('when %s is %s of a group order and declines the invitation that has opened the app, the first one goes on', async (userId, role) => {
  const app = await startFor(userId);
  const first = inviteFrom(role === 'host' ? userId : 'thao').cart;
  if (role === 'guest') carts.join(first, userId);
  dialogs.answer = () => 'cancel';
  // The reading and the joining are dispatched without a wait between them, as when an invitation
  // opens the app. The question must rest on the group order that is still being read, and a no
  // mustn't throw that reading away.
  app.dispatch(getGroupOrder.request(null));
  app.dispatch(joinGroupOrder.request(inviteFrom('khoa').invitation));
  await app.next(joinGroupOrder.failure);
  expect(selectGroupOrderCart(app.getState())?.id).toBe(first.id);
  // The first group order has to work and not merely show: a dish added now must still reach it.
  add(app, 0);
  await app.skip(2000);
  expect(listDishes(app, userId)).toEqual(bothHold(0));
});

test('the group order is read again when it couldn’t be read before joining another', async () => {
  const app = await startFor('minh');
  const { cart } = inviteFrom('thao');
  carts.join(cart, 'minh');
  // Throws what `fetch` throws when there is no connection. The joining can't learn which group
  // order it would replace, so it fails.
  changeAnswer('/groupcarts', () => {
    throw new TypeError('Failed to fetch');
  });
  app.dispatch(joinGroupOrder.request(inviteFrom('khoa').invitation));
  await app.next(joinGroupOrder.failure);
  // The test dispatches nothing after the failure. The cart can only be in the store because the
  // app has read it again by itself.
  await app.skip(1000);
  expect(selectGroupOrderCart(app.getState())?.id).toBe(cart.id);
});

test('a new group order is awaited until it stands, though the old one is read meanwhile', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(createGroupOrder.request({ merchantId }));
  await app.next(createGroupOrder.success);
  network.state.delay = 2000;
  app.dispatch(createGroupOrder.request({ merchantId: 'com-tam-co-ut', shouldLeaveOrRemoveOldGroupOrder: true }));
  app.dispatch(getGroupOrder.request(null));
  // Answers come after 2000 ms, so at 3200 the first ones are in and those that follow them are
  // not. The old cart may have been read by then, but that mustn't end the waiting for the new
  // one.
  await app.skip(3200);
  expect(selectGroupOrderIsAwaited(app.getState())).toBe(true);
  await app.skip(5000);
  expect(selectGroupOrderCart(app.getState())?.merchantId).toBe('com-tam-co-ut');
  expect(selectGroupOrderIsAwaited(app.getState())).toBe(false);
});

test.each([500, 6000])(
  'a dish goes to the group order that begins while the customer is asked whether another basket may go, for %i ms',
  async (time) => {
    const app = await startFor('minh');
    carts.join(inviteFrom('thao', 'com-tam-co-ut').cart, 'minh');
    app.dispatch(getGroupOrder.request(null));
    await app.skip(1000);

    network.state.delay = 1000;
    app.dispatch(createGroupOrder.request({ merchantId, shouldLeaveOrRemoveOldGroupOrder: true }));
    // The alert is answered with 1 after `time`. With 500 ms the group order is still being
    // created, with 6000 it may already stand, and the dish has to go to it either way. The eight
    // seconds below leave two for sending after the later answer.
    alerts.press = () => new Promise((resolve) => setTimeout(resolve, time, 1));
    add(app, 0);
    for (let second = 0; second < 8; second += 1) await app.skip(1000);
    expect(selectGroupOrderCart(app.getState())?.merchantId).toBe(merchantId);
    expect(listDishes(app, 'minh')).toEqual(bothHold(0));
  },
);

test('a new group order begins without a link that takes long, and has it later', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(fetchRemoteConfigSuccess({ groupOrderUseOneLink: true }));
  // Holds back the answer with the short link until `release` is called, so the creation has to
  // finish without it. The cart then begins with an empty link.
  const release = holdAnswer('/short-links');
  app.dispatch(createGroupOrder.request({ merchantId }));
  await app.skip(3000);
  expect((await app.next(createGroupOrder.success)).payload.link).toBe('');
  release();
  await app.skip(1000);
  // The link is looked up in the store, not in the payload of the creation, which was delivered
  // with an empty one.
  expect(checkValidShortLink(selectGroupOrderCart(app.getState())?.link)).toBe(true);
});

test('a lost connection neither ends the group order nor loses a dish', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);

  network.state.failure = '500';
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  app.dispatch(syncDataGroupOrder());
  await app.next(updateGroupOrder.failure);
  // A failed update must leave the cart in place and end the loading, or the screens would wait
  // for good.
  expect(app.getState().groupOrder).toMatchObject({ isLoading: false, cart: { id: cart.id } });

  network.state.failure = 'none';
  // An ordinary reading is enough to send what is still unsent. Had the reading simply filled the
  // basket from the service, `line-0` would be lost, as the group didn't have it yet.
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect(cart.members[1]?.dishes).toHaveLength(1);
  expect(getLineIds(app)).toEqual(['line-0']);

  network.state.failure = '500';
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0), createLine(1)] }));
  app.dispatch(syncDataGroupOrder());
  await app.next(updateGroupOrder.failure);
  network.state.failure = 'none';
  // `line-1` is unsent again when the guest confirms. The confirmation has to carry it along,
  // since nothing can be added afterwards.
  app.dispatch(guestConfirmDishes.request());
  await app.next(getGroupOrder.success);
  expect(cart.members[1]).toMatchObject({ status: 'CONFIRMED', dishes: [{ uniqueId: 'line-0' }, { uniqueId: 'line-1' }] });
});

test.each(['guest', 'host'])('dishes that a %s chooses quickly all reach the group, though it answers slowly', async (role) => {
  const app = await startApp({ as: 'minh' });
  if (role === 'guest') app.dispatch(joinGroupOrder.request(inviteFrom('thao').invitation));
  else app.dispatch(createGroupOrder.request({ merchantId }));
  await app.skip(1000);

  network.state.delay = 1000;
  // There are 28 steps of 400 ms, 11.2 seconds in all. Steps 0, 4, 8, 12 and 16 each add a dish,
  // so one comes every 1.6 seconds while an answer takes one; step 8 adds `line-2`. The remaining
  // steps let the last requests finish.
  for (let step = 0; step < 28; step += 1) {
    // The screen of a dish closes, and the app asks for the cart while the dish is being sent.
    if (step % 4 === 0 && step < 20) {
      // The new line is added to what the store holds at this moment. If a reading had dropped an
      // earlier dish in between, it would be lacking here and in the final list.
      app.dispatch(setBasket({ merchantId, dishes: [...selectBasketLines(app.getState(), merchantId), createLine(step / 4)] }));
      app.dispatch(syncDataGroupOrder());
      app.arriveAt('Merchant');
    }
    await app.skip(400);
  }
  const chosen = ['line-0', 'line-1', 'line-2', 'line-3', 'line-4'];
  expect(getLineIds(app)).toEqual(chosen);
  expect(findMember(selectGroupOrderCart(app.getState()), 'minh')?.dishes.map(({ uniqueId }) => uniqueId)).toEqual(chosen);
});

test('who chooses a dish and confirms at once waits for both, though the cart is read meanwhile', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);

  network.state.delay = 3000;
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  app.dispatch(syncDataGroupOrder());
  await app.skip(100);
  app.dispatch(guestConfirmDishes.request());
  await app.skip(100);
  // The delay counts for requests that start from now on. The reading therefore overtakes the
  // dish, which is still on its way with three seconds.
  network.state.delay = 0;
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  await app.next(getGroupOrder.success);
  // About 1.2 seconds have passed of the three that the dish needs, so the confirmation can't be
  // through. The cart that has just been read mustn't end the waiting.
  expect(selectGroupOrderIsAwaited(app.getState())).toBe(true);
  await app.skip(3000);
  expect(selectGroupOrderIsAwaited(app.getState())).toBe(false);
  expect(cart.members[1]).toMatchObject({ status: 'CONFIRMED', dishes: [{ uniqueId: 'line-0' }] });
  expect(alerts.shown).toEqual([]);
});

// Each row gives what happens to the cart, the alerts expected from then on, and the dialogs. A
// locked cart leads to an alert, a cancelled one to a dialog, and neither to both.
test.each<[string, (cart: carts.ServiceGroupCart) => void, string[], string[]]>([
  ['the host checks out', (cart) => carts.startCheckout(cart, cart.updatedCount), ['Your items can’t be changed any more. Please ask the host.'], []],
  ['the host has cancelled', (cart) => carts.leave(cart, 'thao', false), [], ['The host has cancelled the group order']],
])('a dish that was chosen without a line leaves the basket with one word when %s', async (_, change, said, told) => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);

  network.state.isOffline = true;
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  app.dispatch(syncDataGroupOrder());
  await app.next(updateGroupOrder.failure);
  // `splice(0)` counts the alerts and empties the list in one go. What is checked further down is
  // then only what was said after the line came back.
  expect(alerts.shown.splice(0)).toHaveLength(1);

  change(cart);
  network.state.isOffline = false;
  // The second reading shows that the word comes once. If the dish were still held as unsent after
  // the first, the customer would read the same again.
  for (let reads = 0; reads < 2; reads += 1) {
    app.dispatch(getGroupOrder.request(null));
    await app.skip(1000);
  }
  expect(alerts.shown.map(({ message }) => message)).toEqual(said);
  expect(dialogs.shown.map(({ title }) => title)).toEqual(told);
});

test('a confirmation whose answer was lost shows as one, without further words', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(joinGroupOrder.request(inviteFrom('thao').invitation));
  await app.next(joinGroupOrder.success);

  // The service does what it is asked, but the app can't use the answer. Both the dish and the
  // confirmation arrive, while the app counts both as failed.
  network.state.failure = 'half an answer';
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  app.dispatch(syncDataGroupOrder());
  await app.next(updateGroupOrder.failure);
  app.dispatch(guestConfirmDishes.request());
  await app.next(guestConfirmDishes.failure);
  await app.settle();
  // The two failures have already been told. The list is emptied so that the last line sees only
  // what the reading adds.
  alerts.shown.length = 0;
  network.state.failure = 'none';
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect(selectIsGuestAlreadyConfirmed(app.getState())).toBe(true);
  // The app still thought `line-0` unsent, and the confirmed cart takes no more dishes. As the
  // group has that line already, it stays in the basket and no alert says otherwise.
  expect(getLineIds(app)).toEqual(['line-0']);
  expect(alerts.shown).toEqual([]);
});

// Each of these arrives with a status of success, so only the content shows that it isn't a cart.
// The page in HTML is what a public network may answer in place of the service.
test.each(['', 'null', '{}', '<html>Welcome to our hotel</html>'])('a group order stays when its cart is answered with “%s”', async (answer) => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  carts.join(cart, 'minh');
  carts.choose(cart, 'minh', { dishes: [order(0)] });
  app.dispatch(joinGroupOrder.request(invitation));
  await app.skip(2000);

  const usualFetch = globalThis.fetch;
  // Only requests for group carts get the odd answer; the others go on as usual.
  globalThis.fetch = async (...request) => (String(request[0]).includes('groupcarts') ? new Response(answer) : usualFetch(...request));
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  // An answer that can't be read mustn't pass for “no group order”. That would clear the cart and,
  // with a single basket, the dishes in it.
  expect([selectGroupOrderCart(app.getState())?.id, getLineIds(app)]).toEqual([cart.id, ['friend-0']]);
  expect([...alerts.shown, ...dialogs.shown]).toEqual([]);
  // Who pulls the list reads that it couldn't be loaded.
  app.dispatch(getGroupOrder.request({ merchantId, userId: 'thao', cartId: cart.id }));
  await app.skip(1000);
  // A request that names its cart comes from a customer who is waiting for the list, so this time
  // there is an alert. The one with null, above, stayed silent.
  expect(alerts.shown).toHaveLength(1);
});

test('a group order begins only with its cart', async () => {
  const app = await startApp({ as: 'minh' });
  const { invitation } = inviteFrom('thao');
  const usualFetch = globalThis.fetch;
  globalThis.fetch = async (...request) => (String(request[0]).includes('groupcarts') ? Response.json({}) : usualFetch(...request));
  // Joining and creating are tried in turn in the same app. The second also shows that the first
  // has left neither a cart nor a loading state behind.
  for (const press of [joinGroupOrder.request(invitation), createGroupOrder.request({ merchantId })]) {
    app.dispatch(press);
    await app.skip(2000);
    // The type is compared along with the rest, so that a failed assertion names the press that it
    // belongs to.
    expect([press.type, alerts.shown.splice(0).length, app.getState().groupOrder.isLoading]).toEqual([press.type, 1, false]);
    expect(selectGroupOrderCart(app.getState())).toBeNull();
  }
});

test('a read that began before a change doesn’t undo it', async () => {
  const app = await startApp({ as: 'minh' });
  const { invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);

  network.state.delay = 3000;
  app.dispatch(getGroupOrder.request(null));
  // After 600 ms the slow reading is under way with its delay of three seconds. The change that
  // follows is answered at once, so the older state arrives last.
  await app.skip(600);
  network.state.delay = 0;
  app.dispatch(setBasket({ merchantId, dishes: [createLine(0)] }));
  app.dispatch(syncDataGroupOrder());
  await app.next(getGroupOrder.success);
  await app.skip(5000);
  // The one success belongs to the change. The answer of the older reading has come during the
  // five seconds and must have been dropped; accepting it would empty the basket again.
  expect(app.actions.filter(({ type }) => type === getGroupOrder.success.type)).toHaveLength(1);
  expect(getLineIds(app)).toEqual(['line-0']);
});

test('the host takes a dish out without undoing what a guest has just chosen', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(createGroupOrder.request({ merchantId }));
  const { payload } = await app.next(createGroupOrder.success);
  const cart = groupOrder.state.carts.get(payload.id);
  if (!cart) throw new Error('No cart');
  carts.join(cart, 'thao');
  // The guest chooses directly at the service, so the host's app still has the cart as it was
  // created, without these dishes.
  carts.choose(cart, 'thao', { dishes: [order(0), order(1)] });

  // Only the line to remove is named. If the host's app sent its own idea of the guest's dishes
  // instead, `friend-1` would vanish too.
  app.dispatch(hostRemoveGuestOrDish.request({ userId: 'thao', dish: { ...createLine(0), uniqueId: 'friend-0' } }));
  const read = await app.next(getGroupOrder.success);
  expect(read.payload.groupUserDish[1]?.dishes).toMatchObject([{ uniqueId: 'friend-1' }]);

  // Without a dish, the request removes the guest altogether, and only the host is left in the
  // cart.
  app.dispatch(hostRemoveGuestOrDish.request({ userId: 'thao' }));
  expect((await app.next(getGroupOrder.success)).payload.groupUserId).toEqual(['minh']);
});

test.each([
  [
    'deleted',
    (cart: carts.ServiceGroupCart) => carts.leave(cart, 'thao', false),
    (cartId: string) => handleGroupOrderNotification({ eventType: GroupOrderEventType.HOST_DELETE, users: ['Lê Phương Thảo'], cartId }),
    'The host has cancelled the group order',
  ],
  [
    'left against one’s will',
    (cart: carts.ServiceGroupCart) => carts.keepOnly(cart, [{ userId: 'thao' }], cart.updatedCount),
    // Without a push the app learns it when it comes to the front.
    () => handleAppStateChange({ currentAppState: 'background', nextAppState: 'active' }),
    'The host has removed you from this group order',
  ],
])('a group order that was %s ends in the app too', async (_, end, learn, words) => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  app.arriveAt('GroupOrderReview');

  // News of another cart says nothing of this one.
  app.dispatch(handleGroupOrderNotification({ eventType: GroupOrderEventType.HOST_DELETE, users: [], cartId: 'another' }));
  // The notification has the right event but the id of another cart. Acting on the event alone
  // would end a group order that is still going on.
  await app.skip(2000);
  expect(dialogs.shown).toEqual([]);

  // The service changes first and the app is told afterwards, so that a reading prompted by the
  // news finds the new state.
  end(cart);
  app.dispatch(learn(cart.id));
  await app.skip(2000);
  expect(dialogs.shown.map(({ title }) => title)).toEqual([words]);
  // The screen of the group order closes as well, since there is no longer a cart for it to show.
  expect(app.moves.at(-1)).toMatchObject({ type: 'POP', source: 'GroupOrderReview' });
  expect(app.getState().groupOrder).toMatchObject({ isLoading: false, cart: null });
});

test.each<[string, (app: App) => void]>([
  ['opens a dish', (app) => app.arriveAt('Dish', { merchantId })],
  ['comes back to the app', (app) => app.dispatch(handleAppStateChange({ currentAppState: 'background', nextAppState: 'active' }))],
  ['wants to leave', (app) => app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }))],
])('a guest who %s sees that the host has ordered, and has none of it in the basket', async (_, act) => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  // The dishes and the confirmation are set at the service, and the reading brings them into the
  // basket. Without this step, an empty basket at the end would prove nothing.
  carts.choose(cart, 'minh', { dishes: [order(0)], status: 'CONFIRMED' });
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect(getLineIds(app)).toEqual(['friend-0']);

  app.arriveAt('GroupOrderReview');
  // The host orders only after the app has read the cart, so the app still takes the group order
  // for open. The act in the row has to make it look again.
  const { id: orderId } = orderFor(cart);
  act(app);
  await app.skip(1000);
  // The target is nested inside the move, so the test looks for the text of the screen with this
  // order's id.
  expect(JSON.stringify(app.moves.at(-1))).toContain(`"OrderStatus","params":{"orderId":"${orderId}"}`);
  expect(getLineIds(app)).toEqual([]);
  expect(selectGroupOrderCart(app.getState())).toBeNull();
});

const question = { name: 'ModalDialog' };

// Whether the order opens by itself depends on the screens: yes where the customer is merely
// looking around or in the group's shop, no where she or he is busy with something else. An open
// question doesn't count; the screen beneath it decides.
test.each<[string, boolean, ...Screen[]]>([
  ['at home', true],
  ['in the list of baskets', true, { name: 'BasketsListScreen' }],
  ['in the list of orders', true, { name: 'OrderHistory' }],
  ['in the group’s shop, with a question open', true, { name: 'Merchant', params: { merchantId } }, question],
  ['in another shop', false, { name: 'Merchant', params: { merchantId: elsewhere } }],
  ['at a checkout, with a question open', false, { name: 'GroupOrderReview' }, { name: 'Basket', params: { merchantId: elsewhere } }, question],
  ['filling in a parcel', false, { name: 'ExpressCheckoutScreen' }],
])('a guest who is %s when the host orders: the order opens is %s', async (_, opens, ...above) => {
  const app = await startFor('lan');
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  carts.choose(cart, 'lan', { dishes: [order(0)], status: 'CONFIRMED' });

  // The screens are set after the joining, so that the moves of the joining itself aren't among
  // those recorded.
  const moves = open(...above);
  const { id: orderId } = orderFor(cart);
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  expect(JSON.stringify(moves).includes(orderId)).toBe(opens);
  // This holds in each row: the group order is over for the app even where the order doesn't open
  // by itself.
  expect(selectGroupOrderCart(app.getState())).toBeNull();
});

test('the end of the group order leaves the basket that a guest has begun elsewhere', async () => {
  const app = await startFor('minh');
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  carts.choose(cart, 'thao', { dishes: [order(0)], status: 'CONFIRMED' });
  orderFor(cart);
  // Holds back the answer about the old cart, so that the customer can begin a basket in the other
  // shop before the leaving is through.
  const release = holdAnswer(cart.id);
  app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }));
  await app.settle();
  app.dispatch(setBasket({ merchantId: elsewhere, dishes: [createLine(0)] }));
  release();
  await app.next(removeOrLeaveGroupOrder.success);
  await app.settle();
  // `emptyGroupBasket` compares the shop of the active basket with the one of the group. They
  // differ by now, so the reset is left out. Without that check the new basket would be emptied by
  // the end of the old group order.
  expect(selectBasketLines(app.getState(), elsewhere)).toHaveLength(1);
});

test.each<[string, string, boolean]>([
  ['lan', merchantId, true],
  ['minh', merchantId, true],
  ['lan', elsewhere, false],
])('the group has changed during the checkout of %s, who by the answer is at the one of %s: it closes is %s', async (userId, openAt, closes) => {
  const app = await startFor(userId);
  app.dispatch(createGroupOrder.request({ merchantId }));
  const { payload } = await app.next(createGroupOrder.success);
  add(app, 0);
  await app.skip(1000);
  const cart = groupOrder.state.carts.get(payload.id) ?? expect.fail('No cart');
  // The friend joins at the service after the app's last reading. The cart that the checkout wants
  // to order is therefore no longer the one that the service has.
  carts.join(cart, 'thao');
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));

  let moves: readonly NavigationAction[] = [];
  // The answer to the alert serves as the moment at which the customer is already somewhere else.
  // `openAt` says whose checkout is open by then, and the screens are replaced before the app goes
  // on.
  alerts.press = () => {
    app.dispatch(resumeChoices(openAt));
    moves = open({ name: 'GroupOrderReview' }, { name: 'Basket' }, { name: 'Inbox' });
    return 0;
  };
  app.dispatch(validateOrderTemp.request(merchantId));
  await app.skip(1000);
  expect(alerts.shown).toMatchObject([{ message: 'The group order has changed. Please review it.' }]);
  // The checkout is closed by its name, although the inbox lies above it. If the open checkout
  // belongs to the other shop, nothing moves, because that one has nothing to do with the change.
  expect(moves).toEqual(closes ? [expect.objectContaining({ type: 'POP', source: 'Basket' })] : []);
});

test.each(['minh', 'lan'])('a group order that %s has paid for late doesn’t end the next one', async (userId) => {
  const app = await startFor(userId);
  const { cart } = inviteFrom(userId);
  const paid = orderFor(cart);
  // The new group order is at the same shop as the one that was paid for. Comparing shops can't
  // tell them apart; only the cart can.
  app.dispatch(createGroupOrder.request({ merchantId }));
  await app.next(createGroupOrder.success);
  add(app, 0);
  await app.skip(1000);
  // The payment of the first order is reported when the second cart already has a dish. Ending
  // whatever group order is open would remove that dish from the basket and from the group.
  app.dispatch(continueAfterPayment({ order: await orderService.getOrder(userId, paid.id) }));
  await app.skip(1000);
  expect(listDishes(app, userId)).toEqual(bothHold(0));
});

test('a group order that is left late doesn’t end the one that the customer has joined since', async () => {
  const app = await startFor('minh');
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  // The leaving stays unanswered while the customer joins the next group order, and is released
  // four seconds later. What it then ends must be the cart that it was asked for, not the one in
  // the store.
  const release = holdAnswer(cart.id);
  app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }));
  await app.settle();
  const next = inviteFrom('khoa', elsewhere);
  app.dispatch(joinGroupOrder.request(next.invitation));
  for (let second = 0; second < 4; second += 1) await app.skip(1000);
  release();
  await app.skip(1000);
  expect(selectGroupOrderCart(app.getState())?.id).toBe(next.cart.id);
});

test('an invitation that opens the app waits for the baskets before it asks, and takes nothing without the customer’s word', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  // Only the settings are loaded, not the baskets. If the joining didn't wait for them, it would
  // find nothing to give up, and the dialog below wouldn't appear.
  await app.settle();
  const { cart, invitation } = inviteFrom('thao');
  dialogs.answer = () => 'cancel';
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.failure);
  await app.settle();
  expect(dialogs.shown.map(({ title }) => title)).toEqual(['Items in your cart will be deleted. Join group order anyway?']);
  // The customer's no leaves the basket at the service and keeps her or him out of the friend's
  // cart. Both are checked there, since the store alone could look right.
  expect(baskets.state.baskets.get('lan')?.some((basket) => basket.merchantId === merchantId)).toBe(true);
  expect(carts.isMember(cart, 'lan')).toBe(false);
});

test('a member can leave, also a group order that is gone already, and a sign-out ends it on the phone', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  app.dispatch(removeOrLeaveGroupOrder.request(null));
  // Leaving without a group order counts as done and not as a failure, so the screen that asked
  // for it isn't stuck in loading.
  await app.next(removeOrLeaveGroupOrder.success);
  expect(app.getState().groupOrder.isLoading).toBe(false);

  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }));
  await app.next(removeOrLeaveGroupOrder.success);
  expect(carts.isMember(cart, 'minh')).toBe(false);

  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  // Only the store is checked here: signing out clears the cart from the phone.
  app.dispatch(logoutSuccess());
  expect(selectGroupOrderCart(app.getState())).toBeNull();
});

test('the service takes rights from the token and an order only for the cart as it stands', async () => {
  const app = await startApp({ as: 'minh' });
  const { cart, invitation } = inviteFrom('thao');
  // The request carries the host's user id, but the session is that of someone who isn't a member.
  // The id in the request gives no right to the cart.
  app.dispatch(getGroupOrder.request({ merchantId, userId: 'thao', cartId: cart.id }));
  await app.skip(1000);
  // A customer who isn't a member can't find out that the cart exists.
  expect((await app.next(getGroupOrder.failure)).payload).toMatchObject({ status: 404, code: 'GROUP_CART_NOT_FOUND' });
  app.dispatch(joinGroupOrder.request(invitation));
  await app.next(joinGroupOrder.success);
  app.dispatch(hostRemoveGuestOrDish.request({ userId: 'thao' }));
  // Now the customer is a member, so the refusal is a 403 and no longer a 404: the cart may be
  // known, but removing someone is up to the host.
  expect((await app.next(hostRemoveGuestOrDish.failure)).payload).toMatchObject({ status: 403 });

  // The count says which state of the cart the host has seen. One too low means that something has
  // changed since, and the checkout is refused; with the present count it goes through and locks
  // the dishes.
  expect(() => carts.startCheckout(cart, cart.updatedCount - 1)).toThrow('changed');
  carts.startCheckout(cart, cart.updatedCount);
  expect(() => carts.choose(cart, 'minh', { dishes: [order(0)] })).toThrow('can’t be changed');
  carts.complete(cart, 'order-1');
  // `toMatchObject` also compares the length of an array. The guest, who had chosen nothing, is
  // therefore no longer among the members of the completed cart.
  expect(cart).toMatchObject({ status: GroupCartStatus.COMPLETED, members: [{ userId: 'thao' }] });
});
