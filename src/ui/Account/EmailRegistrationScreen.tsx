import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { extractAuthError } from '@/model/account/authError';
import { editEmail, signup } from '@/store/account/actions';
import { selectEditingEmail, selectEmailScreenError } from '@/store/account/emailScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { StepField } from './StepField';
import { StepScreen } from './StepScreen';

/** The last step of signing up: it creates the account. */
export function EmailRegistrationScreen() {
  const dispatch = useDispatch();
  const email = useSelector(selectEditingEmail);
  const error = useSelector(selectEmailScreenError);
  const refusal = error && extractAuthError(error).emailError;
  const canGoOn = email.trim() !== '' && !refusal;
  const goOn = () => canGoOn && dispatch(signup.request());

  return (
    <StepScreen title={translate('signup_email.title')} buttonLabel={translate('complete')} isButtonDisabled={!canGoOn} onButtonPress={goOn}>
      <Text title3Med GREY_800 style={styles.first}>
        {translate('signup_email.0')}
      </Text>
      <Text title3Reg GREY_500 style={styles.second}>
        {translate('signup_email.1')}
      </Text>
      <StepField
        value={email}
        placeholder={EXAMPLE}
        accessibilityLabel={translate('placeholder.email')}
        onChangeText={(text) => dispatch(editEmail(text))}
        error={refusal || error}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="done"
        onSubmitEditing={goOn}
      />
    </StepScreen>
  );
}

const EXAMPLE = 'xinchao@zorbin.example';

const styles = StyleSheet.create({ first: { marginTop: 8 }, second: { marginTop: 4 } });
