import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { editPassword, login, requestPasswordReset } from '@/store/account/actions';
import { selectCanUsePassword, selectIsPasswordScreenLoading } from '@/store/account/passwordScreenState';
import { selectEditingFullPhoneNumber, selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { PasswordField } from './PasswordField';
import { StepScreen } from './StepScreen';

/** Asks for the password of an existing account. */
export function PasswordLoginScreen() {
  const dispatch = useDispatch();
  const canGoOn = useSelector(selectCanUsePassword);
  const goOn = () => canGoOn && dispatch(login.request());
  // Signing in clears the number in the store while this screen is still visible.
  const [phone] = useState(useSelector(selectEditingFullPhoneNumber));

  return (
    <StepScreen
      title={translate('login_pw_title')}
      isLoading={useSelector(selectIsPasswordScreenLoading)}
      buttonLabel={translate('login_button')}
      isButtonDisabled={!canGoOn}
      onButtonPress={goOn}
    >
      <Text title3Reg GREY_500 style={styles.description}>
        {translate('registered_phone_number', { phone })}
      </Text>
      <PasswordField returnKeyType="done" onSubmit={goOn} />
      <ForgotPasswordLink />
    </StepScreen>
  );
}

function ForgotPasswordLink() {
  const dispatch = useDispatch();
  const phoneNumber = useSelector(selectEditingPhoneNumber);
  if (!phoneNumber) return null;

  const recover = () => {
    sendEvent('Forgot Password');
    dispatch(editPassword(''));
    dispatch(requestPasswordReset.request({ phoneNumber }));
    NavigationService.navigate('RecoverPassword');
  };
  return (
    <Touchable hitSlop={14} onPress={recover} style={styles.link}>
      <Text title4Reg GREY_600 style={styles.underlined}>
        {translate('forgot_password_button')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 8 },
  link: { alignSelf: 'flex-start', marginTop: 16 },
  underlined: { textDecorationLine: 'underline' },
});
