import { useEffect, useEffectEvent } from 'react';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { PermissionStatus } from '@/model/app/permission';
import { sendEvent } from '@/platform/vendors/analytics';
import { finishOnBoardingPermissionSuggestion, requestNotificationPermission, setHiddenOnBoardingNotificationPermission } from '@/store/app/actions';
import { selectHasAskedNotificationPermission, selectNotificationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { PermissionReminder } from './PermissionReminder';

/** Asks for the permission to send notifications. Continues after any answer. */
export function NotificationPermissionCheckingScreen() {
  const dispatch = useDispatch();
  const permission = useSelector(selectNotificationPermission);
  const hasAsked = useSelector(selectHasAskedNotificationPermission);

  const finish = useEffectEvent(() => {
    dispatch(setHiddenOnBoardingNotificationPermission(true));
    dispatch(finishOnBoardingPermissionSuggestion());
    sendEvent('Onboarding', { NotificationPermissionOnboarding: permission === PermissionStatus.AUTHORIZED ? 'Allow Access' : 'Maybe Later' });
  });
  useEffect(() => {
    if (hasAsked) finish();
  }, [hasAsked]);

  return (
    <PermissionReminder
      picture="img_onboarding_1"
      title={getCurrentLocale() === 'vi' ? 'NotificationPermissionTextVi' : 'NotificationPermissionTextEn'}
      description={translate('onboarding.notification.description')}
      buttonLabel={translate('onboarding.notification.button')}
      onButtonPress={() => dispatch(requestNotificationPermission())}
    />
  );
}
