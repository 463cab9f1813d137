/*
 * Checks the selectors for the service's settings and for the remote values against a store built
 * from the real reducers, and the payment methods that follow from a list of entries. Each state
 * comes from dispatching one record onto the same start, so cases don't influence each other. The
 * tables cover mainly the borders: missing records, zeros, empty texts and customers named in a
 * whitelist.
 */
import { type Action, combineReducers } from '@reduxjs/toolkit';
import { beforeEach, expect, test } from 'vitest';
import * as home from '@/app/areas/home';
import { setLanguage } from '@/i18n/translate';
import type { ABTests, RemoteConfigs } from '@/model/app/remoteConfigs';
import type { PaymentMethodConfig, ServerConfigs } from '@/model/app/serverConfigs';
import { getExpressPaymentMethodInfos, getPaymentMethodInfos } from '@/model/payment/offers';
import type { RootState } from '@/store';
import { setMe } from '@/store/account/actions';
import { fetchRemoteConfigSuccess, setRemoteConfigs } from '@/store/app/actions';
import * as configs from '@/store/app/configs';
import * as remoteConfigs from '@/store/app/remoteConfigs';

// With English set, the terms link that exists only under `vi` shows the fallback to Vietnamese.
beforeEach(() => setLanguage('en'));

/**
 * The combined reducer knows just the slices of `home.reducers`; the cast lets its result go to
 * selectors that ask for the whole `RootState`.
 */
const rootReducer = combineReducers(home.reducers) as unknown as (state: RootState | undefined, action: Action) => RootState;
/**
 * The customer "lan" is signed in throughout, and the whitelists below name or omit this id on
 * purpose.
 */
const start = rootReducer(undefined, setMe({ id: 'lan' }));
const withServer = (record: ServerConfigs) => rootReducer(start, setRemoteConfigs(record));
const withRemote = (record: RemoteConfigs) => rootReducer(start, fetchRemoteConfigSuccess(record));
const withTests = (abTests: ABTests) => withRemote({ abTests });

// Each row holds a selector, the service's settings and the expected answer. A zero isn't treated
// alike everywhere: an OTP delay of 0 gives the default 15, while a basket limit of 0 stays 0, and
// a merchant type's minimum of 0 beats the general 20000.
test.each<[(state: RootState) => unknown, ServerConfigs, unknown]>([
  [configs.selectMinimumSearchLength, {}, 2],
  [configs.selectMinimumSearchLength, { app: { minimumSearchLength: 3 } }, 3],
  [configs.selectAvailableOtpProvider, { otp: { provider: '' } }, 'local'],
  [configs.selectInitOtpCountDown, { otp: { delay: 0 } }, 15],
  [configs.selectMaxAllowSingleBaskets, { basket: { countLimit: 0 } }, 0],
  [configs.selectMaxHeavyItemQuantity, {}, Number.POSITIVE_INFINITY],
  [configs.selectMaxHeavyItemQuantity, { service: { heavyItemSurcharge: { active: false, limit: 2 } } }, Number.POSITIVE_INFINITY],
  [configs.selectMaxHeavyItemQuantity, { service: { heavyItemSurcharge: { active: true, limit: 2 } } }, 2],
  [configs.selectTermsLink, { app: { termsLink: { vi: 'https://zorbin.example/dieu-khoan' } } }, 'https://zorbin.example/dieu-khoan'],
  [(state) => configs.selectDeliveryConfigValue(state, 'ZRM', 'minimumOrderAmount'), { delivery: { minimumOrderAmount: 20000 } }, 20000],
  [
    (state) => configs.selectDeliveryConfigValue(state, 'ZRM', 'minimumOrderAmount'),
    { service: { delivery: { minimumOrderAmount: 20000, ZRM: { minimumOrderAmount: 0 } } } },
    0,
  ],
])('%o of %o', (select, record, answer) => {
  expect(select(withServer(record))).toEqual(answer);
});

test('answers keep their identity, so that views rest until the settings change', () => {
  const state = withServer({ basket: { showBasketIcon: { screens: [] } } });
  // Another customer makes a new root state but leaves the settings alone, so a selector that
  // built a fresh object on each call would fail the `toBe` below.
  const later = rootReducer(state, setMe({ id: 'minh' }));
  for (const select of [configs.selectGroupOrderConfigs, configs.selectMultiBasketsConfigsForNewHome, configs.selectOrderDisclaimerConfigs]) {
    expect(select(later)).toBe(select(state));
  }
  // An empty list is an answer of its own and means no screens; only the missing list falls back
  // to Home.
  expect(configs.selectMultiBasketsConfigsForNewHome(state)).toEqual({ showBasketIconOnScreens: [], showOngoingOrdersOnScreens: ['Home'] });
});

test('experiments follow the remote values, and name the customers who get them anyway', () => {
  expect(remoteConfigs.selectAbTestOnePayGateway(start)).toBe(true);
  expect(remoteConfigs.selectAbTestOnePayGateway(withTests({ abTest_onepay_gateway_disabled: true }))).toBe(false);
  // The whitelist wins over the switch that turns the gateway off for the others.
  expect(remoteConfigs.selectAbTestOnePayGateway(withTests({ abTest_onepay_gateway_disabled: true, abTest_onepay_whiteslist: ['lan'] }))).toBe(true);
  expect(remoteConfigs.selectIsMultiBasketsEnabled(start)).toBe(false);
  // This whitelist comes from the service's settings and not from the remote values, hence
  // `withServer`.
  expect(remoteConfigs.selectIsMultiBasketsEnabled(withServer({ basket: { userWhitelist: ['lan'] } }))).toBe(true);
});

test('a wallet that the phone doesn’t have is found in the store, also when the service names no page for it', () => {
  // Both links are present but empty, so a fallback that looked only for null or undefined would
  // fail here.
  expect(remoteConfigs.selectAppotaStoreLink(withRemote({ appotaStoreLink: { android: '', ios: '' } }))).toMatch(/^https:/);
});

test('the service hears of the variants in a header that can be sent', () => {
  expect(remoteConfigs.selectAbTestForXhrHeader(start)).toBe('');
  const state = withTests({ abTest_coupon_swim_enabled: true, abTest_onepay_whiteslist: ['lan', 'thảo\n'] });
  // The `abTest_` prefix goes, and commas join both the variants and the names in a list. Letters
  // outside ASCII and the line break are percent-encoded, since a header can't carry a raw line
  // break: "ả" becomes %E1%BA%A3 and "\n" becomes %0A.
  expect(remoteConfigs.selectAbTestForXhrHeader(state)).toBe('coupon_swim_enabled=true,onepay_whiteslist=lan,th%E1%BA%A3o%0A');
});

const card = { name: 'CARD', isVisible: true } as const;
const onePayCard = { name: 'ONEPAY_CC', isVisible: true } as const;
const applePay = { name: 'ONEPAY_AP', isVisible: true, userWhitelist: ['minh'] } as const;

// The last two columns are the methods at checkout and for parcels, from the same entries. Cash
// appears by itself only when nothing is configured; when entries exist but all are hidden, the
// list stays empty.
test.each<[string, readonly PaymentMethodConfig[], { isOnePay: boolean }, string[], string[]]>([
  ['nothing configured', [], { isOnePay: true }, ['CASH'], ['CASH']],
  ['everything hidden', [{ name: 'MOMO' }], { isOnePay: true }, [], []],
  ['cards through OnePay', [card, onePayCard], { isOnePay: true }, ['DC', 'ONEPAY_CC'], ['DC', 'ONEPAY_CC']],
  ['cards without OnePay', [card, onePayCard], { isOnePay: false }, ['DC', 'IC'], ['DC', 'IC']],
  ['Napas for this customer', [card, { name: 'ZALOPAY_NAPAS', userWhitelist: ['lan'] }], { isOnePay: true }, ['ZALOPAY_NAPAS'], ['DC']],
  ['Apple Pay kept for another customer', [applePay], { isOnePay: true }, ['ONEPAY_AP'], []],
])('payment methods: %s', (_, entries, { isOnePay }, atCheckout, forParcels) => {
  // Apple Pay is on the phone in each row, so its absence for parcels in the last row comes from
  // the whitelist, which names "minh" and not "lan".
  const circumstances = { userId: 'lan', isOnePay, hasApplePay: true };
  expect(getPaymentMethodInfos(entries, circumstances)).toEqual(atCheckout);
  expect(getExpressPaymentMethodInfos(entries, circumstances)).toEqual(forParcels);
});
