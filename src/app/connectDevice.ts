import type { Store } from '@reduxjs/toolkit';
import { translate } from '@/i18n/translate';
import { selectGroupOrderDeepLinkValue } from '@/model/groupOrder/deepLink';
import { NavigationService } from '@/navigation/NavigationService';
import { getAppState, onAppStateChange } from '@/platform/device/appState';
import { getInitialUrl, onUrl } from '@/platform/device/links';
import { clearPictures, onLowMemory } from '@/platform/device/memory';
import { watchPermissions } from '@/platform/device/permissions';
import { showToast } from '@/platform/messages/toast';
import { watchNetwork } from '@/platform/network/network';
import { exitApp, onBackButton } from '@/platform/screen/backButton';
import { sendEvent } from '@/platform/vendors/analytics';
import { type AttributionLink, initSdk, isOneLink } from '@/platform/vendors/attribution';
import { countMessageAction } from '@/platform/vendors/inAppMessages';
import { captureMessage } from '@/platform/vendors/sentry';
import type { RootState } from '@/store';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import {
  changeNetworkState,
  handleAppStateChange,
  handleOpenUrl,
  readyToLaunch,
  setDeferredDeepLink,
  setInstallConversionData,
} from '@/store/app/actions';

const SECOND_PRESS = 3000;

/** Starts the launch, and from now on reports the phone's events to the store. Returns a function that ends that. */
export function connectDevice({ dispatch, getState }: Store<RootState>) {
  /**
   * Tells a customer who follows an invitation that it is for new customers. A guest may be just signing up with it,
   * and one through which the app was installed can be reported only after the sign-up.
   */
  function openReferral({ isDeferred, data: { referralUserId } }: AttributionLink) {
    if (isDeferred || !referralUserId || !selectUserId(getState())) return;
    setTimeout(() => {
      if (selectIsLoggedIn(getState())) NavigationService.push('Referral', { referralUserId });
    }, 500);
  }

  function receiveUrl(url: string, isInitialized: boolean) {
    if (!isOneLink(url)) dispatch(handleOpenUrl({ url, isInitialized }));
    else if (isInitialized) openForcedLink(url);
    countMessageAction(url, selectUserId(getState()));
  }

  /** The attribution service opens its own links by itself, except this kind of link to a group order. */
  function openForcedLink(link: string) {
    const data = Object.fromEntries(new URLSearchParams(link.split('?')[1]));
    if (!data.af_force_deeplink || data.af_channel !== 'groupOrder' || !data.deep_link_value) return;
    setTimeout(() => dispatch(handleOpenUrl({ url: selectGroupOrderDeepLinkValue(data), isInitialized: true })), 1000);
  }

  let appState = getAppState();
  let lastBackPress = Number.NEGATIVE_INFINITY;

  const endings = [
    initSdk({
      onConversion: (data) => dispatch(setInstallConversionData(data)),
      onDeepLink: openReferral,
      openLink: ({ url, isDeferred }) => dispatch(isDeferred ? setDeferredDeepLink(url) : handleOpenUrl({ url, isInitialized: true })),
    }),
    onUrl((url) => receiveUrl(url, false)),
    onAppStateChange((next) => {
      dispatch(handleAppStateChange({ currentAppState: appState, nextAppState: next }));
      appState = next;
    }),
    // A changed permission is handled like a start of the app: all permissions are read again.
    watchPermissions(() => dispatch(handleAppStateChange({ currentAppState: 'unknown', nextAppState: 'active' }))),
    onLowMemory(() => {
      captureMessage('Low Memory');
      sendEvent('Low Memory');
      void clearPictures();
    }),
    onBackButton(() => {
      if (NavigationService.canGoBack()) return false;
      if (Date.now() - lastBackPress <= SECOND_PRESS) exitApp();
      else showToast(translate('toast_exit_app'), SECOND_PRESS);
      lastBackPress = Date.now();
      return true;
    }),
    watchNetwork((isConnected) => dispatch(changeNetworkState(isConnected))),
  ];
  getInitialUrl().then((url) => url && receiveUrl(url, true));
  dispatch(readyToLaunch());

  return () => {
    for (const end of endings) end();
  };
}
