import { expect } from 'vitest';
import { getTotalQuantity } from '@/model/basket/basket';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { selectOrderToAddress } from '@/store/address/address';
import { updateAddress, updatePaymentMethod } from '@/store/app/actions';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { addToBasket, removeSelectedCarts, requestAddNewDish, resetBasket } from '@/store/basket/actions';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearData, order, setDoorToDoorOption, setRiderTip, updateOrderMemo, validateOrder, validateOrderTemp } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { selectIsOrdering, selectValidatedOrder } from '@/store/checkout/checkout';
import { selectPaymentOption } from '@/store/checkout/paymentOption';
import { applyCoupon } from '@/store/coupon/actions';
import { keepCashByRecipient } from '@/store/express/actions';
import { getMerchant } from '@/store/merchant/actions';
import { getSavedPayments, orderPayment } from '@/store/payment/actions';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { checkout } from '../../service/checkout/checkout';
import { getOrdersOf } from '../../service/order/order';
import { takeFirst } from '../../service/seed/merchants/options';
import type { Customer } from './customer';

const merchantIds = ['com-tam-co-ut', 'pho-hai-ba', 'tra-sua-may', 'pho-ba-mien'];
const codes = ['', '', 'FREESHIP', 'TRUANAY15', 'SINHNHAT50'];
const addresses = [
  { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 },
  { address: '2 Hải Triều', lat: 10.7717, lng: 106.7044 },
];

export const countLines = (lines: readonly { readonly uniqueId: string; readonly quantity: number }[]) =>
  Object.fromEntries(lines.map(({ uniqueId, quantity }) => [uniqueId, quantity]));

const countRepeats = (orderId: string) => checkout.state.repeats.get(orderId) ?? 0;

/** The customer orders food, at another merchant each time. */
export async function createDiner({ userId, random: { isLucky, pick }, app, presses, problems, choose, finish }: Customer) {
  const menus = new Map<string, MerchantRecord>();
  for (const id of merchantIds) {
    app.dispatch(getMerchant.request(id));
    menus.set(id, (await app.next(getMerchant.success)).payload);
  }
  let merchantId = '';
  const hasBasketForEach = () => selectIsMultiBasketsEnabled(app.getState());
  const getLines = (id = merchantId) => selectBasketLines(app.getState(), id);

  async function fillBasket() {
    const merchant = menus.get(merchantId) ?? expect.fail(`No menu of ${merchantId}`);
    const dishes = merchant.dishes.filter(({ isAdult, isSoldOut, isAvailable }) => !isAdult && !isSoldOut && isAvailable);
    const isFull = getTotalQuantity(getLines()) > 4;
    if (hasBasketForEach()) {
      if (isFull) app.dispatch(removeSelectedCarts.request({ merchantIds: [merchantId] }));
    } else if (isFull || selectSingleBasket(app.getState()).merchantId !== merchantId) app.dispatch(resetBasket.request());
    await app.settle();
    do {
      const dish = pick(dishes);
      const item = { ...dish, options: takeFirst(dish.options), quantity: pick([1, 1, 2]) };
      app.dispatch(hasBasketForEach() ? requestAddNewDish({ merchant, item }) : addToBasket({ merchantId, merchantName: merchant.name, item }));
    } while (isLucky(0.3));
  }

  async function openCheckout() {
    app.arriveAt('Basket');
    app.dispatch(clearData());
    app.dispatch(getSavedPayments.request());
    if (selectPaymentMethodType(app.getState()) === 'CASH_BY_RECIPIENT') {
      app.dispatch(updatePaymentMethod({ paymentMethod: 'CASH' }));
      app.dispatch(keepCashByRecipient());
    }
    app.dispatch(hasBasketForEach() ? validateOrderTemp.request(merchantId) : validateOrder.request());
    await app.skip(1000);
  }

  const changeMind = () =>
    choose([
      () => app.dispatch(applyCoupon({ code: pick(codes) })),
      () => app.dispatch(setRiderTip(pick([null, 5000, 10_000]))),
      () => app.dispatch(setDoorToDoorOption({ value: isLucky(0.5) })),
      () => app.dispatch(updateOrderMemo({ orderMemo: pick(['', 'Ít cay', 'Gọi trước khi đến']) })),
      () => app.dispatch(updatePaymentMethod({ paymentMethod: pick(['CASH', 'ZALO']) })),
      () => app.dispatch(updateAddress({ address: pick(addresses), eventType: 'search' })),
    ]);

  return {
    getLines,
    path: '/orders',
    isDone: () => getLines().length === 0,

    async begin() {
      merchantId = pick(merchantIds);
      await fillBasket();
      await openCheckout();
      await changeMind();
    },

    async resume() {
      if (isLucky(0.2)) await fillBasket();
      await openCheckout();
      if (isLucky(0.4)) await changeMind();
    },

    async press() {
      if (!selectCanOrder(app.getState())) return;
      presses.push({
        lines: countLines(getLines()),
        total: selectValidatedOrder(app.getState())?.grandTotalPrice ?? 0,
        address: selectOrderToAddress(app.getState()),
        payment: selectPaymentOption(app.getState()).method,
      });
      const known = getOrdersOf(userId).map(({ id }) => ({ id, repeats: countRepeats(id) }));
      app.dispatch(order.request());
      await finish(selectIsOrdering, orderPayment);
      // The app could have found this order in the history. One that the service makes late only the service can recognise.
      for (const { id, repeats } of known) if (countRepeats(id) > repeats) problems.add(`the app has ordered ${id} again`);
    },

    /** Leaves the checkout. */
    leave: () => app.dispatch(validateOrder.failure(null)),

    /** The orders that the app has shown as placed. */
    getTold: () => new Set(app.actions.flatMap((action) => (order.success.match(action) ? [action.payload.id] : []))),
  };
}
