/*
 * Checks over a wide range of requests that a failure is explained once if the customer pressed
 * something, and not at all if the app asked by itself. The two lists presses and quiet hold the
 * actions, and faults holds the ways in which the network can fail. openApp signs a customer in
 * and adds fail, which sends one action under one fault and returns the messages shown. findBusy
 * compares the store before and after, so that no loading flag is left behind, also when the
 * customer signs out in the middle of a request.
 */
import type { Action } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as toasts } from '@/platform/messages/toast';
import {
  deleteAccount,
  getCredentialsSuccess,
  getMe,
  getMyStatus,
  logoutSuccess,
  updateInformationSharingSettings,
  updateUser,
  verifyEmail,
} from '@/store/account/actions';
import { addUserAddress, deleteUserAddress, getPlaceDetail } from '@/store/address/actions';
import { checkDeviceId, refreshInfosRelatedAddress, updateAddress } from '@/store/app/actions';
import { pressed } from '@/store/asyncAction';
import { getLatestData, getListBaskets, removeSelectedCarts } from '@/store/basket/actions';
import { checkCoupon, claimVizaRirCoupon, getCoupons, refreshCoupons } from '@/store/coupon/actions';
import { createGroupOrder, getGroupOrder, joinGroupOrder } from '@/store/groupOrder/actions';
import { getHome, refreshHome } from '@/store/home/actions';
import { getLoyaltyProfiles, getReward } from '@/store/loyalty/actions';
import { getMerchant, requestSetFavoriteMerchant } from '@/store/merchant/actions';
import { cancelOrder, confirmSelfPickedOrder, getNativeAds, getOngoingOrderList, getOrder, putCancelReason } from '@/store/order/actions';
import {
  addICCardLink,
  cancelPaymentProcessing,
  deleteUserCard,
  getLinkAccountMomo,
  getLinkAccountViettelPay,
  getSavedPayments,
} from '@/store/payment/actions';
import { reportMerchantReview, showReviewFromOrderHistory, submitRiderReview } from '@/store/review/actions';
import { openSession } from '../../service/account/account';
import { network } from '../../service/desk';

const home = { address: '2 Hải Triều', lat: 10.7717, lng: 106.7044 };
const orderId = 'order';
const visa = { id: 'visa', cardNo: '**** 1111', payType: 'IC', gateway: 'ONEPAY' } as const;
const merchantId = 'pho-hai-ba';

/** What may go wrong with any request, and what a customer reads then. */
const faults = [
  { name: 'no connection', line: { isOffline: true }, words: 'Network connection lost' },
  { name: 'a time-out', line: { delay: 90_000 }, words: 'The connection is having a problem' },
  { name: '403', line: { failure: '403' }, words: 'ZORBIN is busy' },
  { name: '404', line: { failure: '404' }, words: 'ZORBIN is busy' },
  { name: '500', line: { failure: '500' }, words: 'ZORBIN is busy' },
];

/** All flags in the store that say that something is under way. */
function findBusy(state: object, path = ''): string[] {
  return Object.entries(state).flatMap(([name, value]) => {
    // Goes by the end of the name: a true auth.isLoading is reported under that path, while a true
    // flag with another ending is left out. A new kind of busy flag needs its ending added here,
    // or the tests overlook it.
    if (value === true) return /(Loading|Awaited|Ordering|Refreshing|Mailing|Cancel\w*|Changing)$/i.test(name) ? [`${path}${name}`] : [];
    // Arrays are walked too, with the index as part of the path.
    return typeof value === 'object' && value !== null ? findBusy(value, `${path}${name}.`) : [];
  });
}

async function openApp() {
  const app = await startApp({ as: 'minh' });
  // An address and a loaded home screen come first, while the network still works, so the actions
  // below meet an app in normal use.
  app.dispatch(updateAddress({ address: home, eventType: 'search' }));
  app.dispatch(getHome.request({ position: DEFAULT_LOCATION, isFirst: false }));
  await app.skip(3000);

  /** All that a customer reads while one request after another fails in the same way. */
  async function fail(line: object, action: Action) {
    // Cleared in place, because the fakes keep writing to these same arrays.
    alerts.shown.length = 0;
    toasts.shown.length = 0;
    // The defaults come before line, so a fault of the last round doesn't linger: after 'no
    // connection' the next round is online again.
    Object.assign(network.state, { isOffline: false, delay: 0, failure: 'none' }, line);
    const idle = findBusy(app.getState());
    app.dispatch(action);
    await app.skip(2000);
    await app.skip(60_000);
    // Reads from right to left: each flag that is busy now must have been busy before the action.
    // Flags that have gone down meanwhile are no failure.
    expect(idle).toEqual(expect.arrayContaining(findBusy(app.getState())));
    // A question that comes first isn't the answer.
    return [...alerts.shown.filter(({ buttons = [] }) => buttons.length < 2).map(({ message }) => message), ...toasts.shown];
  }
  return { ...app, fail };
}

/**
 * ownWords, where given, replaces the general words for all the faults. pressed marks an action as
 * the customer's own: removeSelectedCarts and getOrder stand here with it, and in quiet without
 * it.
 */
const presses: readonly [press: string, action: Action, ownWords?: string][] = [
  ['delete the account', deleteAccount.request()],
  ['mail to confirm the address', verifyEmail.request()],
  ['what may be shared', updateInformationSharingSettings.request({ 'pho-hai-ba': false })],
  ['save the profile', updateUser.request({ name: 'Lan' })],
  ['save an address', addUserAddress.request(home)],
  ['delete an address', deleteUserAddress.request('home')],
  ['choose a place', getPlaceDetail.request({ placeId: 'ben-thanh', mainAddress: '', secondaryAddress: '' }), 'This address'],
  ['like a merchant', requestSetFavoriteMerchant.request({ merchantId, isFavorite: true })],
  ['clear a basket', pressed(removeSelectedCarts.request({ merchantIds: [merchantId] }))],
  ['use a coupon', checkCoupon.request({ code: 'HAIBA20' })],
  ['save a deal', claimVizaRirCoupon.request({ eventId: 'vip-month', rewardId: 'deal', remaining: 1 }), 'The coupon wasn’t saved'],
  ['fetch a reward', getReward('stamps'), 'Something went wrong'],
  ['start a group order', createGroupOrder.request({ merchantId })],
  ['join a group order', joinGroupOrder.request({ merchantId, hostId: 'minh', cartId: 'cart' })],
  ['cancel an order', cancelOrder.request({ orderId })],
  ['say why', putCancelReason({ orderId, reason: 'Too late' })],
  ['fetched it', confirmSelfPickedOrder({ orderId })],
  ['give up a payment', cancelPaymentProcessing.request(orderId)],
  ['delete a card', deleteUserCard.request(visa)],
  ['add a card', addICCardLink.request()],
  ['link MoMo', getLinkAccountMomo.request()],
  ['link Viettel Money', getLinkAccountViettelPay.request()],
  ['pull home', refreshHome()],
  ['pull the baskets', pressed(getLatestData())],
  ['pull the coupons', refreshCoupons(merchantId)],
  ['read an order anew', pressed(getOrder.request({ orderId }))],
  ['rate a past order', showReviewFromOrderHistory({ orderId })],
  ['send a rating', submitRiderReview.request({ orderId, rider: { rate: 5, reason: [], note: '' } })],
  ['report a review', reportMerchantReview.request('review')],
];

/** What a customer doesn't ask for, or sees on the screen itself. */
const quiet = [
  getMe.request(),
  getMyStatus(),
  checkDeviceId(),
  refreshInfosRelatedAddress(),
  getListBaskets.request(),
  removeSelectedCarts.request({ merchantIds: [merchantId] }),
  getGroupOrder.request(null),
  getCoupons.request(merchantId),
  getOrder.request({ orderId }),
  getOngoingOrderList.request(),
  getNativeAds.request(),
  getSavedPayments.request(),
  getLoyaltyProfiles.request(),
  getMerchant.request(merchantId),
];

test.each(presses)('a failed press is explained once: %s', async (_, action, ownWords) => {
  const app = await openApp();
  for (const { name, line, words } of faults) {
    // The array must hold exactly one message, so both silence and a second alert fail the test.
    // The name of the fault is compared only to show up in the report.
    expect([name, await app.fail(line, action)]).toEqual([name, [expect.stringContaining(ownWords ?? words)]]);
  }
});

test('a request that the customer hasn’t pressed fails without an alert', async () => {
  const app = await openApp();
  for (const { name, line } of faults) {
    // One app goes through all the combinations, so a message that came late would be counted
    // against a later action.
    for (const question of quiet) expect([name, question.type, await app.fail(line, question)]).toEqual([name, question.type, []]);
  }
});

test('nothing stays busy for a customer who signs out meanwhile', async () => {
  const app = await openApp();
  app.dispatch(logoutSuccess());
  await app.settle();
  // Taken while signed out, since that is the state to which each round below returns.
  const idle = findBusy(app.getState());
  for (const action of [...presses.map(([, pressed]) => pressed), ...quiet]) {
    // Each round needs a session of its own, because the last one ended with a sign-out. The 3
    // seconds let the sign-in finish before the network is slowed down.
    app.dispatch(getCredentialsSuccess(openSession('minh')));
    await app.skip(3000);
    // With a second of delay the request is still open when logoutSuccess comes. The delay then
    // goes back to 0 for the next sign-in, and the 3 seconds leave time for the late answer.
    network.state.delay = 1000;
    app.dispatch(action);
    await app.settle();
    app.dispatch(logoutSuccess());
    network.state.delay = 0;
    await app.skip(3000);
    // action.type is in both arrays, so it never decides the result, but a failure names the
    // action that left a flag up.
    expect([action.type, ...idle]).toEqual(expect.arrayContaining([action.type, ...findBusy(app.getState())]));
  }
});
