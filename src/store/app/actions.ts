import { createAction } from '@reduxjs/toolkit';
import type { AddressEventType, SectionAddress } from '@/model/address/address';
import type { TrackingEvent } from '@/model/app/analytics';
import type { AppLaunchState, AppStateTypes, ServiceAvailability, WaitingLink } from '@/model/app/appState';
import type { AdBannerItem, InboxCardItem } from '@/model/app/contentCard';
import type { HintFlagEnum, TooltipFlagsType } from '@/model/app/guideFlags';
import type { PermissionStatus } from '@/model/app/permission';
import type { RemoteConfigs } from '@/model/app/remoteConfigs';
import type { SearchSuggestions, ServerConfigs } from '@/model/app/serverConfigs';
import type { PhonePosition } from '@/model/coordinates';
import type { Failure } from '@/model/errors';
import type { PaymentMethodTypes, SavedCard } from '@/model/payment/method';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import { asyncAction } from '@/store/asyncAction';

// Launch
export const readyToLaunch = createAction('[APP] HANDLE_READY_TO_LAUNCH');
export const retryAppReadyToLaunch = createAction('[APP] RETRY_APP_READY_TO_LAUNCH');
export const appReadyToLaunchStateChanged = createAction<{ readonly state: AppLaunchState; readonly error: Failure | null }>(
  '[APP] HANDLE_APP_LAUNCH_STATE_CHANGED',
);
export const setI18nConfig = createAction('[APP] SET_I18N_CONFIG');
export const didFinishOnboarding = createAction('[APP] DID_FINISH_ONBOARDING');
export const setHiddenOnBoarding = createAction<boolean>('[APP] SET_HIDDEN_ON_BOARDING');

// Configuration
export const fetchRemoteConfigSuccess = createAction<RemoteConfigs>('[APP] FETCH_REMOTE_CONFIG_SUCCESS');
/** Brings the server configuration, in spite of its name; the remote one comes by `fetchRemoteConfigSuccess`. */
export const setRemoteConfigs = createAction<ServerConfigs>('[APP] SET_REMOTE_CONFIGS');
export const refreshDynamicConfigs = createAction('[APP] REFRESH_DYNAMIC_CONFIGS');
export const setServiceAvailability = createAction<ServiceAvailability>('[APP] SET_SERVICE_AVAILABILITY');
export const refreshServiceAvailability = createAction('[APP] REFRESH_SERVICE_AVAILABILITY');
export const getSearchSuggestionConfig = asyncAction<void, SearchSuggestions>('[APP] GET_SEARCH_SUGGESTION');

// Address and position
export type AddressChange = {
  readonly address: SectionAddress;
  readonly eventType: AddressEventType;
  /** The app chose the address itself. */
  readonly isAutomatic?: boolean;
  readonly reloadHome?: boolean;
  /** Orders went to this place before too, so what depends on it is loaded already. */
  readonly isSamePlace?: boolean;
};
export const updateAddress = createAction('[APP] UPDATE_ADDRESS', (change: AddressChange) => ({
  payload: { isAutomatic: false, reloadHome: true, ...change },
}));
export const refreshInfosRelatedAddress = createAction('[APP] REFRESH_INFOS_RELATED_ADDRESS');
export const requestNewArea = asyncAction<{ readonly lat: number; readonly lng: number }>('[APP] REQUEST_NEW_AREA');
export const setCurrentLocation = createAction<PhonePosition>('[APP] SET_CURRENT_LOCATION');

// Permissions
export const requestGeneralPermission = createAction('[APP] REQUEST_GENERAL_PERMISSIONS');
export const finishOnBoardingPermissionSuggestion = createAction('[APP] FINISH_ONBOARDING_PERMISSION_SUGGESTIONS');
export const checkLocationPermission = createAction('[APP] CHECK_LOCATION_PERMISSION');
export const setLocationPermission = createAction<PermissionStatus>('[APP] SET_LOCATION_PERMISSION');
export const setLocationPermissionHasAsked = createAction<boolean>('[APP] SET_LOCATION_PERMISSION_HAS_ASKED');
export const setHiddenOnBoardingLocationPermission = createAction<boolean>('[APP] SET_HIDDEN_ON_BOARDING_LOCATION_PERMISSION');
export const requestNotificationPermission = createAction('[APP] REQUEST_NOTIFICATION_PERMISSION');
export const setNotificationPermission = createAction<PermissionStatus>('[APP] SET_NOTIFICATION_PERMISSION');
export const setNotificationPermissionHasAsked = createAction<boolean>('[APP] SET_NOTIFICATION_PERMISSION_HAS_ASKED');
export const setHiddenOnBoardingNotificationPermission = createAction<boolean>('[APP] SET_HIDDEN_ON_BOARDING_NOTIFICATION_PERMISSION');
export const checkIDFAPermission = createAction('[APP] CHECK_IDFA_PERMISSION');
export const setIDFAPermission = createAction<PermissionStatus>('[APP] SET_IDFA_PERMISSION');

// App state and navigation
export type AppStateChange = { readonly currentAppState: AppStateTypes; readonly nextAppState: AppStateTypes };
export const handleAppStateChange = createAction<AppStateChange>('[APP] HANDLE_APP_STATE_CHANGE');
export const appStateChange = createAction<AppStateTypes>('[APP] APP_STATE_CHANGE');
export const changeNetworkState = createAction<boolean>('[APP] CHANGE_NETWORK_STATE');
export const changeNavigationState = createAction<{ readonly currentRouteName?: string; readonly previousRouteName?: string }>(
  '[APP] CHANGE_NAVIGATION_STATE',
);
export const checkDeviceId = createAction('[APP] CHECK_DEVICE_ID');

// Links and attribution
export const handleOpenUrl = createAction<WaitingLink>('[APP] HANDLE_OPEN_URL');
export const doneHandleOpenUrl = createAction('[APP] DONE_HANDLE_OPEN_URL');
export const setDeferredDeepLink = createAction<string>('[APP] SET_DEFERRED_DEEP_LINK');
export const resetDeferredDeepLink = createAction('[APP] RESET_DEFERRED_DEEP_LINK');
export const setDeepLinkCampaign = createAction<string>('[APP] SET_DEEP_LINK_CAMPAIGN');
export const setInstallConversionData = createAction<Readonly<Record<string, unknown>>>('[APP] SET_INSTALL_CONVERSION_DATA');

// Messages, chat and events
export const handleUserStateMessage = createAction<readonly ReviewRequestMessage[]>('[APP] HANDLE_USER_STATE_MESSAGE');
export const startCsChatAction = createAction('[APP] START_CS_CHAT');
export const sendEventTracking = createAction<readonly (TrackingEvent | null)[]>('[APP] SEND_EVENT_TRACKING');

// Guides
export const setTooltipStatus = createAction<{ readonly key: TooltipFlagsType; readonly status: boolean }>('[TOOLTIP] SET_TOOLTIP_STATUS');
export const setHintStatus = createAction<{ readonly key: HintFlagEnum; readonly status: boolean }>('[TOOLTIP] SET_HINT_STATUS');

// Payment
export const updatePaymentMethod = createAction<{ readonly paymentMethod: PaymentMethodTypes; readonly paymentCard?: SavedCard | null }>(
  '[APP] UPDATE_PAYMENT_METHOD',
);

// Marketing
/** Succeeds once the actions below have stored the cards. */
export const getContentCards = asyncAction('[CONTENTCARD] GET_CONTENTCARDS');
export const setContentCards = createAction<readonly InboxCardItem[]>('[CONTENTCARD] SET_CONTENTCARDS');
export const setNewInboxCardCount = createAction<number>('[CONTENTCARD] SET_NEW_INBOX_CARD_COUNT');
export const setAdBannerCards = createAction<readonly AdBannerItem[]>('[CONTENTCARD] SET_AD_BANNER_CARDS');
/** These two take a card's id. */
export const contentCardViewed = createAction<string>('[CONTENTCARD] SET_CONTENTCARD_VIEWED');
export const contentCardClicked = createAction<string>('[CONTENTCARD] SET_CONTENTCARD_CLICKED');
/** Takes the time at which the customer closed it, in milliseconds. */
export const removeTurnOnNotificationBadge = createAction<number>('[CONTENTCARD] REMOVE_TURN_ON_NOTIFICATION_BADGE');

/** Calls the address by which an advertiser counts; answers when that was, in milliseconds. */
export const impressAd = asyncAction<string, number>('[AD_MANAGEMENT] IMPRESS_AD', { request: '[AD_MANAGEMENT] IMPRESS_AD_REQUEST' });
export const clickAd = asyncAction<string, number>('[AD_MANAGEMENT] CLICK_AD', { request: '[AD_MANAGEMENT] CLICK_AD_REQUEST' });
