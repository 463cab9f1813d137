/*
 * Plays a customer who orders food at random, and compares what the app shows with what the
 * service holds. An errand goes through begin, press and perhaps resume or cancel, while check
 * looks at the whole day afterwards. A book of dishes records what was put into and taken out of
 * each basket, so it must be told of a change together with the action that causes it. Presses,
 * cancellations and the expected coupon are remembered as well, and a contradiction is added to
 * the customer's problems instead of stopping the day.
 */
import { expect } from 'vitest';
import { type BasketLine, getTotalQuantity, isUnsaved } from '@/model/basket/basket';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { sharesLine } from '@/model/order/order';
import { fake as alerts } from '@/platform/messages/alert';
import { selectOrderToAddress } from '@/store/address/address';
import { updateAddress, updatePaymentMethod } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { pressed } from '@/store/asyncAction';
import {
  addToBasket,
  getLatestData,
  removeSelectedCarts,
  requestAddItemToBasket,
  requestAddNewDish,
  requestRemoveDish,
  resetBasket,
  tryRemoveBasketItem,
} from '@/store/basket/actions';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectSingleBaskets } from '@/store/basket/newBaskets';
import { clearData, order, setDoorToDoorOption, setRiderTip, updateOrderMemo, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { selectIsOrdering, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectPaymentOption } from '@/store/checkout/paymentOption';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { keepCashByRecipient } from '@/store/express/actions';
import { selectLoyaltyOption } from '@/store/loyalty/actions';
import { getMerchant } from '@/store/merchant/actions';
import { cancelOrder } from '@/store/order/actions';
import { getSavedPayments, orderPayment } from '@/store/payment/actions';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { basket } from '../../service/checkout/basket';
import { cancelByMerchant, findOrder } from '../../service/order/order';
import { conversions } from '../../service/seed/loyalty';
import { takeFirst } from '../../service/seed/merchants/options';
import type { Customer } from './customer';
import { createDishBook } from './dishBook';
import { countLines, isOver, isStanding, type Made } from './made';

const merchantIds = ['com-tam-co-ut', 'pho-hai-ba', 'tra-sua-may', 'pho-ba-mien'];
const codes = ['', '', 'FREESHIP', 'TRUANAY15', 'SINHNHAT50'];
const coins = [null, ...conversions.map(({ points }) => ({ name: '', points, isAvailable: true, needMorePoints: 0 }))];
const addresses = [
  { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 },
  { address: '2 Hải Triều', lat: 10.7717, lng: 106.7044 },
];

/** The customer orders food, at another merchant each time. */
export async function createDiner(customer: Customer) {
  const { app, listToday, presses, problems, told, closings } = customer;
  const { isLucky, pick } = customer.random;
  const menus = new Map<string, MerchantRecord>();
  // One request at a time, because app.next waits for a success without looking at the id.
  // Requests sent together could store a menu under the wrong merchant.
  for (const id of merchantIds) {
    app.dispatch(getMerchant.request(id));
    menus.set(id, (await app.next(getMerchant.success)).payload);
  }
  // Chosen by begin. The functions below read it when they are called, and so does the default of
  // getLines.
  let merchantId = '';
  const book = createDishBook();
  /** What the customer has cancelled, and when. */
  const cancelled: { readonly order: Made; readonly at: number }[] = [];
  // Asked anew each time, because the app fetches its remote configuration again whenever it
  // opens.
  const hasBasketForEach = () => selectIsMultiBasketsEnabled(app.getState());
  const getLines = (id = merchantId) => selectBasketLines(app.getState(), id);
  // Parcels are in the same list, but have no dishes.
  const getOrders = () => listToday().filter(({ dishes }) => dishes.length > 0);

  // Baskets may hold dishes from before this day, and the book has to start with them.
  for (const id of merchantIds) book.put(id, getLines(id));

  // Of several baskets only what the service has saved outlives the app.
  closings.push(() => {
    if (hasBasketForEach()) for (const unsaved of selectSingleBaskets(app.getState()).filter(isUnsaved)) book.doubt(unsaved.merchantId);
  });

  /** Orders that were told, but the app has closed while the service still had their dishes in a basket. The next press can order those again. */
  const returning = new Set<string>();
  closings.push(() => {
    // Read from the service itself, across all merchants, because the app's own state is about to
    // go.
    const saved = basket.state.baskets.get(customer.userId)?.flatMap(({ dishes }) => dishes) ?? [];
    for (const { id, dishes } of getOrders()) if (told.has(id) && sharesLine(saved, dishes)) returning.add(id);
  });

  // Picks a dish that can be ordered now and enters it in the book at once. A caller therefore has
  // to send the item to the basket too, or the book expects a dish that isn't there.
  function createItem() {
    const merchant = menus.get(merchantId) ?? expect.fail(`No menu of ${merchantId}`);
    const dish = pick(merchant.dishes.filter(({ isAdult, isSoldOut, isAvailable }) => !isAdult && !isSoldOut && isAvailable));
    const item = { ...dish, options: takeFirst(dish.options), quantity: pick([1, 1, 2]) };
    book.put(merchantId, [item]);
    return { merchant, merchantId, merchantName: merchant.name, item };
  }

  // Keeps baskets small: four dishes may stay, five are cleared. With one basket per merchant only
  // the chosen merchant's is touched. A single basket is also cleared when it belongs to another
  // merchant.
  async function makeRoom() {
    const isFull = getTotalQuantity(getLines()) > 4;
    if (hasBasketForEach()) {
      if (isFull) await clear(merchantId, removeSelectedCarts.request({ merchantIds: [merchantId] }));
    } else {
      const { merchantId: heldId } = selectSingleBasket(app.getState());
      if (isFull || heldId !== merchantId) await clear(heldId, resetBasket.request());
    }
  }

  // Adds at least one dish, and after each another with a chance of 0.3. Nothing waits in between,
  // so additions can overlap.
  function fillBasket() {
    do app.dispatch(hasBasketForEach() ? requestAddNewDish(createItem()) : addToBasket(createItem()));
    while (isLucky(0.3));
  }

  // Also tells the book whether one of these lines was in the basket at an earlier press, since an
  // order from that press may still contain it.
  const takeOut = (id: string, lines: readonly BasketLine[]) =>
    book.takeOut(
      id,
      lines,
      lines.some(({ uniqueId }) => presses.some((press) => uniqueId in press.lines)),
    );

  async function clear(id: string, request: ReturnType<typeof resetBasket.request | typeof removeSelectedCarts.request>) {
    // Has to come before the request, while the lines can still be read from the state.
    takeOut(id, getLines(id));
    // Marks where the new actions begin, so an earlier failure isn't taken for this one.
    const { length } = app.actions;
    app.dispatch(pressed(request));
    await app.settle();
    // Without a connection the customer reads that the basket stays.
    if (app.actions.slice(length).some(removeSelectedCarts.failure.match)) book.doubt(id);
  }

  async function openCheckout() {
    app.arriveAt('Basket');
    app.dispatch(selectLoyaltyOption(null));
    app.dispatch(clearData());
    // Reset together with the checkout, otherwise watchCoupon would still expect the code of the
    // previous visit.
    coupon = '';
    app.dispatch(getSavedPayments.request());
    // This method isn't among those that chooseMethod picks, so cash replaces it before the order
    // is validated.
    if (selectPaymentMethodType(app.getState()) === 'CASH_BY_RECIPIENT') {
      app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
      app.dispatch(keepCashByRecipient());
    }
    app.dispatch(hasBasketForEach() ? validateOrderTemp.request(merchantId) : validateOrder.request());
    await app.skip(1000);
  }

  function addAtCheckout() {
    const addition = { ...createItem(), from: 'Basket', quickAdd: true };
    app.dispatch(hasBasketForEach() ? requestAddNewDish(addition) : requestAddItemToBasket(addition));
  }

  /** The service may have saved the dish before it is removed again. */
  async function addForAMoment() {
    // The pause is often empty, so the removal can follow while the addition is still on its way.
    addAtCheckout();
    await customer.pause();
    removeAtCheckout();
  }

  function removeAtCheckout() {
    const lines = getLines();
    const item = lines.at(-1);
    // The last remaining line stays, so this move can't empty the basket during checkout.
    if (!item || lines.length === 1) return;
    takeOut(merchantId, [item]);
    app.dispatch(hasBasketForEach() ? requestRemoveDish({ merchantId, item, from: 'Basket' }) : tryRemoveBasketItem({ item }));
  }

  const chooseMethod = () => app.dispatch(updatePaymentMethod({ paymentMethod: pick(['CASH', 'ZALO', 'MOMO', 'VNP']) }));

  /** The code that the customer has chosen and still counts on. */
  let coupon = '';
  // A press can restart the app while watchCoupon is waiting, and the code chosen before that is
  // no longer expected.
  closings.push(() => {
    coupon = '';
  });
  function chooseCoupon() {
    coupon = pick(codes);
    app.dispatch(applyCoupon({ code: coupon }));
  }

  /** Only an order, or a message about its code, may take a chosen coupon away. */
  async function watchCoupon<Result>(work: () => Promise<Result>) {
    // Only actions and alerts from these positions on belong to the work, so an older order or
    // message can't explain a loss.
    const [acted, said] = [app.actions.length, alerts.shown.length];
    const result = await work();
    const isUsed = app.actions.slice(acted).some(order.success.match);
    const isExplained = alerts.shown.slice(said).some(({ message }) => /\bcode\b/.test(message ?? ''));
    const held = selectAppliedCouponCode(app.getState());
    if (held !== coupon && !isUsed && !isExplained) problems.push(`the coupon ${coupon} has gone without a word`);
    // From here on the app's code is the expected one, so a single loss isn't reported again at
    // the next step.
    coupon = held;
    return result;
  }

  // Makes one or more random moves, and the same one can come twice. Coupon moves change the
  // expected code on the way, so callers wrap this in watchCoupon.
  const changeMind = () =>
    customer.choose([
      chooseCoupon,
      () => app.dispatch(selectLoyaltyOption(pick(coins))),
      () => app.dispatch(setRiderTip(pick([null, 5000, 10_000]))),
      () => app.dispatch(setDoorToDoorOption({ value: isLucky(0.5) })),
      () => app.dispatch(updateOrderMemo({ orderMemo: pick(['', 'Ít cay', 'Gọi trước khi đến']), basketId: merchantId })),
      chooseMethod,
      () => app.dispatch(updateAddress({ address: pick(addresses), eventType: 'search' })),
      addAtCheckout,
      addForAMoment,
      removeAtCheckout,
    ]);

  /** Orders that the book of dishes knows. */
  const counted = new Set<string>();
  // Marks the matching orders as counted, then returns a function that gives their dishes for one
  // merchant. The marking is done once for all merchants, and an order is handed out only once:
  // one counted as standing isn't returned as cancelled at a later check.
  function takeNew(isWanted: (made: Made) => boolean) {
    const found = getOrders().filter((made) => isWanted(made) && !counted.has(made.id));
    for (const { id } of found) counted.add(id);
    return (id: string) => found.filter((made) => made.merchantId === id).flatMap(({ dishes }) => dishes);
  }

  return {
    path: '/orders',
    // Looks at the chosen merchant's basket only. Dishes left at another merchant don't matter.
    isDone: () => getLines().length === 0,

    async begin() {
      merchantId = pick(merchantIds);
      await makeRoom();
      fillBasket();
      await openCheckout();
      chooseMethod();
      await watchCoupon(changeMind);
    },

    // Stays with the same merchant. One time in five more dishes are added, and two times in five
    // the choices change.
    async resume() {
      if (isLucky(0.2)) fillBasket();
      await openCheckout();
      if (isLucky(0.4)) await watchCoupon(changeMind);
    },

    async press() {
      // Without a valid checkout the button does nothing, so no press is recorded either.
      if (!selectCanOrder(app.getState())) return;
      // Recorded before the order is sent, because a successful one empties the basket. The lines
      // and the time later show whether a dish was ordered on purpose.
      presses.push({
        lines: countLines(getLines()),
        total: selectValidatedOrder(app.getState())?.grandTotalPrice ?? 0,
        address: selectOrderToAddress(app.getState()),
        payment: selectPaymentOption(app.getState()).method,
        at: Date.now(),
      });
      // Taken before the press. Otherwise the new order would be among the known ones and match
      // its own request.
      const known = getOrders().filter((one) => !isOver(one) && !returning.has(one.id));
      const asked = await watchCoupon(() => customer.press(order.request(), selectIsOrdering, orderPayment));
      // The app could have found these orders in the history.
      for (const { id, dishes } of known) {
        const isAskedAgain = asked.some((request) => sharesLine(request.dishes, dishes));
        // The order is looked up again, as it may have ended during the press. Only one that is
        // still under way counts as ordered twice.
        if (isAskedAgain && !isOver(findOrder(id) ?? expect.fail())) problems.push(`the app has ordered ${id} again`);
      }
    },

    async cancel() {
      const latest = getOrders().findLast(isStanding);
      const placed = findOrder(latest?.id ?? '');
      if (!latest || !placed?.canUserCancel) return;
      // A customer who hasn't heard of the order can't cancel it, so the merchant does. For known
      // orders either side may do it, and the merchant's cancellations aren't noted in the list.
      if (!told.has(latest.id) || isLucky(0.5)) return cancelByMerchant(placed);
      app.arriveAt('OrderStatus', { orderId: latest.id });
      app.dispatch(cancelOrder.request({ orderId: latest.id }));
      await app.skip(1000);
      // Noted only if the service has really ended the order, otherwise check would compare later
      // orders with one that still stands.
      if (isOver(placed)) cancelled.push({ order: latest, at: Date.now() });
    },

    async check() {
      app.arriveAt('BasketsListScreen');
      app.dispatch(getLatestData());
      await app.skip(1000);
      const standing = getOrders().filter(isStanding);
      for (const { id, dishes, createdAt = '' } of standing) {
        if (!told.has(id)) problems.push(`the customer hasn’t heard of ${id}`);
        for (const { order: ended, at } of cancelled) {
          // A press after the cancellation with one of the same lines means that the customer
          // wanted the dish again. Cancelled at 12:00 and pressed at 12:04, an order of 12:05 is
          // fine, but without that press it is a repetition.
          const isWanted = presses.some((press) => press.at > at && ended.dishes.some(({ uniqueId }) => uniqueId in press.lines));
          if (Date.parse(createdAt) > at && sharesLine(dishes, ended.dishes) && !isWanted) problems.push(`${id} repeats the cancelled ${ended.id}`);
        }
      }
      // Both are called before the loop, because they mark orders as counted for all merchants
      // together. Inside it, the second merchant would find nothing new.
      const [getOrdered, getCancelled] = [takeNew(isStanding), takeNew(({ status }) => status === 'CANCELED')];
      for (const id of merchantIds) problems.push(...book.check(id, getLines(id), getOrdered(id), getCancelled(id)));
    },

    /** Leaves the checkout. */
    leave: () => app.dispatch(validateOrder.failure(null)),
  };
}
