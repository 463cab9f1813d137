/*
 * Turns the service's settings, which may be missing in whole or in part, into values that the app
 * can use at once. Most selectors are made by `setting`, which reads one value and puts a default
 * in place of null or undefined. Selectors that build a new object go through `createSelector`, so
 * they too return the same object until their input changes. Views compare results by identity,
 * which is why defaults are created once and shared.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getOwnText, type Localised } from '@/i18n/ownText';
import { getCurrentLocale, translate } from '@/i18n/translate';
import type { OtpProvider } from '@/model/account/verification';
import type { DeliveryValues, ExpressConfigs, GroupOrderConfigs, ServerConfigs } from '@/model/app/serverConfigs';
import type { ExpressSurchargeId } from '@/model/express/surcharges';
import type { RootState } from '@/store';
import { selectOngoingOrderCount, selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import type { CountryCode } from '@/utils/phoneNumber';

export const selectConfigs = (state: RootState) => state.appScreen.configs;

/**
 * Stands in while no settings have arrived, so the read functions can take the record apart
 * without a check for null.
 */
const noConfigs: ServerConfigs = {};

/** A setting of the service, or the default. The value keeps its identity until new settings come. */
const setting =
  <Value, Default = undefined>(read: (configs: ServerConfigs) => Value, otherwise?: Default) =>
  (state: RootState) =>
    (read(selectConfigs(state) ?? noConfigs) ?? otherwise) as NonNullable<Value> | Default;

/** Pages that don't exist in the customer's language exist in Vietnamese. */
const getOwnLink = (links?: Localised) => getOwnText(links) || links?.vi;

/** Minutes. */
export const DEFAULT_TIME_TO_LEAVE_GO = 15;

/**
 * These defaults are named because several selectors share them or because they would otherwise be
 * created anew on each call. They are handed out as they are, so no caller may change them.
 */
const none: readonly string[] = [];
const noExpress: ExpressConfigs = {};
const home: readonly string[] = ['Home'];
const vietnam: readonly CountryCode[] = ['VN'];
/**
 * Used whole or not at all: when the service sends its own `groupOrder`, fields missing there
 * aren't filled in from here. The same goes for the other defaults that are objects.
 */
const groupOrder: GroupOrderConfigs = {
  enable: false,
  userWhitelist: none,
  limitUsers: 10,
  merchantType: ['MERCHANT'],
  applicableDeliveryType: none,
  timeToLeaveGroup: DEFAULT_TIME_TO_LEAVE_GO,
};

// App and account
export const selectRemoteAppConfigs = setting(({ app }) => app);
/**
 * Without a second argument to `setting`, the answer is undefined when the service doesn't send
 * the value, and callers must allow for that.
 */
export const selectAppMarketLink = setting(({ app }) => app?.appLink);
/**
 * An empty text in the customer's language counts as missing too, because `getOwnLink` falls back
 * with `||`.
 */
export const selectTermsLink = setting(({ app }) => getOwnLink(app?.termsLink));
export const selectPrivacyLink = setting(({ app }) => getOwnLink(app?.privacyLink));
export const selectHelpCenterLink = setting(({ app }) => getOwnLink(app?.helpCenterLink));
export const selectClaimLink = setting(({ app }) => app?.claimLink);
export const selectHelpCenterPhoneNumber = setting(({ help }) => help?.phone, '');
export const selectEnabledCountryCodes = setting(({ enabledCountryCodes }) => enabledCountryCodes, vietnam);
/**
 * Only the exact word "firebase" chooses that provider; a missing, empty or unknown one gives
 * "local".
 */
export const selectAvailableOtpProvider = (state: RootState): OtpProvider =>
  selectConfigs(state)?.otp?.provider === 'firebase' ? 'firebase' : 'local';
/**
 * Uses `||` where `setting` uses `??`, so a delay of 0 also becomes 15 and the countdown never
 * starts at zero.
 */
export const selectInitOtpCountDown = (state: RootState) => selectConfigs(state)?.otp?.delay || 15;
/** "common" for places without a delivery service. */
export const selectCity = setting(({ city }) => city);
/**
 * The empty list is created once, when the module loads, and not per call, so its identity holds.
 */
export const selectOccupationsConfigs = setting(({ occupations }) => occupations, []);
export const selectLimitForSavedAddresses = setting(({ limitForSavedAddresses }) => limitForSavedAddresses, 5);
export const selectServiceAvailableMessage = setting(({ serviceAvailability }) => serviceAvailability);
export const selectCloneAppPackages = setting(({ cloneAppPackages }) => cloneAppPackages, none);

// Search and merchants
export const selectMinimumSearchLength = setting(({ app }) => app?.minimumSearchLength, 2);
export const selectIsSearchAutoComplete = setting(({ search }) => search?.autoComplete, false);
export const selectDrowselSuggestedKeywords = setting(({ search }) => search?.drowsel?.suggestedKeywords, none);
export const selectCanShowRatingFeature = setting(({ merchant }) => merchant?.rating, false);
export const selectMerchantRatingReason = setting(({ merchantRateReasons }) => merchantRateReasons);
export const selectRiderRatingReasonByRate = setting(({ riderRateReasonsByRate }) => riderRateReasonsByRate);

// Baskets and orders
export const selectMaxAllowSingleBaskets = setting(({ basket }) => basket?.countLimit, 10);
export const selectOngoingOrderLimit = setting(({ order }) => order?.ongoingLimit, 3);
/**
 * True as soon as the limit is reached, not only beyond it: with the default of 3, a customer with
 * three running orders gets true, one with two gets false.
 */
export const selectIsExcessOngoingOrderLimit = (state: RootState) => selectOngoingOrderCount(state) >= selectOngoingOrderLimit(state);
export const selectGroupOrderConfigs = setting(({ order }) => order?.groupOrder, groupOrder);
export const selectTransitionScreenDelayInSecond = setting(({ order }) => order?.transitionScreenDelayInSecond, 0);
export const selectCancelReason = setting(({ cancelReason }) => cancelReason);
export const selectPickupCancelReason = setting(({ pickupCancelReason }) => pickupCancelReason);
/**
 * On unless the service turns it off, unlike the other switches here, whose default is off.
 */
export const selectIsCouponActive = setting(({ service }) => service?.coupon?.active, true);
export const selectShowDoorToDoor = setting(({ service }) => service?.doorToDoor?.active, false);
export const selectDoorToDoorConfig = setting(({ service }) => service?.doorToDoor, { active: false, amount: 0 });
/**
 * The record at the top level wins as a whole over the one under `service`; the two aren't merged,
 * so a value found only in the second is lost when both exist.
 */
export const selectDeliveryConfigs = setting(({ delivery, service }) => delivery ?? service?.delivery);
/** How many bulky dishes a basket can hold; infinite when the service sets no limit. */
export const selectMaxHeavyItemQuantity = setting(
  ({ service }) => (service?.heavyItemSurcharge?.active ? service.heavyItemSurcharge.limit : undefined),
  Number.POSITIVE_INFINITY,
);

// Payment, coins, tips and chat
export const selectPaymentConfig = setting(({ payment }) => payment);
export const selectPaymentMethodConfigs = setting(({ payment }) => payment?.method, []);
export const selectStoredCardLimit = setting(({ payment }) => payment?.storedCardLimit, 3);
export const selectLinkedAppLimit = setting(({ payment }) => payment?.linkedAppLimit, 3);
export const selectLinkManualCardConfigs = setting(({ payment }) => payment?.linkCardManual, { enable: false, userWhitelist: none });
export const selectLoyaltyConfigs = setting(({ loyalty }) => loyalty, { enabled: false, userWhitelist: {}, disabledForNonPartner: false });
export const selectRiderTipConfigs = setting(({ riderTip }) => riderTip, {
  newTooltip: false,
  applicableDeliveryType: none,
  limitedAmount: { min: 5000, max: 50000 },
});
export const selectApplicableDeliveryType = setting(({ riderTracking }) => riderTracking?.applicableDeliveryType, none);
export const selectChatConfigs = setting(({ chat }) => chat, { enabled: false, deliveryType: none, sendBird: { appId: '' }, user: undefined });
/** Whether this customer can talk with riders. */
export function selectIsChatEnabled(state: RootState) {
  const { enabled, user } = selectChatConfigs(state);
  // The general switch opens the chat to everyone; the whitelist matters only while it is off.
  // Without a whitelist the answer is false.
  return enabled || (user?.whitelist?.includes(selectUserId(state) ?? '') ?? false);
}
export const selectHippoChatConfigs = setting(({ hippoChat }) => hippoChat, { applicableDeliveryType: none });

// Parcels
export const selectExpressConfigs = setting(({ express }) => express, noExpress);
/** All reasons for a cancelled or failed parcel: given by the customer, the rider or the service. */
export const selectExpressEndReasons = createSelector([selectExpressConfigs], (configs) => [
  ...(configs.userCancelReasons ?? []),
  ...(configs.riderCancelReasons ?? []),
  ...(configs.cancelBookingReasons ?? []),
  ...(configs.failedBookingReasons ?? []),
  ...(configs.systemCancelReasons ?? []),
]);
export const selectExpressPaymentConfig = setting(({ express }) => express?.payment);
export const selectExpressPaymentMethodConfigs = setting(({ express }) => express?.payment?.method, []);
/**
 * Undefined when the settings, the list or the surcharge with this id is missing. With duplicate
 * ids the first one counts.
 */
export const selectExpressSurcharge = (state: RootState, id: ExpressSurchargeId) =>
  selectConfigs(state)?.express?.surcharges?.find((one) => one.id === id);

/** One value of the delivery settings: that of the merchant's type, or else the general one. */
export function selectDeliveryConfigValue(state: RootState, merchantType: string, key: keyof DeliveryValues) {
  const configs = selectDeliveryConfigs(state);
  const own = configs?.[merchantType] as DeliveryValues | undefined;
  // The fallback works per value and not per record: a merchant type that sets only its minimum
  // order still gets the general values for the rest. Zero is a value of its own, so with 20000 in
  // general and 0 for "ZRM", that type gets 0.
  return own?.[key] ?? configs?.[key];
}

/** On which screens the shortcuts to baskets and running orders float. */
export const selectMultiBasketsConfigsForNewHome = createSelector([selectConfigs], (configs) => ({
  showBasketIconOnScreens: configs?.basket?.showBasketIcon?.screens ?? home,
  showOngoingOrdersOnScreens: configs?.basket?.showOngoingOrders?.screens ?? home,
}));

/** What an order says about its cancellation, for each of its statuses. */
export const selectOrderDisclaimerConfigs = createSelector([selectConfigs, getCurrentLocale], (configs, language) => ({
  message: configs?.order?.showDisclaimer?.[language] ?? translate('order_tracking.order_cant_be_cancelled_once_rider_assigned'),
  status: configs?.order?.showDisclaimer?.status ?? ['READY', 'ASSIGNED'],
}));

/**
 * The selector hands out the object held in the settings and not a copy, so the view renders again
 * only when the settings change.
 */
export const useExpressSurcharges = (id: ExpressSurchargeId) => useSelector((state) => selectExpressSurcharge(state, id));
export const useDeliveryConfig = (merchantType: string, key: keyof DeliveryValues) =>
  useSelector((state) => selectDeliveryConfigValue(state, merchantType, key));
