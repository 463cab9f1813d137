import { useNavigationState } from '@react-navigation/native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { checkName, editName } from '@/store/account/actions';
import { selectEditingName, selectNameScreenError, selectNameScreenIsLoading } from '@/store/account/nameScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { StepField } from './StepField';
import { StepScreen } from './StepScreen';

export function NameRegistrationScreen() {
  const dispatch = useDispatch();
  const name = useSelector(selectEditingName);
  const isEmpty = name.trim() === '';
  const goOn = () => isEmpty || dispatch(checkName.request(name));
  // The code is verified already, so the way back skips its screen.
  const isOnboarding = useNavigationState(({ routeNames }) => routeNames.includes('NameRegistrationScreen'));
  const start = isOnboarding ? 'WelcomeScreen' : 'PhoneNumber';

  return (
    <StepScreen
      title={translate('join_name_title')}
      isLoading={useSelector(selectNameScreenIsLoading)}
      buttonLabel={translate('continue')}
      isButtonDisabled={isEmpty}
      onButtonPress={goOn}
      onBack={() => NavigationService.navigate(start)}
    >
      <StepField
        value={name}
        placeholder={translate('profile_name_placeholder')}
        onChangeText={(text) => dispatch(editName(text))}
        error={useSelector(selectNameScreenError)}
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="next"
        onSubmitEditing={goOn}
      />
    </StepScreen>
  );
}
