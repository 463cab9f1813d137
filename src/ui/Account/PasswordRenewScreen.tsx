import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { recoverPassword } from '@/store/account/actions';
import { selectCanUsePassword, selectIsPasswordScreenLoading } from '@/store/account/passwordScreenState';
import { selectEditingFullPhoneNumber } from '@/store/account/phoneNumberScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { PasswordField } from './PasswordField';
import { StepScreen } from './StepScreen';

/** Sets a new password, after the phone number was verified. */
export function PasswordRenewScreen() {
  const dispatch = useDispatch();
  const canGoOn = useSelector(selectCanUsePassword);
  const goOn = () => canGoOn && dispatch(recoverPassword.request());
  const [phone] = useState(useSelector(selectEditingFullPhoneNumber));
  const isOnboarding = useNavigationState(({ routeNames }) => routeNames.includes('ResetPassword'));
  // The code is verified already, so the way back skips its screen.
  const start = isOnboarding ? 'ResetPassword' : 'RecoverPassword';

  return (
    <StepScreen
      barTitle={translate('recover_password_title')}
      isLoading={useSelector(selectIsPasswordScreenLoading)}
      buttonLabel={translate(isOnboarding ? 'login_button' : 'login_with_new_password')}
      isButtonDisabled={!canGoOn}
      onButtonPress={goOn}
      onBack={() => NavigationService.navigate(start)}
    >
      <Text title3Reg GREY_800>
        {translate('registered_phone_number', { phone })}
      </Text>
      <PasswordField isNew returnKeyType="next" onSubmit={goOn} />
    </StepScreen>
  );
}
