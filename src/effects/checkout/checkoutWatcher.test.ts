/*
 * Drives the checkout from the first price to a paid, refused or lost order, with the app's own
 * store and effects running against an in-process service. A test opens a checkout, dispatches
 * what the customer would do, lets time pass with settle, skip or next, and then compares the
 * app's selectors with the orders, carts and prices the service holds. The service and platform
 * fakes are shared objects that tests change in place: network.state delays or breaks answers,
 * checkout.state sets refusals and busy prices, and alerts.press answers questions. Order matters
 * throughout, because a fake has to be set before the dispatch that meets it, and time has to pass
 * before its effect can be read.
 */
import { expect, test } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { holdAnswer } from '@/app/holdAnswer';
import { type App, countOrders, fillBasket, openCheckout } from '@/app/openCheckout';
import { food } from '@/app/sales';
import { startApp } from '@/app/startApp';
import type { OrderPrices } from '@/model/order/prices';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as links } from '@/platform/device/links';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as dialogs } from '@/platform/messages/dialog';
import { getItem, setItem } from '@/platform/storage/storedItems';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { checkoutService } from '@/services/CheckoutService';
import { orderService } from '@/services/OrderService';
import { getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { updateAddress, updatePaymentMethod } from '@/store/app/actions';
import {
  addToBasket,
  removeBasketItem,
  requestAddNewDish,
  requestRemoveDish,
  resetBasket,
  tryRemoveBasketItem,
  updateToBasket,
} from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';
import {
  checkTooFastReorder,
  clearData,
  getRecommendedDishes,
  order,
  resumeChoices,
  setDoorToDoorOption,
  setRiderTip,
  validateOrder,
  validateOrderTemp,
} from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import {
  selectCheckedFor,
  selectCheckoutDishes,
  selectCheckoutError,
  selectIsCheckoutLoading,
  selectIsOnD2DOption,
  selectValidatedOrder,
} from '@/store/checkout/checkout';
import { selectCheckoutRequest } from '@/store/checkout/checkoutRequest';
import { selectFittingDishes } from '@/store/checkout/fittingDishes';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { createGroupOrder, getGroupOrder, removeOrLeaveGroupOrder } from '@/store/groupOrder/actions';
import { selectLoyaltyOption } from '@/store/loyalty/actions';
import { getMerchant, resetMerchant } from '@/store/merchant/actions';
import { cancelPaymentProcessing, getSavedPayments, orderPayment, requestPayment } from '@/store/payment/actions';
import { openSession } from '../../../service/account/account';
import { checkout } from '../../../service/checkout/checkout';
import { coupon } from '../../../service/coupon/coupon';
import { network } from '../../../service/desk';
import * as carts from '../../../service/groupOrder/groupCarts';
import { groupOrder } from '../../../service/groupOrder/groupOrder';
import { loyalty } from '../../../service/loyalty/loyalty';
import { cancelByMerchant, findOrder, order as orders, setPaid } from '../../../service/order/order';
import { payment } from '../../../service/payment/payment';
import { seedMerchants } from '../../../service/seed/merchants/seedMerchants';

/**
 * Fails the test at once when no price is held, so callers can read fields without a null check
 * and a missing price isn't mistaken for a wrong one.
 */
const getShown = (app: App) => selectValidatedOrder(app.getState()) ?? expect.fail('Nothing is priced');

/** The total as a customer adds it up from the lines on the screen. */
function addUp({ dishTotalPrice = 0, originalDeliveryFee = 0, serviceSurcharge = [], cartRulesDiscount, discounts, ...others }: OrderPrices) {
  // A missing list, or a target without an amount, counts as 0. An order without discounts can
  // therefore go through the same sum as one with several.
  const sum = (targets: readonly { readonly discountedAmount?: number }[] = []) =>
    targets.reduce((total, one) => total + (one.discountedAmount ?? 0), 0);
  // Only the first discount of type COUPON is counted, with the amounts of its targets added
  // together. Other types in the same list are left out of the sum, so if one of them lowered the
  // total, the comparison with grandTotalPrice would fail.
  const couponOff = sum(discounts?.items?.find(({ type }) => type === 'COUPON')?.targetValues);
  const rulesOff = sum(cartRulesDiscount?.items?.flatMap(({ targetValues = [] }) => targetValues));
  const doorToDoor = serviceSurcharge[0]?.amount ?? 0;
  // The delivery fee goes in at its original amount, and what is taken off it comes in through the
  // discounts. Using the reduced fee here would subtract the same discount twice. The tip is added
  // last and no discount touches it.
  return (
    dishTotalPrice +
    originalDeliveryFee +
    doorToDoor -
    rulesOff -
    couponOff -
    (others.loyaltyDiscounts?.totalAmount ?? 0) +
    (others.riderTipAmount ?? 0)
  );
}

// Three coupon codes, two point choices, two tips and two door choices make 24 rounds for each
// customer. The total is compared three times a round: with its own lines, with the total of the
// order that is placed, and with that order's lines.
test.each(['minh', 'lan'])('with each choice of %s the lines add up to the total, and the total is what the order costs', async (as) => {
  const app = await openCheckout({ as });
  // Replaces the customer's point history by one large gift. Twelve rounds spend 5000 points,
  // 60,000 at most even if none were given back, so a lack of points can't make a later round
  // fail.
  loyalty.state.transactions = [
    { id: 'gift', userId: as, amount: 1_000_000, type: 'add', reason: 'complete_event', createdAt: '2026-12-01T00:00:00Z' },
  ];
  // A wallet is needed for two reasons: the order then stops at requestPayment, where its total
  // can be read, and a tip stays chosen. With CASH the tip falls back to 0.
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  const totals = new Set<number>();

  for (const code of ['', 'FREESHIP', 'TRUANAY15'])
    for (const points of [0, 5000])
      for (const tip of [null, 10_000])
        for (const value of [false, true]) {
          // Ties the busy hour to the rounds without points, so both price levels are covered
          // without doubling the rounds. The value is flipped after pricing, which makes the
          // service's current price differ from the one on the screen.
          const isBusyHour = points === 0;
          Object.assign(checkout.state, { isBusyHour });
          // Forgets earlier uses of the coupons, so a code tried in one round can't be turned down
          // in a later one for having been used.
          Object.assign(coupon.state, { uses: [] });
          app.dispatch(applyCoupon({ code }));
          app.dispatch(selectLoyaltyOption(points ? { name: '', points, isAvailable: true, needMorePoints: 0 } : null));
          app.dispatch(setRiderTip(tip));
          app.dispatch(setDoorToDoorOption({ value }));
          app.dispatch(validateOrder.request());
          await app.settle();
          const shown = getShown(app);
          expect(selectCanOrder(app.getState())).toBe(true);
          expect(shown.riderTipAmount).toBe(tip ?? 0);
          expect(shown.grandTotalPrice).toBe(addUp(shown));
          totals.add(shown.grandTotalPrice);

          // Prices may change while the customer looks at the total.
          Object.assign(checkout.state, { isBusyHour: !isBusyHour });
          app.dispatch(order.request());
          const { payload } = await app.next(requestPayment.request);
          // Both numbers are compared with the shown total. Checking only grandTotalPrice would
          // miss an order whose total is kept while its lines already follow the new busy-hour
          // price.
          expect([payload.grandTotalPrice, addUp(payload)]).toEqual([shown.grandTotalPrice, shown.grandTotalPrice]);
          // Ends the attempt as a cancelled payment and gives its effects two seconds to finish.
          // Otherwise the next round would start while an order is still under way, and its press
          // could be ignored.
          app.dispatch(order.failure('User cancel payment'));
          await app.skip(2000);
        }
  // Guards against a test that passes because the choices have no effect. The set keeps equal
  // totals once, so the 24 rounds leave 20 different ones, some combinations costing the same.
  expect(totals.size).toBe(20);
});

/**
 * Only dispatches the request and returns before anything is answered. The caller decides how long
 * to wait, which is how tests can press twice or leave in the middle of an order.
 */
const press = (app: App) => app.dispatch(order.request());

test('an order can go to a stored address whose note is longer than the service takes', async () => {
  const app = await openCheckout();
  // The note is a sentence of 19 characters repeated 20 times, about 380 in all. The address comes
  // from the stored ones, so the customer hasn't just typed the text and couldn't easily be asked
  // to shorten it.
  const address = { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514, remark: 'Gọi trước khi lên. '.repeat(20) };
  app.dispatch(updateAddress({ address, eventType: 'recent' }));
  app.dispatch(validateOrder.request());
  await app.settle();
  expect([alerts.shown, selectCanOrder(app.getState())]).toEqual([[], true]);
});

test('at a price that has changed nothing is ordered before the customer has seen it', async () => {
  const app = await openCheckout();
  const before = countOrders();
  const shownPrice = getShown(app).grandTotalPrice;
  // The eleven minutes make the difference to the test of all choices, where the price also
  // changes but the order follows at once and keeps the shown total. Here the old total no longer
  // holds, so the press brings a new price and a message in place of an order.
  await app.skip(11 * 60_000);
  checkout.state.isBusyHour = true;
  press(app);
  await app.skip(3000);
  expect(countOrders()).toBe(before);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('total has changed') }]);
  const { grandTotalPrice } = getShown(app);
  expect(grandTotalPrice).toBeGreaterThan(shownPrice);

  // The new total has now been on the screen, so the second press goes through, at exactly that
  // amount.
  press(app);
  expect((await app.next(requestPayment.request)).payload.grandTotalPrice).toBe(grandTotalPrice);
});

test('after a refusal, and after a payment that was given up, the next press orders at the total on the screen', async () => {
  const app = await openCheckout();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  app.dispatch(setRiderTip(10_000));
  app.dispatch(applyCoupon({ code: 'FREESHIP' }));
  await app.settle();
  const { grandTotalPrice } = getShown(app);
  // The first round is refused and makes no order. The second makes one, whose payment is closed,
  // and then raises the service's prices. The third press therefore shows that the total on the
  // screen still holds after a payment that was given up, though a fresh price would be higher.
  for (const refusal of ['merchant closed', 'nothing', 'nothing']) {
    Object.assign(checkout.state, { refusal });
    press(app);
    await app.skip(3000);
    expect(getShown(app).grandTotalPrice).toBe(grandTotalPrice);
    if (refusal !== 'nothing') continue;
    expect(orders.state.orders.at(-1)?.grandTotalPrice).toBe(grandTotalPrice);
    app.dispatch(orderPayment.closePaymentView());
    await app.skip(2000);
    checkout.state.isBusyHour = true;
  }
});

test('only the first answer of a shop, which says how it delivers, holds up the order', async () => {
  const merchantId = 'com-tam-co-ut';
  const app = await openCheckout({ merchantId });
  const canOrder = () => selectCanOrder(app.getState());
  // The shop is already known here, so loading it again, even without a connection, leaves the
  // order button usable. The expectation right after the dispatch looks at the moment before any
  // answer has come.
  network.state.isOffline = true;
  app.dispatch(getMerchant.request(merchantId));
  expect(canOrder()).toBe(true);
  await app.next(getMerchant.failure);
  network.state.isOffline = false;
  app.dispatch(getMerchant.request(merchantId));
  expect(canOrder()).toBe(true);

  // Drops what is known of the shop, which turns the next request into a first one. Until it is
  // answered the app can't know how the shop delivers, and ordering has to wait.
  app.dispatch(resetMerchant(merchantId));
  app.dispatch(getMerchant.request(merchantId));
  expect(canOrder()).toBe(false);
  await app.settle();
  expect(canOrder()).toBe(true);
});

test('two presses make one order', async () => {
  const app = await openCheckout();
  const before = countOrders();
  press(app);
  // The second press comes in the same tick, before the first has been answered, and the third
  // after the answer. These are different moments to guard, and the count must rise by one in
  // total.
  press(app);
  await app.settle();
  press(app);
  await app.settle();
  expect(countOrders()).toBe(before + 1);
  expect(alerts.shown).toEqual([]);
  await app.skip(2000);
  expect(selectIsCheckoutLoading(app.getState())).toBe(false);
});

test('a customer who comes back while an order is on its way can’t place another', async () => {
  const app = await openCheckout();
  const before = countOrders();
  // The delay applies only to this customer's order path. Prices are still answered at once, so
  // the checkout can be loaded again while the order is on its way.
  Object.assign(network.state, { delay: 5000, failingPath: '/users/minh/orders' });
  press(app);
  await app.settle();
  // A failure with null is how leaving the checkout is told, as isCheckoutClosed reads it.
  // Clearing the data and asking for a price then stands for coming back, and the order that is
  // still unanswered has to outlive all three steps.
  app.dispatch(validateOrder.failure(null));
  app.dispatch(clearData());
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(selectCanOrder(app.getState())).toBe(false);
  press(app);
  await app.skip(5000);
  expect(countOrders()).toBe(before + 1);
});

/**
 * Each text is both the setting of the network fake and a part of the test's name, so a changed
 * wording here has to match what the fake understands.
 */
const lostAnswers = ['after 75 seconds', 'with 500', 'with 503', 'with an empty body', 'by a broken line'];
test.each(lostAnswers)('an order that is made but answered %s is found, and no second one is made', async (costlyAnswer) => {
  const app = await openCheckout();
  const before = countOrders();
  Object.assign(network.state, { costlyAnswer });
  press(app);
  await app.settle();
  // This press falls into the time when the order exists but the app hasn't heard of it. It must
  // neither send a second order nor raise a message, and the success that follows must carry the
  // id of the newest stored order.
  press(app);
  await app.skip(70_000);
  const { payload } = await app.next(order.success);
  expect(payload.id).toBe(orders.state.orders.at(-1)?.id);
  expect(countOrders()).toBe(before + 1);
  expect(alerts.shown).toEqual([]);
});

test('after a time-out without an order the basket is checked before it can be ordered again', async () => {
  const app = await openCheckout({ as: 'khoa' });
  // The answer takes 80 seconds. At 70 the app has given up waiting but may not allow a new order
  // yet. By 100, after another 30, the order has been made at the service, the customer has read
  // of the time-out and the basket can be ordered again.
  Object.assign(network.state, { delay: 80_000, failingPath: '/users/khoa/orders' });
  press(app);
  await app.skip(70_000);
  expect(selectCanOrder(app.getState())).toBe(false);
  // The order is made while the app looks for it in vain.
  await app.skip(30_000);
  expect(alerts.shown).toMatchObject([{ title: 'Timeout error' }]);
  // Compared with 1 and not with a count from before, so the test relies on khoa starting without
  // orders.
  expect(countOrders('khoa')).toBe(1);
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('an order that the service makes after the app has looked for it takes the place of the next press', async () => {
  const app = await openCheckout({ as: 'khoa' });
  // The three skips of 70, 30 and 20 seconds add up to the 120 of this delay. The order is thus
  // made only after the search for it has ended, when the button is already usable again.
  Object.assign(network.state, { delay: 120_000, failingPath: '/users/khoa/orders' });
  press(app);
  await app.skip(70_000);
  await app.skip(30_000);
  // What stands on the screen is from before the order was made.
  await app.skip(20_000);
  expect([countOrders('khoa'), selectCanOrder(app.getState())]).toEqual([1, true]);
  // With the delay gone the next press is answered at once. Its success carries the id of the
  // order made meanwhile, and the count stays at 1: the press finds the late order and doesn't add
  // another.
  network.state.delay = 0;
  press(app);
  const { payload } = await app.next(order.success);
  expect(payload.id).toBe(orders.state.orders.at(-1)?.id);
  expect(countOrders('khoa')).toBe(1);
});

test('a lost connection makes no order, and the customer hears of it once', async () => {
  const app = await openCheckout();
  const before = countOrders();
  network.state.isOffline = true;
  press(app);
  // The line may only have broken on the way back.
  for (let passed = 0; passed < 10; passed += 1) await app.skip(1000);
  expect(countOrders()).toBe(before);
  // An array in toMatchObject must have the same length, so this also proves that there was a
  // single message in the ten seconds.
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining('Network connection lost') }]);
  expect(selectCanOrder(app.getState())).toBe(false);
});

// The middle column is the reason expected on the first line. Only refusals about a dish mark a
// line; a closed shop or a distant address concerns the whole order, and the line stays without a
// reason.
test.each([
  ['first dish sold out', 'dish sold out', 'Some items can’t be ordered'],
  ['first dish gone', 'dish not found', 'Some items can’t be ordered'],
  ['merchant closed', undefined, 'stopped taking orders'],
  ['address out of reach', undefined, 'too far'],
])('%s: the customer reads so when the basket is checked, and when it is ordered', async (refusal, errorReason, message) => {
  const app = await openCheckout();
  Object.assign(checkout.state, { refusal });
  const before = countOrders();
  press(app);
  await app.skip(2000);
  expect(countOrders()).toBe(before);
  expect(alerts.shown).toMatchObject([{ message: expect.stringContaining(message) }]);
  expect(selectCheckoutDishes(app.getState())[0]?.errorReason).toBe(errorReason);

  // The same refusal now comes by way of the price. There checkItems loads the basket with the
  // reasons matched by uniqueId, and the customer is told again, which makes the second message.
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(alerts.shown).toHaveLength(2);
  expect(selectCheckoutDishes(app.getState())[0]?.errorReason).toBe(errorReason);
  expect(selectCanOrder(app.getState())).toBe(false);

  Object.assign(checkout.state, { refusal: 'nothing' });
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('what an order can’t have is taken out, and the rest is priced anew', async () => {
  const app = await openCheckout();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  app.dispatch(setRiderTip(10_000));
  app.dispatch(applyCoupon({ code: 'FREESHIP' }));
  await app.settle();
  // The coupon takes 15,000 off the delivery: the fee is 3000 with it and 18,000 once it has run
  // out. The tip stays at 10,000 in both, which shows that only the refused part is removed.
  expect(getShown(app)).toMatchObject({ riderTipAmount: 10_000, deliveryFee: 3000 });

  coupon.state.areOver = true;
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(selectAppliedCouponCode(app.getState())).toBe('');
  expect(getShown(app)).toMatchObject({ riderTipAmount: 10_000, deliveryFee: 18_000 });

  // This refusal is met by pressing the button, where the coupon's came with a price. The tip must
  // disappear from the customer's choice as well as from the price, or the next order would be
  // refused for the same reason.
  checkout.state.refusal = 'tips off';
  press(app);
  await app.skip(2000);
  expect(selectRiderTip(app.getState())).toBe(0);
  expect(getShown(app).riderTipAmount).toBe(0);
  expect(alerts.shown.map(({ message }) => message)).toEqual([expect.stringContaining('run out'), expect.stringContaining('can’t be tipped')]);
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('each change that affects the price loads it again', async () => {
  const app = await openCheckout({ merchantId: 'pho-ba-mien' });
  const alone = getShown(app).grandTotalPrice;
  app.dispatch(setDoorToDoorOption({ value: true }));
  // Read before anything has settled: the button is blocked from the moment of the change, not
  // only once the new price is asked for. Otherwise a quick press could order at the old total.
  expect(selectCanOrder(app.getState())).toBe(false);
  await app.settle();
  expect(getShown(app).grandTotalPrice).toBeGreaterThan(alone);

  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  app.dispatch(setRiderTip(5000));
  await app.settle();
  expect(getShown(app).riderTipAmount).toBe(5000);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  await app.settle();
  expect([getShown(app).riderTipAmount, selectRiderTip(app.getState())]).toEqual([0, 0]);

  // After the checkout has been left, a change of the door option must not cost a request. The
  // count is taken after leaving, so the earlier prices don't matter.
  app.dispatch(validateOrder.failure(null));
  const asked = app.countRequests('preorders');
  app.dispatch(setDoorToDoorOption({ value: false }));
  await app.settle();
  expect(app.countRequests('preorders')).toBe(asked);
});

test('an answer about an older basket brings nothing back', async () => {
  const app = await openCheckout();
  await fillBasket(app, 'com-tam-co-ut', 1, false);
  await app.settle();
  const [line] = selectCheckoutDishes(app.getState());
  if (!line) throw new Error('No line');
  // Holds back the answer for a second, so that the line is removed while its price is still being
  // worked out. The answer then describes a basket with that line; check compares the price keys
  // and asks again, where writing the answer to the basket would bring the line back.
  Object.assign(network.state, { delay: 1000, failingPath: 'preorders' });
  app.dispatch(validateOrder.request());
  await app.settle();
  app.dispatch(removeBasketItem({ item: line }));
  await app.skip(1000);
  await app.skip(1000);
  expect(app.getState().basket.items).toEqual([]);
});

test('a host orders what the group has confirmed, and keeps the group until it is paid', async () => {
  const app = await openCheckout({ as: 'thao' });
  app.dispatch(createGroupOrder.request({ merchantId: 'com-tam-co-ut' }));
  const { payload: created } = await app.next(createGroupOrder.success);
  const cart = groupOrder.state.carts.get(created.id) ?? expect.fail('No cart');
  const [dish, other] = seedMerchants().find(({ id }) => id === 'com-tam-co-ut')?.dishes ?? [];
  // Chooses directly at the service, as if from the guest's own phone. The user's id doubles as
  // the uniqueId of the line, so later expectations can tell by the lines whose dishes were taken.
  const choose = (userId: string, dishId = '') =>
    carts.choose(cart, userId, { dishes: [{ dishId, uniqueId: userId, quantity: 1, memo: '', options: [] }] });
  for (const guest of ['khoa', 'jiwoo']) carts.join(cart, guest);
  choose('thao', dish?.id);
  choose('khoa', other?.id);
  choose('jiwoo', other?.id);
  // Khoa confirms and jiwoo doesn't, though both have chosen. The checkout must therefore show two
  // of the three lines, the host's own and khoa's.
  carts.choose(cart, 'khoa', { status: 'CONFIRMED' });
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);

  app.dispatch(clearData());
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(selectCheckoutDishes(app.getState()).map(({ uniqueId }) => uniqueId)).toEqual(['thao', 'khoa']);
  // Takes the group's id out of the price answer. Whether the answer may replace the basket has to
  // be decided by the request, which still has the id; otherwise khoa's dish would end up among
  // the host's own items.
  changeAnswer('/preorders', ({ groupCartId, ...price }) => price);
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(app.getState().basket.items.map(({ uniqueId }) => uniqueId)).toEqual(['thao']);

  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  press(app);
  const { payload: unpaid } = await app.next(requestPayment.request);
  // The bills of the members have to add up to the whole total, so that no remainder of a shared
  // discount or fee is lost in the division.
  expect(unpaid.groupUserDish?.reduce((sum, bill) => sum + bill.discountedPrice, 0)).toBe(unpaid.grandTotalPrice);
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(2000);
  expect(cart.status).toBe('PROCESSING');

  // A guest who joined meanwhile would have changed what the host has before him. The host goes back before the app does.
  cart.updatedCount += 1;
  app.arriveAt('Basket');
  // While the message is still open, the host has already reached the group's page. The number of
  // moves must then stay the same, because going back once more would leave the page the host
  // wants.
  alerts.press = () => {
    app.arriveAt('GroupOrderReview');
    return 0;
  };
  const steps = app.moves.length;
  press(app);
  await app.skip(2000);
  expect(alerts.shown.at(-1)?.message).toContain('has changed');
  expect(app.moves).toHaveLength(steps);

  app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  await app.settle();
  press(app);
  const { payload } = await app.next(order.success);
  expect(cart).toMatchObject({ status: 'COMPLETED', orderId: payload.id });
  expect(app.getState().groupOrder.cart).toBeNull();
});

/** The host has ordered for the group, and ZaloPay waits for the money. */
async function payForGroup(as: string) {
  const app = await openCheckout({ as });
  app.dispatch(createGroupOrder.request({ merchantId: 'com-tam-co-ut' }));
  const { payload: created } = await app.next(createGroupOrder.success);
  const cart = groupOrder.state.carts.get(created.id) ?? expect.fail('No cart');
  carts.choose(cart, as, { dishes: [{ dishId: 'com-tam-co-ut-1', uniqueId: as, quantity: 1, memo: '', options: [] }] });
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  // Lan's checkout is priced by merchant through validateOrderTemp, as with several baskets, and
  // the others' through validateOrder. Tests that run for both cover the two ways a basket is
  // kept.
  app.dispatch(as === 'lan' ? validateOrderTemp.request('com-tam-co-ut') : validateOrder.request());
  await app.settle();
  press(app);
  const { payload: placed } = await app.next(requestPayment.request);
  expect(placed.groupCartId).toBe(cart.id);
  await app.skip(1000);
  return { app, cart, placed };
}

test.each([
  { as: 'minh', isPaid: true, end: 'the group order is over' },
  { as: 'lan', isPaid: true, end: 'the group order is over' },
  { as: 'lan', isPaid: false, end: 'the guests can change their dishes again' },
])('an order of $as for a group is cancelled during its payment (paid: $isPaid): its page opens, and $end', async ({ as, isPaid }) => {
  const { app, placed } = await payForGroup(as);
  // A paid order is cancelled through the service's own function, an unpaid one by setting its
  // fields. After the paid one the app holds no cart and no lines; after the unpaid one the cart
  // is open again and the host's dish is still there.
  if (isPaid) cancelByMerchant(setPaid(placed.id));
  else Object.assign(findOrder(placed.id) ?? {}, { status: 'CANCELED', canceledAt: '' });
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(2000);
  expect(JSON.stringify(app.moves)).toContain(placed.id);
  expect(app.getState().groupOrder.cart?.status).toBe(isPaid ? undefined : 'CREATED');
  expect(selectBasketLines(app.getState(), 'com-tam-co-ut')).toHaveLength(isPaid ? 0 : 1);
});

test('the order for an earlier group is cancelled while the one for the new group is being paid, which goes on', async () => {
  const { app, cart, placed } = await payForGroup('minh');
  payment.state.momoAsksFrom = 0;
  const { placed: other, pay } = await food.place('MOMO');
  app.dispatch(pay);
  await app.skip(1000);
  // Gives the other order the id of a different group before it is cancelled. The app may open
  // that order's page, but has to compare the ids before it touches the current group, whose
  // payment must still go through afterwards.
  cancelByMerchant(Object.assign(setPaid(other.id), { groupCartId: 'of an earlier group' }));
  DeepLinkService.openURL(`zorbin://momo/payment?orderId=${other.id}&resultCode=9000`);
  await app.skip(2000);
  expect(JSON.stringify(app.moves)).toContain(other.id);
  expect(cart.status).toBe('PROCESSING');
  expect(setPaid(placed.id).status).toBe('READY');
});

test.each([
  { as: 'minh', isRestarted: false },
  { as: 'lan', isRestarted: false },
  { as: 'lan', isRestarted: true },
])(
  '$as cancels the unpaid order for a group (after a new start: $isRestarted): the guests can change their dishes again',
  async ({ as, isRestarted }) => {
    const { app, cart, placed } = await payForGroup(as);
    // A new start loses what the running app knew of the payment. The cancellation then has only
    // the order's id to go by and must still open the group's cart again.
    if (isRestarted) {
      await app.restart();
      app.dispatch(getCredentialsSuccess(openSession(as)));
      await app.settle();
    }
    alerts.press = () => 1;
    app.dispatch(cancelPaymentProcessing.request(placed.id));
    await app.skip(2000);
    expect([findOrder(placed.id)?.status, cart.status]).toEqual(['CANCELED', 'CREATED']);
  },
);

test('a host who has cancelled on another phone, and pays for the group again there, isn’t disturbed by the first phone', async () => {
  const { app, cart, placed } = await payForGroup('lan');
  await app.skip(1000);
  // Calling the service directly stands for the other phone, as the first one's store hears
  // nothing of it. The cart is then reopened and put into payment again, so the first phone, on
  // finding its order cancelled, must not reopen it a second time.
  await orderService.cancelOrder('lan', placed.id);
  await app.skip(1000);
  carts.reopen(cart);
  carts.startCheckout(cart, cart.updatedCount);
  app.dispatch(orderPayment.closePaymentView());
  await app.skip(2000);
  expect(JSON.stringify(app.moves)).toContain(placed.id);
  expect(cart.status).toBe('PROCESSING');
});

test.each(['minh', 'lan'])('%s hosts a group and loads the checkout anew: only an answer can say that the basket is empty', async (as) => {
  const merchantId = 'com-tam-co-ut';
  const app = await startApp({ as });
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  // The cart is made at the service only, so the app has to read it before it knows of any dish.
  const cart = carts.createCart(merchantId, as);
  groupOrder.state.carts.set(cart.id, cart);
  carts.choose(cart, as, { dishes: [{ dishId: 'com-tam-co-ut-1', uniqueId: 'own', quantity: 1, memo: '', options: [] }] });
  const price = async () => {
    app.dispatch(as === 'lan' ? validateOrderTemp.request(merchantId) : validateOrder.request());
    await app.skip(1000);
    await app.skip(1000);
  };

  Object.assign(network.state, { failure: '500', failingPath: 'groupcarts' });
  await price();
  // A failed reading must show up as that failure, with the loading ended. Calling the basket
  // empty here would be wrong, since the dishes exist and just couldn't be read.
  expect([selectCheckoutError(app.getState()), selectIsCheckoutLoading(app.getState())]).toMatchObject([{ status: 500 }, false]);
  // The path from before is kept, so only the reading of the group is slow. That is why price
  // waits twice: once for the group and once for the price that follows it.
  Object.assign(network.state, { failure: 'none', delay: 1000 });
  await price();
  expect(selectCheckoutDishes(app.getState())).toMatchObject([{ uniqueId: 'own' }]);
  expect(alerts.shown).toEqual([]);

  app.dispatch(removeOrLeaveGroupOrder.request({ clearCart: true }));
  await app.skip(1000);
  await price();
  expect(alerts.shown).toMatchObject([{ message: 'Your basket is empty' }]);
});

test('a host who goes back to the group while a wallet is open can’t pay there without those who join', async () => {
  const app = await openCheckout({ as: 'thao' });
  app.dispatch(createGroupOrder.request({ merchantId: 'com-tam-co-ut' }));
  const { payload: created } = await app.next(createGroupOrder.success);
  const cart = groupOrder.state.carts.get(created.id) ?? expect.fail('No cart');
  carts.choose(cart, 'thao', { dishes: [{ dishId: 'com-tam-co-ut-1', uniqueId: 'thao', quantity: 1, memo: '', options: [] }] });
  app.dispatch(getGroupOrder.request(null));
  await app.skip(1000);
  app.dispatch(clearData());
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  app.dispatch(validateOrder.request());
  await app.settle();
  press(app);
  const { payload: unpaid } = await app.next(requestPayment.request);
  await app.skip(1000);
  // Reopens the cart while the wallet still waits for the money of the earlier order. The payment
  // that arrives afterwards finds that order deleted and leaves the cart open, so guests who join
  // later aren't left out of a paid order.
  carts.reopen(cart);
  expect([setPaid(unpaid.id).status, cart.status]).toEqual(['DELETED', 'CREATED']);
});

test('a host who opens one more dish at the checkout orders it with the rest', async () => {
  const app = await openCheckout({ as: 'lan' });
  const merchantId = 'com-tam-co-ut';
  app.dispatch(createGroupOrder.request({ merchantId }));
  await app.next(createGroupOrder.success);
  await app.settle();
  const merchant = seedMerchants().find(({ id }) => id === merchantId) ?? expect.fail('No merchant');
  const [dish, other] = merchant.dishes;
  if (!dish || !other) return expect.fail('No dishes');
  app.dispatch(requestAddNewDish({ merchant, item: { ...dish, quantity: 1 }, isGroupOrder: true }));
  await app.settle();
  app.dispatch(clearData());
  app.dispatch(validateOrderTemp.request(merchantId));
  await app.settle();

  // The second dish is added from the checkout itself, while the group order already has the
  // first. Both must be in the priced request, in the order they were chosen, and no message about
  // an empty or changed basket may appear in between.
  app.dispatch(requestAddNewDish({ merchant, item: { ...other, quantity: 1 }, isGroupOrder: true, from: 'Basket', goBack: true }));
  await app.settle();
  expect(alerts.shown).toEqual([]);
  expect(selectCheckoutDishes(app.getState()).map(({ id }) => id)).toEqual([dish.id, other.id]);
});

test.each(['minh', 'lan'])('when %s orders alcohol without a word about the age, the checkout asks, and the service insists', async (as) => {
  const app = await openCheckout({ as });
  const merchant = seedMerchants().find(({ id }) => id === 'com-tam-co-ut') ?? expect.fail('No merchant');
  const beer = merchant.dishes.find(({ isAdult }) => isAdult) ?? expect.fail('No beer');
  const item = { ...beer, quantity: 1 };
  // Both ways put the beer into the basket without the customer having said anything about the
  // age. The direct call to the service below then shows that the rule holds even if the app
  // doesn't ask.
  app.dispatch(as === 'lan' ? requestAddNewDish({ merchant, item }) : addToBasket({ merchantId: merchant.id, merchantName: merchant.name, item }));
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  const data = selectCheckoutRequest(app.getState());
  await expect(checkoutService.order(as, data, 'beer')).rejects.toMatchObject({ code: 'ADULTS_ONLY' });

  const before = countOrders(as);
  // The number is the position of the pressed button. With 0 the question ends the attempt without
  // an order, and with 1 the same press of the order button goes on to the payment.
  alerts.press = () => 0;
  press(app);
  await app.next(order.failure);
  expect([alerts.shown.at(-1)?.title, countOrders(as)]).toEqual(['Please confirm your age', before]);
  alerts.press = () => 1;
  press(app);
  await app.next(requestPayment.request);
  expect(countOrders(as)).toBe(before + 1);
});

test('what stands between a customer and an order is said in its own way', async () => {
  const app = await openCheckout({ as: 'khoa' });
  const pressWith = async (refusal: string) => {
    Object.assign(checkout.state, { refusal });
    press(app);
    await app.skip(2000);
  };
  alerts.press = () => 1;
  await pressWith('customer blocked');
  expect(alerts.shown.at(-1)?.buttons?.map(({ text }) => text)).toEqual(['Close', 'Claim Account']);
  dialogs.answer = () => 'cancel';
  await pressWith('suspected fraud');
  expect(links.opened).toEqual(['tel:19000000']);
  // The current screen decides how a low balance is told. With PaymentBalanceModal in front the
  // count of messages stays at 1; with Inbox in front, the same refusal is told by a message.
  app.arriveAt('PaymentBalanceModal');
  await pressWith('balance too low');
  expect(app.moves.map(({ payload }) => payload)).toMatchObject([{ name: 'WebView' }, { name: 'PaymentBalanceModal' }]);
  expect(alerts.shown).toHaveLength(1);
  app.arriveAt('Inbox');
  await pressWith('balance too low');
  expect(alerts.shown.at(-1)?.message).toContain('balance');
  expect(countOrders('khoa')).toBe(0);
});

test.each(['minh', 'lan'])('a guest is asked to sign in, and then orders the same basket as %s', async (userId) => {
  const app = await openCheckout({ as: '' });
  // Basket is the checkout's screen. While it is open, emptyAfterSignIn waits and takes nothing
  // out of the baskets, so the two dishes chosen as a guest are still there when the order is made
  // after signing in.
  app.arriveAt('Basket');
  press(app);
  await app.next(order.failure);
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'Login' });
  app.dispatch(getCredentialsSuccess(openSession(userId)));
  await app.settle();
  press(app);
  const { payload } = await app.next(order.success);
  expect(payload).toMatchObject({ userId, dishes: [{ quantity: 2 }] });
});

test('after an order its basket, door and tip are gone, and the next order waits a little', async () => {
  const app = await openCheckout({ as: 'lan' });
  // A second basket at another shop shows that the order removes its own basket and no other.
  await fillBasket(app, 'pho-hai-ba', 1, true);
  app.dispatch(setDoorToDoorOption({ value: true }));
  await app.settle();
  app.dispatch(checkTooFastReorder());
  expect(selectCanOrder(app.getState())).toBe(true);
  app.arriveAt('Basket');
  press(app);
  const { payload } = await app.next(order.success);
  await app.settle();
  const left = app.getState().newBaskets.localBaskets.map(({ merchantId }) => merchantId);
  expect([left.includes('com-tam-co-ut'), left.includes('pho-hai-ba')]).toEqual([false, true]);
  expect(app.moves.slice(-2).map((move) => move.payload)).toMatchObject([
    { name: 'Home' },
    { name: 'OrderStatus', params: { params: { orderId: payload.id } } },
  ]);
  expect(vendors.calls.some(({ values }) => values[0] === 'Order Success')).toBe(true);

  // The same shop is ordered from again right away, and the price itself reports the duplicate.
  // The other shop is tried after that, to see the waiting time on its own.
  await fillBasket(app, 'com-tam-co-ut', 1, true);
  app.dispatch(validateOrderTemp.request('com-tam-co-ut'));
  await app.settle();
  expect(getShown(app).hasDuplicateOrder).toBe(true);

  app.dispatch(clearData());
  app.dispatch(validateOrderTemp.request('pho-hai-ba'));
  // Ten minutes aren't enough and one more is, so the limit lies between the two. The first false
  // in the expectation is the door option, which went back with the order and isn't carried over
  // to the next shop.
  await app.skip(10 * 60_000);
  app.dispatch(checkTooFastReorder());
  expect([selectIsOnD2DOption(app.getState()), selectCanOrder(app.getState())]).toEqual([false, false]);
  await app.skip(60_000);
  app.dispatch(checkTooFastReorder());
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('a line that is changed or removed is priced anew, and the last one goes only when the customer says so', async () => {
  const app = await openCheckout();
  app.arriveAt('Basket');
  const [line] = selectCheckoutDishes(app.getState());
  if (!line) throw new Error('No line');
  app.dispatch(updateToBasket.request({ from: 'Basket', merchantId: 'com-tam-co-ut', item: { ...line, quantity: 3, memo: 'Ít cay' } }));
  // The success comes after priceAnew, so the price can be read without further waiting: three
  // portions cost three times the line's unit price.
  await app.next(updateToBasket.success);
  expect(getShown(app)).toMatchObject({ dishTotalPrice: 3 * line.price, dishes: [{ quantity: 3, memo: 'Ít cay' }] });

  alerts.press = () => 0;
  app.dispatch(tryRemoveBasketItem({ item: line }));
  await app.settle();
  expect(app.getState().basket.items).toHaveLength(1);
  alerts.press = () => 1;
  app.dispatch(tryRemoveBasketItem({ item: line }));
  await app.next(resetBasket.success);
  expect(app.getState().basket.items).toEqual([]);
  expect(app.moves.at(-1)).toMatchObject({ type: 'POP', source: 'Basket' });
});

test('who deletes the last dish at the checkout leaves it once, and isn’t told that the basket is empty', async () => {
  const app = await openCheckout({ as: 'lan' });
  app.arriveAt('Basket');
  const [item] = selectCheckoutDishes(app.getState());
  if (!item) return expect.fail('No line');
  alerts.press = () => 1;
  app.dispatch(requestRemoveDish({ merchantId: 'com-tam-co-ut', item, from: 'Basket' }));
  await app.skip(500);
  // One question and one step back are the whole outcome. A price asked for after the removal
  // would find no dishes, and would add a second message and a second step back.
  expect(alerts.shown).toMatchObject([{ title: 'Delete this item?' }]);
  expect(app.moves).toMatchObject([{ type: 'POP', source: 'Basket' }]);
});

test('the checkout that a link opens during the question about the last dish of another shop stays open, with its price', async () => {
  const app = await openCheckout({ as: 'lan' });
  app.arriveAt('Basket');
  const [item] = selectCheckoutDishes(app.getState());
  if (!item) return expect.fail('No line');
  const linked = 'pho-hai-ba';
  // The handler runs while the question is open, so the link changes the checkout before the
  // answer is given. The answer still deletes the first shop's basket, but it may neither close
  // the screen nor clear the price, as both now belong to the linked shop.
  alerts.press = () => {
    app.dispatch(resumeChoices(linked));
    return 1;
  };
  app.dispatch(requestRemoveDish({ merchantId: 'com-tam-co-ut', item, from: 'Basket' }));
  await app.skip(500);
  expect(selectBasket(app.getState(), 'com-tam-co-ut')).toBeUndefined();
  expect(selectCheckedFor(app.getState())).not.toBeNull();
  expect(app.moves).toEqual([]);
});

test('a card pays on its page, and the service has the last word on what came of it', async () => {
  const app = await openCheckout({ as: 'khoa' });
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALOPAY_NAPAS' }));
  await app.settle();
  press(app);
  await app.next(requestPayment.request);
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'ZaloNapasWebView' });
  // The page gives a reason, so that text is shown as it is. The unpaid order is deleted and the
  // basket kept, which lets the customer press again without choosing anew.
  app.dispatch(orderPayment.payPgFail({ result: { resultCd: 'PG_ER1', resultMsg: 'Thẻ hết hạn' } }));
  await app.next(order.failure);
  expect(alerts.shown).toEqual([{ message: 'Thẻ hết hạn' }]);
  expect(orders.state.orders.at(-1)?.status).toBe('DELETED');
  expect(app.getState().basket.items).toHaveLength(1);

  press(app);
  const { payload: placed } = await app.next(requestPayment.request);
  // The service already counts the order as paid, with a card saved on the way. The page reports a
  // failure without a result, so the app has to ask the service, and the outcome is a success.
  // chooseSavedCard then makes that card the next payment method, with DC derived from payOption.
  setPaid(placed.id, {
    payOption: 'PAY_WITH_RETURNED_TOKEN',
    cardId: 'card-9',
    cardNo: '9704***1234',
    gateway: 'ZALOPAY',
  });
  // The page was closed too early to know.
  app.dispatch(orderPayment.payPgFail({ result: null }));
  const { payload } = await app.next(order.success);
  expect(payload).toMatchObject({ id: placed.id, status: 'READY' });
  await app.settle();
  expect(app.getState().appScreen).toMatchObject({ paymentMethod: 'SAVED', paymentCard: { id: 'card-9', payType: 'DC' } });
});

test('dishes are recommended once for the same basket, and never those in it', async () => {
  const app = await openCheckout();
  app.dispatch(getRecommendedDishes.request());
  await app.next(getRecommendedDishes.success);
  const dishes = selectFittingDishes(app.getState(), 'com-tam-co-ut');
  // Dishes with and without options must both be offered. This also guarantees at least two
  // dishes, so the comparison with slice(1) at the end can't pass on an empty list.
  expect(dishes.some(({ options = [] }) => options.length === 0) && dishes.some(({ options = [] }) => options.length > 0)).toBe(true);

  app.dispatch(getRecommendedDishes.request());
  // A second request for an unchanged basket is answered with null and doesn't reach the service,
  // as the request count of 1 confirms.
  expect((await app.next(getRecommendedDishes.success)).payload).toBeNull();
  expect(app.countRequests('dishes-recommendation')).toBe(1);

  const [dish] = dishes;
  if (dish) app.dispatch(addToBasket({ merchantId: 'com-tam-co-ut', merchantName: '', item: { ...dish, quantity: 1 } }));
  expect(selectFittingDishes(app.getState(), 'com-tam-co-ut')).toEqual(dishes.slice(1));
});

test('what the phone remembers of an unpaid order goes with its customer', async () => {
  const app = await openCheckout();
  await setItem('orderHasRecommendedDishes', [{ orderId: 'unpaid', recommendedDishesIds: [], recommendedDishesSelectedIds: [] }]);
  app.dispatch(logoutSuccess());
  await app.settle();
  expect(await getItem('orderHasRecommendedDishes')).toBeNull();
});

test('a linked wallet never turns into cash before it is known whether it can pay', async () => {
  const app = await openCheckout();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'MOMO' }));
  await app.settle();
  // The wallet stays chosen but can't be used yet. Without an answer about the saved payments,
  // nothing tells whether it is able to pay, so the order waits and doesn't switch to another
  // method.
  expect(selectCanOrder(app.getState())).toBe(false);
  app.dispatch(getSavedPayments.request());
  await app.settle();
  expect(selectCanOrder(app.getState())).toBe(true);
});

test('analytics hears by which method an order is paid, not with which card', async () => {
  const app = await openCheckout({ as: 'lan' });
  const paymentCard = { id: 'lan-visa', cardNo: '**** **** **** 4321', payType: 'IC', gateway: 'ONEPAY' } as const;
  app.dispatch(updatePaymentMethod({ paymentMethod: 'SAVED', paymentCard }));
  press(app);
  // The order itself needs the card's id. The expectations below look for the same id in
  // everything passed to the vendors, where it must not occur, while the payment method is still
  // named.
  expect((await app.next(requestPayment.request)).payload.payment?.cardId).toBe('lan-visa');
  const [, told] = vendors.calls.find(({ values }) => values[0] === 'Placed Order')?.values ?? [];
  expect(told).toMatchObject({ paymentMethod: { method: 'ONEPAY_CC' } });
  expect(JSON.stringify(vendors.calls)).not.toContain('lan-visa');
});

/** Lan follows a link to the checkout of another shop. */
async function openOther(app: App) {
  app.dispatch(validateOrder.failure(null));
  app.dispatch(clearData());
  app.dispatch(validateOrderTemp.request('pho-hai-ba'));
  await app.next(validateOrderTemp.success);
  await app.settle();
}

test('a question for one shop’s order, answered at the checkout of another, orders nothing', async () => {
  const app = await openCheckout({ as: 'lan' });
  const merchant = seedMerchants().find(({ id }) => id === 'com-tam-co-ut') ?? expect.fail('No merchant');
  const beer = merchant.dishes.find(({ isAdult }) => isAdult) ?? expect.fail('No beer');
  app.dispatch(requestAddNewDish({ merchant, item: { ...beer, quantity: 1 } }));
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  const before = countOrders('lan');
  // The answer is a promise that resolves only after the other checkout has been opened and
  // priced. The yes therefore belongs to a basket that is no longer in front, and neither shop may
  // get an order from it.
  alerts.press = async () => {
    await openOther(app);
    return 1;
  };
  press(app);
  await app.skip(3000);
  expect(alerts.shown).toMatchObject([{ title: 'Please confirm your age' }]);
  expect([countOrders('lan') - before, selectCanOrder(app.getState())]).toEqual([0, true]);
});

test('an order that is refused late doesn’t show its dishes at the checkout of another shop', async () => {
  const app = await openCheckout({ as: 'lan' });
  Object.assign(network.state, { delay: 1000 });
  press(app);
  // A short wait, so the order's request is already under way with its delay of a second. The
  // delay is then removed to let the other shop's price arrive first, and the refusal falls on a
  // checkout that isn't its own.
  await app.skip(100);
  Object.assign(network.state, { delay: 0 });
  await openOther(app);
  checkout.state.refusal = 'first dish sold out';
  await app.skip(2000);
  expect(alerts.shown).toHaveLength(1);
  expect(getShown(app).merchantId).toBe('pho-hai-ba');
});

test.each(['minh', 'lan'])('%s orders at another shop’s checkout, though the first order is answered only there', async (as) => {
  const app = await openCheckout({ as });
  const before = countOrders(as);
  // Holds back the answer until the returned function is called. With one such hold for the order
  // and another for the price, the test fixes the order of arrival without counting on delays.
  const answerOrder = holdAnswer(`/users/${as}/orders`);
  press(app);
  await app.settle();
  app.dispatch(validateOrder.failure(null));

  const merchantId = 'pho-hai-ba';
  // Minh has a single basket, which has to be emptied before it can take dishes of another shop.
  // Lan's baskets stand side by side.
  if (as === 'minh') app.dispatch(resetBasket.request());
  await fillBasket(app, merchantId, 1, as === 'lan');
  app.arriveAt('Basket', { merchantId });
  app.dispatch(clearData());
  const answerPrice = holdAnswer('/preorders');
  app.dispatch(as === 'lan' ? validateOrderTemp.request(merchantId) : validateOrder.request());
  await app.settle();
  // The first order is answered while the second shop's price is still out. isCheckoutClosed
  // compares the merchant of the order with the open checkout, so this success must not count as
  // leaving; otherwise the price released next would be dropped and the button would stay blocked.
  answerOrder();
  await app.next(order.success);
  answerPrice();
  await app.skip(2000);
  expect([getShown(app).merchantId, selectCanOrder(app.getState())]).toEqual([merchantId, true]);

  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await app.settle();
  expect(selectCanOrder(app.getState())).toBe(true);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
  await app.settle();
  press(app);
  expect((await app.next(order.success)).payload.merchantId).toBe(merchantId);
  expect(countOrders(as)).toBe(before + 2);
});
