/*
 * Keeps one slice of the store up to date from the actions of several areas, and offers selectors
 * to read it. The reducer mostly copies a payload into one field; links form a queue, and a few
 * actions change two fields together. `toPersist` picks the part that outlives a run, and
 * `fromPersist` lays it over `initialState`, so that the other fields start afresh. The end of a
 * session resets only the payment fields, since the rest belongs to the phone and not to the
 * account.
 */
import { AppLaunchState, AppStateTypes, type ServiceAvailability, type WaitingLink } from '@/model/app/appState';
import { PermissionStatus } from '@/model/app/permission';
import type { RemoteConfigs } from '@/model/app/remoteConfigs';
import type { SearchSuggestions, ServerConfigs } from '@/model/app/serverConfigs';
import type { PhonePosition } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import { PaymentMethodTypes, type SavedCard } from '@/model/payment/method';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import {
  appReadyToLaunchStateChanged,
  appStateChange,
  changeNetworkState,
  doneHandleOpenUrl,
  fetchRemoteConfigSuccess,
  getSearchSuggestionConfig,
  handleOpenUrl,
  resetDeferredDeepLink,
  setCurrentLocation,
  setDeepLinkCampaign,
  setDeferredDeepLink,
  setHiddenOnBoarding,
  setHiddenOnBoardingLocationPermission,
  setHiddenOnBoardingNotificationPermission,
  setIDFAPermission,
  setInstallConversionData,
  setLocationPermission,
  setLocationPermissionHasAsked,
  setNotificationPermission,
  setNotificationPermissionHasAsked,
  setRemoteConfigs,
  setServiceAvailability,
  updatePaymentMethod,
} from '@/store/app/actions';
import { createReducer, set } from '@/store/createReducer';
import { dropLoaded } from '@/store/dropLoaded';
import { getHome, handleHomeLanding } from '@/store/home/actions';
import { pick } from '@/utils/pick';
import { isAndroid } from '@/utils/system';

/** What holds for the whole app: its launch, the phone, what the service allows, and how the next order is paid. */
type AppScreenState = {
  /** For the next order. */
  readonly paymentMethod: PaymentMethodTypes;
  /**
   * Changes together with `paymentMethod`; null when the chosen method came without a card.
   */
  readonly paymentCard: SavedCard | null;
  readonly appLaunchState: AppLaunchState;
  readonly initialError: Failure | null;
  readonly isNetworkConnected: boolean;
  readonly serviceAvailable: ServiceAvailability;
  /** Why the app knows no place to deliver to; null until it has looked for one. */
  readonly placeError: Failure | null;
  readonly currentLocation: PhonePosition | null;
  readonly locationPermission: PermissionStatus;
  readonly notificationPermission: PermissionStatus;
  readonly idfaPermission: PermissionStatus;
  /** Asked during this run of the app. */
  readonly hasAskedLocationPermission: boolean;
  readonly hasAskedNotificationPermission: boolean;
  /** The customer has passed these steps once and for all. */
  readonly hiddenOnboarding: boolean;
  readonly hiddenOnboardingLocationPermission: boolean;
  readonly hiddenOnboardingNotificationPermission: boolean;
  /**
   * Filled by `setRemoteConfigs`, despite that action's name; null until settings have arrived or
   * were restored. The selectors in `configs.ts` read this field.
   */
  readonly configs: ServerConfigs | null;
  /**
   * A second, separate source of settings, filled by `fetchRemoteConfigSuccess`. It starts as an
   * empty record and not as null, so readers can look up a key at once.
   */
  readonly remoteConfigs: RemoteConfigs;
  readonly searchSuggestions: SearchSuggestions | null;
  readonly installConversionData: Readonly<Record<string, unknown>> | null;
  /** Links that wait to be opened, the first one first. */
  readonly deepLinks: readonly WaitingLink[];
  readonly deferredDeepLink: string;
  readonly deepLinkCampaign: string;
  readonly appState: AppStateTypes;
  /**
   * Goes up with every `dropLoaded` and isn't persisted, so it counts within one run of the app.
   */
  readonly timesDropped: number;
};

/**
 * Also the base for `fromPersist` and the source of the payment method after a session ends, so a
 * change here affects restarts and logouts too. On Android notifications start as authorized, so
 * until a permission is set, `selectCanTurnOnNotifications` answers false there and true on other
 * systems.
 */
export const initialState: AppScreenState = {
  paymentMethod: PaymentMethodTypes.CASH,
  paymentCard: null,
  appLaunchState: AppLaunchState.LOADING,
  initialError: null,
  isNetworkConnected: true,
  serviceAvailable: { availability: true, message: '' },
  placeError: null,
  currentLocation: null,
  locationPermission: PermissionStatus.UNDETERMINED,
  notificationPermission: isAndroid ? PermissionStatus.AUTHORIZED : PermissionStatus.UNDETERMINED,
  idfaPermission: PermissionStatus.UNDETERMINED,
  hasAskedLocationPermission: false,
  hasAskedNotificationPermission: false,
  hiddenOnboarding: false,
  hiddenOnboardingLocationPermission: false,
  hiddenOnboardingNotificationPermission: false,
  configs: null,
  remoteConfigs: {},
  searchSuggestions: null,
  installConversionData: null,
  deepLinks: [],
  deferredDeepLink: '',
  deepLinkCampaign: '',
  appState: AppStateTypes.active,
  timesDropped: 0,
};

/** The app's own links are much shorter; parsing a longer one would only keep the phone busy. */
const LONGEST_LINK = 4000;

export const appScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(appReadyToLaunchStateChanged, (state, { payload }) => {
      state.appLaunchState = payload.state;
      // Written on each launch change, so an error from an earlier launch state doesn't outlast
      // the move to the next one.
      state.initialError = payload.error;
    })
    .addCase(setHiddenOnBoarding, set('hiddenOnboarding'))
    .addCase(setHiddenOnBoardingLocationPermission, set('hiddenOnboardingLocationPermission'))
    .addCase(setHiddenOnBoardingNotificationPermission, set('hiddenOnboardingNotificationPermission'))
    .addCase(setRemoteConfigs, set('configs'))
    .addCase(fetchRemoteConfigSuccess, set('remoteConfigs'))
    .addCase(getSearchSuggestionConfig.success, set('searchSuggestions'))
    .addCase(setServiceAvailability, set('serviceAvailable'))
    .addCase(changeNetworkState, set('isNetworkConnected'))
    .addCase(appStateChange, set('appState'))
    .addCase(handleHomeLanding, (state) => {
      // Landing on home forgets the earlier failure, so the screen doesn't show an old reason
      // while a place is looked for again.
      state.placeError = null;
    })
    .addCase(getHome.failure, (state, { payload, meta: { question } }) => {
      // Only a request that had no position says something about the missing place. When home
      // fails for a known position, the place isn't the problem and `placeError` stays as it was.
      if (!question.position) state.placeError = payload;
    })
    .addCase(setCurrentLocation, set('currentLocation'))
    .addCase(setLocationPermission, set('locationPermission'))
    .addCase(setLocationPermissionHasAsked, set('hasAskedLocationPermission'))
    .addCase(setNotificationPermission, set('notificationPermission'))
    .addCase(setNotificationPermissionHasAsked, set('hasAskedNotificationPermission'))
    .addCase(setIDFAPermission, set('idfaPermission'))
    .addCase(setInstallConversionData, set('installConversionData'))
    .addCase(handleOpenUrl, (state, { payload }) => {
      // A link of exactly 4000 characters still joins the end of the queue; one of 4001 is
      // dropped, and the state stays unchanged.
      if (payload.url.length <= LONGEST_LINK) state.deepLinks = [...state.deepLinks, payload];
    })
    .addCase(doneHandleOpenUrl, (state) => {
      // Removes the oldest link, so this action must come once for each queued link, after that
      // link was handled. A second one for the same link would discard the next in line: from [a,
      // b], one call leaves [b] and two leave none. On an empty queue nothing happens.
      state.deepLinks = state.deepLinks.slice(1);
    })
    .addCase(setDeferredDeepLink, set('deferredDeepLink'))
    .addCase(resetDeferredDeepLink, (state) => {
      state.deferredDeepLink = '';
    })
    .addCase(setDeepLinkCampaign, set('deepLinkCampaign'))
    .addCase(dropLoaded, (state) => {
      // A counter, not a flag: each drop gives a new value, so a reader can notice the second drop
      // as well as the first.
      state.timesDropped += 1;
    })
    .addCase(updatePaymentMethod, (state, { payload }) => {
      state.paymentMethod = payload.paymentMethod;
      // A method without a card clears the earlier card, so a change from a saved card to cash
      // doesn't leave that card behind.
      state.paymentCard = payload.paymentCard ?? null;
    })
    .addCases(sessionEnds, (state) => {
      // The card must go along with the method, or the next customer on this phone would find the
      // last one's card chosen.
      state.paymentMethod = initialState.paymentMethod;
      state.paymentCard = null;
    });
});

/** What survives a restart. */
export const toPersist = (state: AppScreenState) =>
  pick(state, [
    'paymentMethod',
    'hiddenOnboarding',
    'paymentCard',
    'configs',
    'hiddenOnboardingLocationPermission',
    'hiddenOnboardingNotificationPermission',
    'remoteConfigs',
  ]);

/**
 * Partial, because a record stored before a field was added lacks that field.
 */
type Stored = Partial<ReturnType<typeof toPersist>>;

/**
 * A field missing from the record keeps its initial value. The card and both kinds of settings are
 * taken only when they have keys: a stored `{}` for the card would otherwise pass for a chosen
 * card, as it isn't null. To keep a new field across restarts, add it to the list in `toPersist`;
 * this function then takes it over by itself.
 */
export const fromPersist = ({ paymentCard, configs, remoteConfigs, ...others }: Stored): AppScreenState => ({
  ...initialState,
  ...others,
  ...(isFilled(paymentCard) && { paymentCard }),
  ...(isFilled(configs) && { configs }),
  ...(isFilled(remoteConfigs) && { remoteConfigs }),
});

/**
 * Null, undefined and `{}` all count as empty. A record with one key is filled, whatever the value
 * of that key.
 */
const isFilled = (record: object | null | undefined) => Object.keys(record ?? {}).length > 0;

export const selectAppLaunchState = (state: RootState) => state.appScreen.appLaunchState;
export const selectPlaceError = (state: RootState) => state.appScreen.placeError;
export const selectInitialError = (state: RootState) => state.appScreen.initialError;
export const selectAppState = (state: RootState) => state.appScreen.appState;
/** How often loaded records were removed, see `dropLoaded`. */
export const selectTimesDropped = (state: RootState) => state.appScreen.timesDropped;
export const selectIsNetworkConnected = (state: RootState) => state.appScreen.isNetworkConnected;
export const selectIsServiceAvailable = (state: RootState) => state.appScreen.serviceAvailable.availability;
/**
 * Turns null into undefined, so the result fits optional parameters and fields.
 */
export const selectCurrentLocation = (state: RootState) => state.appScreen.currentLocation ?? undefined;
export const selectLocationPermission = (state: RootState) => state.appScreen.locationPermission;
export const selectNotificationPermission = (state: RootState) => state.appScreen.notificationPermission;
/** Whether notifications are off, and the customer can turn them on. */
export function selectCanTurnOnNotifications(state: RootState) {
  const permission = selectNotificationPermission(state);
  // A permission not asked for yet counts as off too, and so does a refused one. Only an
  // unavailable permission is left out, as there is nothing to turn on.
  return permission !== PermissionStatus.AUTHORIZED && permission !== PermissionStatus.UNAVAILABLE;
}
export const selectIDFAPermission = (state: RootState) => state.appScreen.idfaPermission;
export const selectHasAskedLocationPermission = (state: RootState) => state.appScreen.hasAskedLocationPermission;
export const selectHasAskedNotificationPermission = (state: RootState) => state.appScreen.hasAskedNotificationPermission;
/**
 * Tells only about the completed steps; a signed-in customer counts as past them as well, which
 * `selectIsPastOnboarding` adds.
 */
export const selectHiddenOnboarding = (state: RootState) => state.appScreen.hiddenOnboarding;
/** Whether the app begins at home. */
export const selectIsPastOnboarding = (state: RootState) => selectHiddenOnboarding(state) || selectIsLoggedIn(state);
export const selectIsHiddenOnboardingLocationPermission = (state: RootState) => state.appScreen.hiddenOnboardingLocationPermission;
export const selectIsHiddenOnboardingNotificationPermission = (state: RootState) => state.appScreen.hiddenOnboardingNotificationPermission;
export const selectDeepLinks = (state: RootState) => state.appScreen.deepLinks;
export const selectDeferredDeepLink = (state: RootState) => state.appScreen.deferredDeepLink;
export const selectDeepLinkCampaign = (state: RootState) => state.appScreen.deepLinkCampaign;
export const selectInstallConversionData = (state: RootState) => state.appScreen.installConversionData;
export const selectAppPaymentMethod = (state: RootState) => state.appScreen.paymentMethod;
export const selectPaymentCard = (state: RootState) => state.appScreen.paymentCard;

/** Keywords to search for on home ("DEFAULT") or on the home of another kind of merchants. */
export function selectDefaultSearchSuggestions(state: RootState, subHomeType = 'DEFAULT') {
  const suggestions = state.appScreen.searchSuggestions;
  // Just these two kinds go without the general keywords: for them the second lookup uses their
  // name in capitals, for the others it uses "default".
  const key = subHomeType === 'ZRM' || subHomeType === 'ZRK' ? subHomeType : 'default';
  // "ZRM" looks under "zrm", then "ZRM", and ends with no keywords; another type such as "ABC"
  // looks under "abc", then "default". An empty list counts as found and stops the search, because
  // `??` passes over only null and undefined.
  return suggestions?.[subHomeType.toLowerCase()] ?? suggestions?.[key] ?? noKeywords;
}
/**
 * One shared list, so that the selector returns the same object each time and views don't render
 * again for nothing.
 */
const noKeywords: readonly string[] = [];
