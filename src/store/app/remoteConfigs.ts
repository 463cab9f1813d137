/*
 * Reads the remote configuration from the `appScreen` state and supplies defaults for missing
 * values. Single values mostly go through the `remote` factory, which replaces only null and
 * undefined, so a configured false, 0 or empty string is kept. Values that are used together are
 * grouped in memoized selectors. The A/B tests come from the same configuration, and some are
 * combined with lists of user ids to decide on the payment gateway, recommendations and the kind
 * of baskets.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getCurrentLocale, translate } from '@/i18n/translate';
import type { ABTests, RemoteConfigs } from '@/model/app/remoteConfigs';
import { APPOTA_ANDROID_STORE_LINK, APPOTA_IOS_STORE_LINK } from '@/model/payment/appota';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { selectConfigs } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { isIOS } from '@/utils/system';
import { TIME_HOUR_IN_MS } from '@/utils/time';

export const selectRemoteConfigs = (state: RootState) => state.appScreen.remoteConfigs;

/** A value of the remote configuration, or else the default. */
const remote =
  <Key extends keyof RemoteConfigs, Default>(key: Key, otherwise: Default) =>
  (state: RootState) =>
    (selectRemoteConfigs(state)[key] ?? otherwise) as NonNullable<RemoteConfigs[Key]> | Default;

export const selectHomeName = remote('homeName', '');
/**
 * `Number` also takes a value that arrives as text: "500" becomes 500. The default covers only a
 * missing value, so text that isn't a number gives NaN.
 */
export const selectNearDistanceMeters = (state: RootState) => Number(selectRemoteConfigs(state).nearDistanceMeters ?? 300);
export const selectSortingFilteringParams = remote('sortingFilteringParams', {});
export const selectReferralFeatureFlag = remote('referralFeature', false);
export const selectCacheRecommendDishTimeout = remote('cacheRecommendDishTimeout', TIME_HOUR_IN_MS);
export const selectIsShowOpportunity = remote('isShowOpportunity', false);
export const selectNcrVisibleThreshold = remote('ncr_visible_threshold', 0.5);
export const selectNcrImpressionThrottleTimeMs = remote('ncr_impression_throttle_time_ms', 2000);
/** Searches that begin with one of these are reported to marketing; an empty one stands for every search. */
export const selectBrazeEventSearchPrefixsFlag = createSelector([remote('brazeEventSearchPrefixs', '')], (prefixes) => String(prefixes).split(','));

/**
 * Memoized, because a fresh object at each call would look like a change to `useSelector`.
 * `defaultThumbnail` has no default and can be undefined.
 */
export const selectGroupOrderFirebaseConfigs = createSelector([selectRemoteConfigs], (configs) => ({
  intervalRefresh: configs.groupOrderIntervalRefresh ?? 30_000,
  showLoading: configs.groupOrderShowLoading ?? true,
  isNew: configs.groupOrderIsNew ?? false,
  useOneLink: configs.groupOrderUseOneLink ?? false,
  defaultThumbnail: configs.groupOrderDefaultThumbnail,
  isEnabled: configs.groupOrderIsEnabled ?? true,
}));

export const selectMultiBasketsFirebaseConfigs = createSelector([selectRemoteConfigs], (configs) => ({
  showTooltip: configs.multiBasketsOnboardTooltip ?? false,
  maxCount: configs.multiBasketsOnboardTooltipCount ?? 5,
}));

/**
 * The locale is an input although the result function doesn't take it: the fallback texts are
 * translated, so they have to be made anew when the language differs.
 */
export const selectApplePayFirebaseConfigs = createSelector([selectRemoteConfigs, getCurrentLocale], (configs) => ({
  applePayOrderWithEnText: configs.applePayOrderWithEnText ?? translate('apple_pay.order_with'),
  applePayOrderWithViText: configs.applePayOrderWithViText ?? translate('apple_pay.order_with'),
  applePayAutoDirectTime: configs.applePayAutoDirectTime ?? 3000,
}));

export const selectLoyaltyDynamicLink = remote('loyaltyHowToEarnCoin', {});
/**
 * Typed as the setting itself, so that the selector's result isn't widened to a union with `{}`
 * and its keys stay readable.
 */
const noPages: NonNullable<RemoteConfigs['loyaltyChallanges']> = {};
export const selectLoyaltyChallengeDynamicLink = remote('loyaltyChallanges', noPages);
/**
 * With `||` an empty link falls back to the built-in one too, not just a missing link.
 */
export const selectAppotaStoreLink = ({ appScreen: { remoteConfigs } }: RootState) =>
  isIOS ? remoteConfigs.appotaStoreLink?.ios || APPOTA_IOS_STORE_LINK : remoteConfigs.appotaStoreLink?.android || APPOTA_ANDROID_STORE_LINK;

const noTests: ABTests = {};
export const getABTest = remote('abTests', noTests);

/** The variants of this customer, for the service: "coupon_swim_enabled=true,multi_baskets_enabled=false". A header takes plain letters only. */
export const selectAbTestForXhrHeader = createSelector([getABTest], (tests) =>
  Object.entries(tests)
    .map(([key, value]) => `${key.replace('abTest_', '')}=${value}`)
    .join(',')
    .replace(/[^ -~]+/g, encodeURIComponent),
);

/**
 * An undefined id is on no list, and an undefined list holds nobody.
 */
const isListed = (list: readonly string[] = [], userId?: string) => userId !== undefined && list.includes(userId);

/**
 * A missing variant counts as on; only null and undefined are replaced, so a configured false
 * turns it off.
 */
export const selectAbTestCouponSwim = (state: RootState) => getABTest(state).abTest_coupon_swim_enabled ?? true;

/** Whether card payments go through the OnePay gateway. */
export function selectAbTestOnePayGateway(state: RootState) {
  const { abTest_onepay_gateway_disabled: isDisabled, abTest_onepay_whiteslist: users } = getABTest(state);
  // On unless the flag is exactly true, and the list exempts its users from that. With the flag
  // true and users ["7"], customer "7" gets true and "8" gets false; with the flag missing, both
  // get true.
  return isDisabled !== true || isListed(users, selectUserId(state));
}

export function selectAbTestRecommendMerchant(state: RootState) {
  const { abTest_recommend_merchant: isOn, abTest_recommend_merchant_whitelist: users } = getABTest(state);
  // The other way round from the gateway: a missing flag means off, and the list adds single
  // users.
  return isOn === true || isListed(users, selectUserId(state));
}

/** Whether the customer may keep a basket at several merchants. */
export function selectIsMultiBasketsEnabled(state: RootState) {
  const basket = selectConfigs(state)?.basket;
  // One of the three conditions is enough. `selectBasketLines` and its neighbours read either
  // `newBaskets` or the single `basket` by this answer, so when it changes, they show the dishes
  // of the other state.
  return basket?.enabled === true || getABTest(state).abTest_multi_baskets_enabled === true || isListed(basket?.userWhitelist, selectUserId(state));
}

/** The route on which a dish is looked at and chosen, by the kind of baskets that the customer keeps. */
export const selectDishRoute = (state: RootState) => (selectIsMultiBasketsEnabled(state) ? 'DishNew' : 'Dish');

export function useApplePayOrderWithButtonText() {
  const { applePayOrderWithEnText, applePayOrderWithViText } = useSelector(selectApplePayFirebaseConfigs);
  // Both texts fall back to the same translation, so the choice matters only when the
  // configuration sets at least one of them.
  return getCurrentLocale() === 'vi' ? applePayOrderWithViText : applePayOrderWithEnText;
}
