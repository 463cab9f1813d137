import { expect } from 'vitest';
import { startApp } from '@/app/startApp';
import { getTotalQuantity } from '@/model/basket/basket';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { DeepLinkService } from '@/navigation/DeepLinkService';
import { fake as appState } from '@/platform/device/appState';
import { fake as vendorEvents } from '@/platform/vendors/vendorEvents';
import { fake as walletApps } from '@/platform/vendors/walletApps';
import { getMyStatus } from '@/store/account/actions';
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
import { getMerchant } from '@/store/merchant/actions';
import { orderPayment } from '@/store/payment/actions';
import { checkout } from '../../service/checkout/checkout';
import { getOrdersOf } from '../../service/order/order';
import type { ServiceOrder } from '../../service/order/orderRecord';
import type { Outcome } from '../../service/payment/walletKinds';
import { decide, leave } from '../../service/payment/wallets';
import { takeFirst } from '../../service/seed/merchants/options';
import type { Random } from './random';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const countRepeats = (orderId: string) => checkout.state.repeats.get(orderId) ?? 0;

export const merchantIds = ['com-tam-co-ut', 'pho-hai-ba', 'tra-sua-may', 'pho-ba-mien'];
const codes = ['', '', 'FREESHIP', 'TRUANAY15', 'SINHNHAT50'];
const addresses = [
  { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 },
  { address: '2 Hải Triều', lat: 10.7717, lng: 106.7044 },
];
const outcomes: readonly Outcome[] = ['paid', 'paid', 'paid', 'twice', 'late', 'open', 'refused', 'cancelled', 'poor', 'silent'];

/** What the screen has shown when the customer pressed "Order", or what was ordered. */
export type Shown = {
  /** The id of each line, and how many of its dish. */
  readonly lines: Readonly<Record<string, number>>;
  readonly total: number;
  readonly address: string;
  readonly payment?: string;
};

const countLines = (lines: readonly { readonly uniqueId: string; readonly quantity: number }[]) =>
  Object.fromEntries(lines.map(({ uniqueId, quantity }) => [uniqueId, quantity]));

export const describeOrder = ({ dishes, grandTotalPrice, toAddress = '', payment }: ServiceOrder): Shown => ({
  lines: countLines(dishes),
  total: grandTotalPrice,
  address: toAddress,
  payment: payment?.method,
});

/** A simulated customer whose actions are random. */
export async function createCustomer(userId: string, { isLucky, pick }: Random) {
  const app = await startApp({ as: userId });
  await app.launch();
  const menus = new Map<string, MerchantRecord>();
  for (const merchantId of merchantIds) {
    app.dispatch(getMerchant.request(merchantId));
    menus.set(merchantId, (await app.next(getMerchant.success)).payload);
  }
  const presses: Shown[] = [];
  const faults: string[] = [];
  const hasBasketForEach = () => selectIsMultiBasketsEnabled(app.getState());
  const getLines = (merchantId: string) => selectBasketLines(app.getState(), merchantId);

  async function fillBasket(merchantId: string) {
    const merchant = menus.get(merchantId) ?? expect.fail(`No menu of ${merchantId}`);
    const dishes = merchant.dishes.filter(({ isAdult, isSoldOut, isAvailable }) => !isAdult && !isSoldOut && isAvailable);
    const isFull = getTotalQuantity(getLines(merchantId)) > 4;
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

  async function openCheckout(merchantId: string) {
    app.arriveAt('Basket');
    app.dispatch(clearData());
    app.dispatch(hasBasketForEach() ? validateOrderTemp.request(merchantId) : validateOrder.request());
    await app.skip(SECOND);
  }

  const wishes = [
    () => app.dispatch(applyCoupon({ code: pick(codes) })),
    () => app.dispatch(setRiderTip(pick([null, 5000, 10_000]))),
    () => app.dispatch(setDoorToDoorOption({ value: isLucky(0.5) })),
    () => app.dispatch(updateOrderMemo({ orderMemo: pick(['', 'Ít cay', 'Gọi trước khi đến']) })),
    () => app.dispatch(updatePaymentMethod({ paymentMethod: pick(['CASH', 'ZALO']) })),
    () => app.dispatch(updateAddress({ address: pick(addresses), eventType: 'search' })),
  ];
  async function changeMind() {
    do pick(wishes)();
    while (isLucky(0.5));
    await app.skip(SECOND);
  }

  /** Presses "Order" if that is possible, and waits for the result. */
  async function press(merchantId: string) {
    if (!selectCanOrder(app.getState())) return;
    presses.push({
      lines: countLines(getLines(merchantId)),
      total: selectValidatedOrder(app.getState())?.grandTotalPrice ?? 0,
      address: selectOrderToAddress(app.getState()),
      payment: selectPaymentOption(app.getState()).method,
    });
    const known = getOrdersOf(userId).map(({ id }) => ({ id, repeats: countRepeats(id) }));
    app.dispatch(order.request());
    const end = Date.now() + 5 * MINUTE;
    while (selectIsOrdering(app.getState())) {
      expect(Date.now(), 'the checkout ends being busy').toBeLessThan(end);
      await app.skip(SECOND);
      await pay();
      if (isLucky(0.01)) await loadAnew();
    }
    await app.skip(2 * SECOND);
    // The app could have found this order in the history. One that the service makes late only the service can recognise.
    for (const { id, repeats } of known) if (countRepeats(id) > repeats) faults.push(`the app has ordered ${id} again`);
  }

  /** Chooses a random result in the wallet, if the app has opened one. */
  async function pay() {
    const token = walletApps.pages.splice(0).at(-1)?.split('/').at(-1);
    if (!token) return;
    if (isLucky(0.1)) return loadAnew();
    decide(token, pick(outcomes));
    if (isLucky(0.1)) return loadAnew();
    const words = leave(token);
    for (const { kind, data } of words) {
      if (kind === 'link') DeepLinkService.openURL(String(data));
      else vendorEvents.tell(kind, data);
    }
    await app.skip(SECOND);
    if (words.length === 0) app.dispatch(orderPayment.closePaymentView());
  }

  async function loadAnew() {
    appState.change('background');
    await app.settle();
    appState.change('active');
    await app.restart();
    app.arriveAt('Home');
    await app.launch();
    app.dispatch(getMyStatus());
    await app.settle();
  }

  /** Leaves the checkout, and does something else for a while. */
  async function goHome() {
    app.dispatch(validateOrder.failure(null));
    app.arriveAt('Home');
    app.dispatch(getMyStatus());
    await app.skip(6 * MINUTE);
    app.dispatch(getMyStatus());
    await app.settle();
  }

  /** The orders that the app has shown as placed. */
  const getTold = () => new Set(app.actions.flatMap((action) => (order.success.match(action) ? [action.payload.id] : [])));

  return { presses, faults, getLines, getTold, fillBasket, openCheckout, changeMind, press, loadAnew, goHome };
}
