import type { Store } from '@reduxjs/toolkit';
import type { AuthSession } from '@/model/account/session';
import { connectAnalytics } from '@/platform/vendors/analytics';
import { captureException } from '@/platform/vendors/crashReports';
import { countInAppMessage, onInAppMessage, startInAppMessages } from '@/platform/vendors/inAppMessages';
import { fetchRemoteConfigs } from '@/platform/vendors/remoteConfigs';
import { setSentryUser } from '@/platform/vendors/sentry';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import type { RootState } from '@/store';
import { expireRefreshTokenSuccess, getCredentialsSuccess, login } from '@/store/account/actions';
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
      // Another customer signs in: the last customer's data is removed first.
      if (heldId && heldId !== session.user.id) dispatch(expireRefreshTokenSuccess());
      dispatch(getCredentialsSuccess(session));
      dispatch(login.success(session));
    }),
    onVendorEvent('configs', () => dispatch(refreshInfosRelatedAddress())),
    onVendorEvent('remoteValues', refetchRemoteConfigs),
    onVendorEvent('contentCards', () => dispatch(getContentCards.request())),
  ];
  return () => {
    for (const end of endings) end();
  };
}
