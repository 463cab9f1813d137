import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { editPassword, resetLoginFailure, togglePasswordVisibility } from '@/store/account/actions';
import { selectEditingPassword, selectIsEditingPasswordVisible, selectPasswordScreenError } from '@/store/account/passwordScreenState';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { StepField } from './StepField';

type Props = {
  /** The phone offers to create a strong password, instead of filling in a stored one. */
  readonly isNew?: boolean;
  readonly autoFocus?: boolean;
  readonly returnKeyType: 'done' | 'next';
  readonly onSubmit: () => void;
};

/** The field for the typed password, used for signing in, signing up and recovery. */
export function PasswordField({ isNew, autoFocus, returnKeyType, onSubmit }: Props) {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectIsEditingPasswordVisible);
  const error = useSelector(selectPasswordScreenError);
  const isWrong = typeof error === 'object' && error?.status === 401;

  useEffect(() => {
    dispatch(resetLoginFailure());
  }, [dispatch]);

  return (
    <StepField
      value={useSelector(selectEditingPassword)}
      placeholder={translate('placeholder.password')}
      onChangeText={(text) => dispatch(editPassword(text))}
      error={isWrong ? translate('password_error') : error}
      secureTextEntry={!isVisible}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      autoFocus={autoFocus}
      returnKeyType={returnKeyType}
      onSubmitEditing={onSubmit}
      suffix={
        <Touchable hitSlop={14} onPress={() => dispatch(togglePasswordVisibility())}>
          <Text caption2Reg GREY_600 style={styles.visibility}>
            {translate(isVisible ? 'password_visibility.hide' : 'password_visibility.show').toUpperCase()}
          </Text>
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({ visibility: { textDecorationLine: 'underline' } });
