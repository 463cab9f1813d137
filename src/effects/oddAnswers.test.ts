import { expect, test, vi } from 'vitest';
import { changeAnswer } from '@/app/changeAnswer';
import { type App, countOrders, fillBasket, openCheckout } from '@/app/openCheckout';
import { fillForm, getMade, openForm, tower } from '@/app/openParcel';
import { startApp } from '@/app/startApp';
import type { Basket } from '@/model/basket/basket';
import { CommonError } from '@/model/errors';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as storage } from '@/platform/storage/storage';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { checkPhoneNumber, getMe, login, requestOtp } from '@/store/account/actions';
import { selectAddressScreenUsersAddresses } from '@/store/address/addressScreen';
import { refreshDynamicConfigs, refreshServiceAvailability, setRemoteConfigs, updateAddress, updatePaymentMethod } from '@/store/app/actions';
import { selectDefaultSearchSuggestions, selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectConfigs } from '@/store/app/configs';
import { addBaskets, addToBasket, getListBaskets } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';
import { getConversation } from '@/store/chat/actions';
import { getRecommendedDishes, order, setValidatedOrder, validateOrder } from '@/store/checkout/actions';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { selectCheckoutError, selectValidatedOrder } from '@/store/checkout/checkout';
import { getCoupons, getUserThirdPartyVouchers } from '@/store/coupon/actions';
import { selectCoupons } from '@/store/coupon/coupons';
import {
  createBooking,
  getBooking,
  getMyBookings,
  getOngoingBookings,
  retryEstimatedBooking,
  updateServiceType,
  updateToAddress,
} from '@/store/express/actions';
import { selectExpressError, selectExpressEstimatedBooking } from '@/store/express/express';
import { selectMyBookings, selectOngoingBookings } from '@/store/express/expressBookings';
import { getHome } from '@/store/home/actions';
import { getGiftDetail, getLoyaltyProfiles, getPromotionEventDetail } from '@/store/loyalty/actions';
import { getKessaMarket, getKessaMarketStores } from '@/store/market/actions';
import { getFavoriteMerchants, getMerchant, searchAutoMerchant, searchMerchant } from '@/store/merchant/actions';
import { selectFavoriteMerchantListScreen } from '@/store/merchant/favoriteMerchantListScreen';
import { selectSearchMerchantResult } from '@/store/merchant/merchantState';
import { cancelOrder, getMoreOrderHistory, getOngoingOrderList, getOrder, getOrderHistory } from '@/store/order/actions';
import { selectOngoingOrder } from '@/store/order/ongoingOrder';
import { selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { selectCurrentOrder } from '@/store/order/orders';
import { getLinkAccountViettelPay, getPaymentPromotions, requestPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { selectPaymentPromotions } from '@/store/payment/payment';
import { getMerchantReviews } from '@/store/review/actions';
import { selectReviews } from '@/store/review/reviewScreen';
import { checkout } from '../../service/checkout/checkout';
import { addOrder } from '../../service/order/order';
import { sketchOrder } from '../../service/seed/orders';

test('lists without entries, and entries that are no texts, leave the screens standing', async () => {
  const app = await startApp({ as: 'lan' });
  const odd = {
    '/coupons?': {},
    '/payment-promotions': {},
    '/auto-complete': { suggestion: [{ text: 'Phở' }, 5, 'Phở bò'] },
    '/suggestion-keywords': { default: [{ text: 'Phở' }, 'Phở gà'] },
  };
  const usualFetch = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const [, answer] = Object.entries(odd).find(([part]) => String(request[0]).includes(part)) ?? [];
    return answer ? Response.json(answer) : usualFetch(...request);
  };

  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  app.dispatch(getCoupons.request(null));
  app.dispatch(getPaymentPromotions.request());
  app.dispatch(searchAutoMerchant.request({ keyword: 'pho' }));
  await app.skip(1000);
  const state = app.getState();
  expect([selectCoupons(state), selectPaymentPromotions(state)]).toEqual([[], []]);
  expect(state.merchantScreen.searchAutoSuggestion).toEqual(['Phở bò']);
  expect(selectDefaultSearchSuggestions(state)).toEqual(['Phở gà']);
});

test('an odd address, coupon or voucher among the others leaves the others', async () => {
  const app = await startApp({ as: 'lan' });
  changeAnswer('/users/lan', ({ savedAddresses, ...user }) => ({ ...user, savedAddresses: ['Odd', {}, ...(savedAddresses as readonly unknown[])] }));
  app.dispatch(getMe.request());
  await app.next(getMe.success);
  expect(selectAddressScreenUsersAddresses(app.getState()).map(({ id }) => id)).toEqual(['lan-home', 'lan-work']);

  changeAnswer('/coupons', () => ({ docs: ['Odd', {}, { id: 'coupon-1', code: 'PHO20' }] }));
  app.dispatch(getCoupons.request(null));
  await app.next(getCoupons.success);
  expect(selectCoupons(app.getState()).map(({ code }) => code)).toEqual(['PHO20']);

  changeAnswer('/external-vouchers', () => ({ docs: ['Odd', {}, { id: 'voucher-1', promotion: { name: 'Cinema' } }] }));
  app.dispatch(getUserThirdPartyVouchers.request());
  expect((await app.next(getUserThirdPartyVouchers.success)).payload.map(({ id }) => id)).toEqual(['voucher-1']);
});

const merchantId = 'com-tam-co-ut';
const getLines = (app: App) => selectBasketLines(app.getState(), merchantId);

const nothing = () => ({});
const without = (name: string) => (answer: object) => ({ ...answer, [name]: undefined });
const customers = ['minh', 'lan'];
const oddPrices = {
  nothing,
  'a price without its merchant': without('merchantId'),
  'a price without dishes': without('dishes'),
  'a price without a total': without('grandTotalPrice'),
};

test.each(customers.flatMap((as) => Object.entries(oddPrices).map(([odd, change]) => [as, odd, change] as const)))(
  '%s gets %s: the basket stays, and is ordered only after trying again has brought a price',
  async (as, _, change) => {
    const app = await openCheckout({ as });
    const lines = getLines(app);
    expect(lines).toHaveLength(1);
    changeAnswer('/preorders', change);
    app.dispatch(validateOrder.request());
    await app.settle();
    expect(getLines(app)).toEqual(lines);
    expect([selectCheckoutError(app.getState()), selectCanOrder(app.getState())]).toEqual([CommonError.UNREADABLE_ANSWER, false]);

    app.dispatch(validateOrder.request());
    await app.settle();
    expect([alerts.shown, selectCanOrder(app.getState())]).toEqual([[], true]);
  },
);

test('a price may be 0, and leave out a dish that is gone', async () => {
  const app = await openCheckout();
  const [first] = getLines(app);
  if (!first) throw new Error('Nothing is chosen');
  app.dispatch(addToBasket({ merchantId, merchantName: '', item: { ...first, memo: 'Ít cay' } }));
  changeAnswer('/preorders', ({ dishes, ...price }) => ({ ...price, dishes: (dishes as readonly unknown[]).slice(1), grandTotalPrice: 0 }));
  app.dispatch(validateOrder.request());
  await app.settle();
  expect(getLines(app)).toMatchObject([{ memo: 'Ít cay' }]);
  expect(selectCanOrder(app.getState())).toBe(true);
});

test.each(customers)('%s’s basket is refused, and the list of what is refused comes empty: the refusal is told, and the basket stays', async (as) => {
  const app = await openCheckout({ as });
  const lines = getLines(app);
  checkout.state.refusal = 'first dish sold out';
  changeAnswer('/preorders/check', () => ({ order: {}, errors: [] }));
  app.dispatch(validateOrder.request());
  await app.settle();
  expect([getLines(app), alerts.shown]).toEqual([lines, [expect.objectContaining({ message: expect.stringContaining('can’t be ordered') })]]);
});

test('a parcel’s price without a total is none, and trying again brings one', async () => {
  const app = await openForm();
  for (const change of [nothing, without('grandTotalPrice')]) {
    changeAnswer('/bookings/estimate', change);
    app.dispatch(retryEstimatedBooking());
    await app.settle();
    expect(selectExpressError(app.getState())).toBe(CommonError.UNREADABLE_ANSWER);
  }
  app.dispatch(retryEstimatedBooking());
  await app.settle();
  expect([selectExpressError(app.getState()), selectExpressEstimatedBooking(app.getState())]).toEqual([
    null,
    expect.objectContaining({ grandTotalPrice: expect.any(Number) }),
  ]);
});

const toUnreachable = (options: readonly object[]) => options.map((option) => ({ ...option, available: false, autoSelected: false }));
const toOpenChoice = (options: readonly object[]) => options.map((option) => ({ ...option, autoSelected: false }));

test.each([
  ['no way reaches', () => []],
  ['every way is out of reach of', toUnreachable],
  ['the service proposes none of the ways to', toOpenChoice],
])('%s a parcel’s new address, and there is no total: the list of ways opens, and the next price needs one', async (_, change) => {
  const app = await openForm();
  const spoil = () =>
    changeAnswer('/bookings/estimate', ({ deliveryOptions, grandTotalPrice, ...price }) => ({
      ...price,
      deliveryOptions: change(deliveryOptions as readonly object[]),
    }));
  spoil();
  app.dispatch(updateToAddress({ ...tower, lat: 10.78 }));
  await app.settle();
  expect(app.getState().express).toMatchObject({ error: null, selectedServiceType: null, showServiceTypesPopup: true });

  spoil();
  app.dispatch(updateServiceType({ id: 'BIKE' }));
  await app.settle();
  expect(selectExpressError(app.getState())).toBe(CommonError.UNREADABLE_ANSWER);
});

test.each(customers.flatMap((as) => ['dishes', 'status', 'grandTotalPrice'].map((name) => [as, name] as const)))(
  'the service takes %s’s order and answers without its %s: the order is found, and shown',
  async (as, name) => {
    const app = await openCheckout({ as });
    const before = countOrders(as);
    changeAnswer('/orders', without(name));
    app.dispatch(order.request());
    const { payload } = await app.next(order.success);
    await app.settle();
    expect([payload.dishes.length, countOrders(as), getLines(app), alerts.shown]).toEqual([1, before + 1, [], []]);
    expect(JSON.stringify(app.moves)).toContain(payload.id);
  },
);

test('the service takes a parcel and answers with its id alone: the wallet still opens', async () => {
  const app = await openForm();
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  await fillForm(app);
  changeAnswer('/bookings', ({ id }) => ({ id }));
  app.dispatch(createBooking.request());
  await app.next(expressPayment.requestZaloPaymentProcess);
  expect(getMade().map(({ status }) => status)).toEqual(['PROCESSING']);
});

test('one of several baskets comes without its dishes: none are lost, here or at the service', async () => {
  const app = await startApp({ as: 'lan' });
  const readAgain = async () => {
    app.dispatch(getListBaskets.request(undefined));
    await app.settle();
    return selectBasket(app.getState(), 'pho-hai-ba')?.dishes.map(({ uniqueId }) => uniqueId);
  };
  const spoilNext = () =>
    changeAnswer('/baskets', (list) =>
      (list as unknown as readonly Basket[]).map((one) => (one.merchant.id === 'pho-hai-ba' ? { ...one, dishes: null } : one)),
    );
  const stored = await readAgain();
  expect(stored).toHaveLength(2);
  spoilNext();
  expect(await readAgain()).toEqual(stored);

  spoilNext();
  await fillBasket(app, 'pho-hai-ba', 1, true);
  app.dispatch(addBaskets.request('pho-hai-ba'));
  await app.settle();
  expect(await readAgain()).toEqual(expect.arrayContaining(stored ?? []));
});

test.each<[string, () => unknown]>([
  ['nothing', () => null],
  ['another record', () => ({ message: 'OK' })],
])('%s comes in place of the service’s settings: those of before stay, and so does the chosen wallet', async (_, change) => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(refreshDynamicConfigs());
  await app.next(setRemoteConfigs);
  app.dispatch(updatePaymentMethod({ paymentMethod: 'ZALO' }));
  const before = selectConfigs(app.getState());
  changeAnswer('/configs/user', change);
  app.dispatch(refreshDynamicConfigs());
  await app.settle();
  changeAnswer('/service-availability', change);
  app.dispatch(refreshServiceAvailability());
  await app.settle();
  const state = app.getState();
  expect(selectConfigs(state)).toBe(before);
  expect([selectPaymentMethodType(state), selectIsServiceAvailable(state)]).toEqual(['ZALO', true]);
});

test('nothing at all comes in place of a further page: the list stays, and the page can be asked for again', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(getOrderHistory.request());
  await app.skip(1000);
  const { items } = selectOrderHistoryScreen(app.getState());
  changeAnswer('/orders', () => null);
  app.dispatch(getMoreOrderHistory.request());
  await app.skip(1000);
  expect(selectOrderHistoryScreen(app.getState())).toMatchObject({ items, isLoading: false, error: CommonError.UNREADABLE_ANSWER });
});

test.each<[string, () => unknown]>([
  ['holds something else there', () => storage.texts.set('orderHasRecommendedDishes', '{}')],
  ['never answers', () => vi.spyOn(storage.texts, 'get').mockReturnValue(new Promise(() => {}) as never)],
])('a phone that should store for analytics what was recommended %s: the order goes on', async (_, spoil) => {
  const app = await openCheckout();
  const recommendedDishes = getLines(app) as never;
  app.dispatch(getRecommendedDishes.success({ selectedDishIds: [], recommendedDishes }, merchantId));
  spoil();
  app.dispatch(order.request());
  await app.skip(1000);
  await app.next(order.success);
  expect(alerts.shown).toEqual([]);
});

test('analytics fails at a press on the order button: the order goes on to its payment', async () => {
  const app = await openCheckout();
  const push = vi.spyOn(vendors.calls, 'push').mockImplementation(() => {
    throw new Error('Odd');
  });
  app.dispatch(order.request());
  await app.next(requestPayment.request);
  push.mockRestore();
  expect(alerts.shown).toEqual([]);
});

test('what goes wrong before an order is sent is told, and the next press orders', async () => {
  const app = await openCheckout();
  const before = countOrders();
  const shown = selectValidatedOrder(app.getState()) ?? expect.fail('Nothing is priced');
  // The customer is asked for their age.
  app.dispatch(setValidatedOrder({ ...shown, dishes: shown.dishes.map((line) => ({ ...line, isAdult: true })) }));
  alerts.press = () => {
    alerts.press = () => 1;
    throw new Error('Odd');
  };
  app.dispatch(order.request());
  await app.next(order.failure);
  await app.settle();
  expect([countOrders(), alerts.shown.length, alerts.shown.at(-1)?.message]).toEqual([before, 2, expect.stringContaining('went wrong')]);
  app.dispatch(order.request());
  await app.next(order.success);
});

test('lists come empty without their entries, as services send them: there is nothing to show, and nothing to try again', async () => {
  const app = await openCheckout({ as: 'lan' });
  globalThis.fetch = async () => Response.json({});
  const search = { keyword: 'FREESHIP', target: 'coupon' };
  app.dispatch(getFavoriteMerchants.request());
  app.dispatch(getMerchantReviews.request({ merchantId, filter: null }));
  app.dispatch(searchMerchant.request(search));
  app.dispatch(getOrderHistory.request());
  app.dispatch(getMyBookings.request());
  app.dispatch(getOngoingOrderList.request());
  app.dispatch(getOngoingBookings.request());
  app.dispatch(getKessaMarketStores.request({ latitude: 10.7668822, longitude: 106.7255514 }));
  await app.skip(1000);
  const state = app.getState();
  const lists = [
    selectFavoriteMerchantListScreen(state),
    selectReviews(state, merchantId),
    selectSearchMerchantResult(state, search),
    selectOrderHistoryScreen(state),
    selectMyBookings(state),
  ];
  for (const list of lists) expect(list).toMatchObject({ items: [], isLoading: false, error: null, currentPage: 1, maxPage: 1 });
  for (const part of [selectOngoingOrder(state), selectOngoingBookings(state), state.kessaMarket])
    expect(part).toMatchObject({ isLoading: false, error: null });
});

test('an answer without what was asked for is a failure', async () => {
  const app = await startApp({ as: 'lan' });
  app.dispatch(updateAddress({ address: { address: '167 Bắc Nam', lat: 10.7668822, lng: 106.7255514 }, eventType: 'search' }));
  await app.settle();
  globalThis.fetch = async () => Response.json({ message: 'OK' });
  const asked = [
    [getOrder.request({ orderId: 'order-1' }), getOrder.failure],
    [getBooking.request({ id: 'parcel-1' }), getBooking.failure],
    [getConversation.request('chat-1'), getConversation.failure],
    [getGiftDetail.request({ eventId: 'event', rewardId: 'gift' }), getGiftDetail.failure],
    [getPromotionEventDetail.request('event'), getPromotionEventDetail.failure],
    [getMerchant.request(merchantId), getMerchant.failure],
    [getLoyaltyProfiles.request(), getLoyaltyProfiles.failure],
    [getHome.request({ position: { latitude: 10.7668822, longitude: 106.7255514 }, isFirst: false }), getHome.failure],
    [getKessaMarket.request('kessa-thu-thiem'), getKessaMarket.failure],
    [getLinkAccountViettelPay.request(), getLinkAccountViettelPay.failure],
    // Another answer would send a customer with an account to the sign-up, and wait for a code that nobody has sent.
    [checkPhoneNumber.request({ phoneNumber: '0901234567', verificationType: 'Login' }), checkPhoneNumber.failure],
    [requestOtp.request('0901234567'), requestOtp.failure],
    [login.request(), login.failure],
  ] as const;
  for (const [question, failure] of asked) {
    app.dispatch(question);
    expect((await app.next<ReturnType<typeof failure>>(failure)).payload).toBe(CommonError.UNREADABLE_ANSWER);
  }
});

test('an order is cancelled, though the answer doesn’t say so', async () => {
  const app = await startApp({ as: 'minh' });
  const { id: orderId } = addOrder(sketchOrder('minh', { merchantId: 'pho-hai-ba', dishes: '0x2', payment: { method: 'CASH' } }));
  alerts.press = () => 1;
  changeAnswer(`/${orderId}`, nothing);
  app.dispatch(cancelOrder.request({ orderId }));
  await app.next(cancelOrder.failure);
  await app.next(getOrder.success);
  expect([selectCurrentOrder(app.getState(), orderId)?.status, alerts.shown.length]).toEqual(['CANCELED', 2]);
});
