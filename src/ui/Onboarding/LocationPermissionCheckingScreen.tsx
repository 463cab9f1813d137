import { useEffect, useEffectEvent, useRef } from 'react';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { PermissionStatus } from '@/model/app/permission';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import {
  checkLocationPermission,
  finishOnBoardingPermissionSuggestion,
  setHiddenOnBoardingLocationPermission,
  setLocationPermissionHasAsked,
} from '@/store/app/actions';
import { selectCanTurnOnNotifications, selectHasAskedNotificationPermission, selectLocationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { isAndroid } from '@/utils/system';
import { PermissionReminder } from './PermissionReminder';

const { AUTHORIZED, UNAVAILABLE, UNDETERMINED } = PermissionStatus;

/** Asks for the permission to use the phone's position. */
export function LocationPermissionCheckingScreen() {
  const dispatch = useDispatch();
  const location = useSelector(selectLocationPermission);
  const canTurnOnNotifications = useSelector(selectCanTurnOnNotifications);
  const hasAskedForNotifications = useSelector(selectHasAskedNotificationPermission);

  const finish = () => {
    dispatch(setLocationPermissionHasAsked(true));
    dispatch(setHiddenOnBoardingLocationPermission(true));
    if (!canTurnOnNotifications && (hasAskedForNotifications || isAndroid)) dispatch(finishOnBoardingPermissionSuggestion());
    else NavigationService.navigate('NotiPermissionChecking');
  };
  useAnswer(location, finish);

  async function goOn() {
    if (location === AUTHORIZED) {
      finish();
      sendEvent('Onboarding', { LocationPermissionOnboarding: 'Allow Access' });
    } else if (location === UNAVAILABLE) {
      await alert({
        title: translate('alert.title.unavailable_location_permission'),
        message: translate('alert.message.location_permission_unavailable'),
        buttons: [{ text: translate('alert.button.skip'), style: 'cancel' }],
      });
      finish();
      sendEvent('Onboarding', { LocationPermissionOnboarding: 'Screen Time' });
    } else dispatch(checkLocationPermission());
  }

  return (
    <PermissionReminder
      picture="img_onboarding_2"
      title={getCurrentLocale() === 'vi' ? 'LocationPermissionTextVi' : 'LocationPermissionTextEn'}
      description={translate('onboarding.location.description')}
      buttonLabel={translate('onboarding.location.button')}
      onButtonPress={goOn}
    />
  );
}

/** Continues after any answer, including a change in the phone's settings. */
function useAnswer(location: PermissionStatus, onAnswer: () => void) {
  const seen = useRef(location);
  const answer = useEffectEvent(onAnswer);
  useEffect(() => {
    const isAnswered = location === AUTHORIZED || (location !== seen.current && location !== UNDETERMINED);
    seen.current = location;
    if (isAnswered) answer();
  }, [location]);
}
