import type { Store } from '@reduxjs/toolkit';
import type { AuthSession } from '@/model/account/session';
import { NavigationService } from '@/navigation/NavigationService';
import { connectAnalytics } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { countInAppMessage, onInAppMessage, startInAppMessages } from '@/platform/vendors/inAppMessages';
import { fetchRemoteConfigs } from '@/platform/vendors/remoteConfigs';
import { setSentryUser } from '@/platform/vendors/sentry';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import type { RootState } from '@/store';
import { expireRefreshTokenSuccess, getCredentialsSuccess, getMyStatus, login } from '@/store/account/actions';
import { selectIsLoggedIn, selectUser, selectUserId } from '@/store/account/auth';
import { fetchRemoteConfigSuccess, getContentCards, refreshInfosRelatedAddress } from '@/store/app/actions';
import { selectInstallConversionData } from '@/store/app/appScreen';
import { selectCloneAppPackages } from '@/store/app/configs';

/** Connects analytics and crash reporting to the store, and listens to the outside services' events. */
export function connectVendors({ getState, dispatch, subscribe }: Store<RootState>) {
  connectAnalytics({
    getInstallConversionData: () => selectInstallConversionData(getState()),
    getCloneAppPackages: () => selectCloneAppPackages(getState()),
  });

  const refetchRemoteConfigs = () =>
    fetchRemoteConfigs({ isFresh: true })
      .then((configs) => dispatch(fetchRemoteConfigSuccess(configs)))
      .catch(captureException);

  let reportedId: string | undefined;
  function reportCustomer() {
    const user = selectIsLoggedIn(getState()) ? selectUser(getState()) : null;
    if (user?.id === reportedId) return;
    reportedId = user?.id;
    setSentryUser(user && { id: user.id, username: user.name, email: user.email });
  }

  const endings = [
    subscribe(reportCustomer),
    startInAppMessages(),
    onInAppMessage((message) => countInAppMessage(message, selectUserId(getState()))),
    onVendorEvent<AuthSession>('session', (session) => {
      const heldId = selectUserId(getState());
      // Another customer signs in: the last customer's data is removed first, and the screens that show it close.
      if (heldId && heldId !== session.user.id) {
        dispatch(expireRefreshTokenSuccess());
        // On a new phone the questions before home go on.
        if (NavigationService.isOpen('Home')) NavigationService.navigate('Home');
      }
      dispatch(getCredentialsSuccess(session));
      dispatch(login.success(session));
      // Home asks for the running orders only when the customer comes to it.
      dispatch(getMyStatus());
    }),
    onVendorEvent('configs', () => dispatch(refreshInfosRelatedAddress())),
    onVendorEvent('remoteValues', refetchRemoteConfigs),
    onVendorEvent('contentCards', () => dispatch(getContentCards.request())),
  ];
  return () => {
    for (const end of endings) end();
  };
}
