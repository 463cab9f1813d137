import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { checkPassword } from '@/store/account/actions';
import { selectCanUsePassword, selectIsPasswordScreenLoading } from '@/store/account/passwordScreenState';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { PasswordField } from './PasswordField';
import { StepScreen } from './StepScreen';
import { TermsLine } from './TermsLine';

/** The password of a new account. */
export function PasswordRegistrationScreen() {
  const dispatch = useDispatch();
  const canGoOn = useSelector(selectCanUsePassword);
  const goOn = () => canGoOn && dispatch(checkPassword.request());

  return (
    <StepScreen
      title={translate('join_create_pw_title')}
      isLoading={useSelector(selectIsPasswordScreenLoading)}
      buttonLabel={translate('continue')}
      isButtonDisabled={!canGoOn}
      onButtonPress={goOn}
    >
      <Text title3Reg GREY_500 style={styles.description}>
        {translate('join_create_pw_description')}
      </Text>
      <PasswordField isNew returnKeyType="next" onSubmit={goOn} />
      <TermsLine />
    </StepScreen>
  );
}

const styles = StyleSheet.create({ description: { marginTop: 8 } });
