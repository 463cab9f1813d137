import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmVerificationCode, resendOtp, setPhoneNumberError } from '@/store/account/actions';
import { selectIsOtpScreenLoading, selectOtp, selectOtpCountDown, selectOtpScreenError } from '@/store/account/otpScreenState';
import { selectEditingFullPhoneNumber, selectPhoneNumberScreenIsLoading } from '@/store/account/phoneNumberScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { CODE_LENGTH, CodeField } from './CodeField';
import { StepScreen } from './StepScreen';

/** Asks for the code that was sent to the phone number. */
export function OtpInputScreen() {
  const dispatch = useDispatch();
  const otp = useSelector(selectOtp);
  const isSending = useSelector(selectPhoneNumberScreenIsLoading);
  const verify = () => dispatch(confirmVerificationCode());

  return (
    <StepScreen
      title={translate('verify.title')}
      isLoading={useSelector(selectIsOtpScreenLoading) || isSending}
      buttonLabel={translate('verify.button')}
      isButtonDisabled={otp.length < CODE_LENGTH}
      onButtonPress={verify}
      onBack={() => {
        dispatch(setPhoneNumberError(null));
        NavigationService.back();
      }}
    >
      <Text title3Reg GREY_500 style={styles.description}>
        {translate('verify.description')}
      </Text>
      <Text title3Reg GREY_800>
        {useSelector(selectEditingFullPhoneNumber)}
      </Text>
      <CodeField code={otp} error={useSelector(selectOtpScreenError)} onFilled={verify} />
      <ResendLine />
    </StepScreen>
  );
}

function ResendLine() {
  const dispatch = useDispatch();
  const seconds = useSelector(selectOtpCountDown);
  const isCounting = seconds > 0;
  return (
    <Touchable disabled={isCounting} hitSlop={14} onPress={() => dispatch(resendOtp())} style={styles.resend}>
      <Text title4Reg GREY_500>
        {translate('verify.resend_code_hint')}{' '}
        <Text title4Med MINT_500 GREY_500={isCounting}>
          {translate('verify.code_resend')}
          {isCounting && ` (${seconds})`}
        </Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 8 },
  resend: { alignSelf: 'flex-start', marginTop: 32 },
});
