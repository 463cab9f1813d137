import { useState } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { VerificationType } from '@/model/account/verification';
import { setCountryCode, setPhoneNumber, startPhoneNumberChecking } from '@/store/account/actions';
import {
  selectEditingCountryCode,
  selectEditingPhoneNumber,
  selectPhoneNumberScreenError,
  selectPhoneNumberScreenIsLoading,
} from '@/store/account/phoneNumberScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { DropdownMenu } from '@/ui/commons/DropdownMenu';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { isPhoneNumberValid } from '@/utils/phoneNumber';
import { CountryCode, useCountries } from './CountryCode';
import { StepField } from './StepField';
import { StepScreen } from './StepScreen';

/** The first step of signing in, signing up and changing the phone number. */
export function PhoneNumberInputScreen() {
  const dispatch = useDispatch();
  const { verificationType = VerificationType.Login } = useRouteParams<'PhoneNumber' | 'PhoneInputScreen'>();
  const phoneNumber = useSelector(selectEditingPhoneNumber);
  const isValid = isPhoneNumberValid(phoneNumber, useSelector(selectEditingCountryCode));
  const isLoading = useSelector(selectPhoneNumberScreenIsLoading);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const goOn = () => dispatch(startPhoneNumberChecking(verificationType));

  return (
    <StepScreen
      title={translate('phone_number_verification.enter_phone_number.title')}
      isLoading={isLoading}
      buttonLabel={translate('continue')}
      isButtonDisabled={!isValid}
      onButtonPress={goOn}
    >
      <Text title3Reg GREY_500 style={styles.description}>
        {translate('phone_number_verification.enter_phone_number.description')}
      </Text>
      <StepField
        value={phoneNumber}
        placeholder={translate('phone_number')}
        onChangeText={(text) => dispatch(setPhoneNumber(text))}
        error={useSelector(selectPhoneNumberScreenError)}
        editable={!isLoading}
        keyboardType="number-pad"
        autoComplete="tel-national"
        onSubmitEditing={goOn}
        prefix={
          <Touchable hitSlop={12} onPress={() => setIsMenuOpen(!isMenuOpen)}>
            <CountryCode />
          </Touchable>
        }
      />
      {isMenuOpen && <CountryMenu onClose={() => setIsMenuOpen(false)} />}
    </StepScreen>
  );
}

function CountryMenu({ onClose }: { readonly onClose: () => void }) {
  const dispatch = useDispatch();
  const [frame, setFrame] = useState<LayoutRectangle>();
  return (
    <View onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)} style={styles.menu}>
      <DropdownMenu
        menuItems={useCountries()}
        customLayout={frame}
        onSelectedItem={({ value }) => dispatch(setCountryCode(value))}
        hideModal={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({ description: { marginTop: 8 }, menu: { minHeight: 124, zIndex: 1 } });
