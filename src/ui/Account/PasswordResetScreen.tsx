import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { sendEvent } from '@/platform/vendors/analytics';
import { editPassword, login, requestPasswordReset, sendOtpForRecover } from '@/store/account/actions';
import {
  selectForgotPasswordScreenEmail,
  selectForgotPasswordScreenError,
  selectForgotPasswordScreenIsLoading,
  selectIsMailingResetLink,
} from '@/store/account/forgotPasswordScreen';
import { selectCanUsePassword, selectIsPasswordScreenLoading } from '@/store/account/passwordScreenState';
import { selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useIsKeyboardShown } from '@/ui/commons/useIsKeyboardShown';
import { View } from '@/ui/commons/View';
import { PasswordField } from './PasswordField';
import { Reason } from './Reason';
import { StepScreen } from './StepScreen';

/** For a forgotten password: shows where the link for a new one was sent. The customer can also get a code by SMS, or go back to the password. */
export function PasswordResetScreen() {
  const dispatch = useDispatch();
  const [phone] = useState(useSelector(selectEditingPhoneNumber));
  const canGoOn = useSelector(selectCanUsePassword);
  const goOn = () => canGoOn && dispatch(login.request());
  const isSendingCode = useSelector(selectForgotPasswordScreenIsLoading);
  const isKeyboardShown = useIsKeyboardShown();

  return (
    <StepScreen
      title={translate('login_pw_title')}
      isLoading={useSelector(selectIsPasswordScreenLoading) || isSendingCode}
      buttonLabel={translate('login_button')}
      isButtonDisabled={!canGoOn}
      onButtonPress={goOn}
    >
      <Text title3Reg GREY_500 style={styles.description}>
        {translate('registered_phone_number', { phone })}
      </Text>
      <PasswordField autoFocus={false} returnKeyType="done" onSubmit={goOn} />
      <LinkNote />
      {!isKeyboardShown && <OtherWays />}
    </StepScreen>
  );
}

function LinkNote() {
  const email = useSelector(selectForgotPasswordScreenEmail);
  return (
    <View style={styles.note}>
      {useSelector(selectIsMailingResetLink) && <ActivityIndicator color={ColorPalette.MINT_200} style={styles.spinner} />}
      <Reason of={useSelector(selectForgotPasswordScreenError)} />
      {email ? (
        <Text title4Reg GREY_600>
          {`${translate('forgot_password_text.0')}\n${translate('forgot_password_text.1')}\n`}
          <Text title4Med GREY_800>
            {email}
          </Text>
        </Text>
      ) : null}
    </View>
  );
}

function OtherWays() {
  const dispatch = useDispatch();
  const phoneNumber = useSelector(selectEditingPhoneNumber);
  const resend = () => {
    if (!phoneNumber) return;
    sendEvent('Resend Email');
    dispatch(requestPasswordReset.request({ phoneNumber, isRepeated: true }));
  };
  const sendCode = () => {
    if (!phoneNumber) return;
    dispatch(editPassword(''));
    dispatch(sendOtpForRecover.request());
  };
  return (
    <View style={styles.ways}>
      <OutlinedButton text={translate('resend_link_button')} onPress={resend} />
      <Touchable hitSlop={12} onPress={sendCode}>
        <Text title4Reg GREY_500 style={styles.way}>
          {translate('dont_get_reset_link')}{' '}
          <Text title4Med MINT_500>
            {translate('resend_otp_button')}
          </Text>
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 8 },
  // The height of the note that comes with the answer, so that nothing moves.
  note: { minHeight: 54, marginTop: 20 },
  spinner: { alignSelf: 'flex-start' },
  ways: { alignItems: 'center', gap: 16, marginTop: 20 },
  way: { textAlign: 'center' },
});
