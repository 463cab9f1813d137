import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { watchAppleOffer } from '@/platform/device/appleOffer';
import { sendEvent } from '@/platform/vendors/analytics';
import { hasVendors } from '@/platform/vendors/askVendor';
import { checkWithApple, checkWithFacebook } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The ways to sign in without a phone number. */
export function LoginMethods() {
  const dispatch = useDispatch();
  const [isAppleOffered, setIsAppleOffered] = useState(false);
  useEffect(() => watchAppleOffer(setIsAppleOffered), []);

  const askApple = () => {
    dispatch(checkWithApple.request());
    sendEvent('Select Login Method', { platform: 'apple' });
  };
  const askFacebook = () => {
    dispatch(checkWithFacebook.request());
    sendEvent('Select Login Method', { platform: 'facebook' });
  };
  if (!hasVendors()) return null;
  return (
    <>
      <View style={styles.divider}>
        <View GREY_300 style={styles.line} />
        <Text captionReg GREY_500>
          {translate('onboarding.or_continue_with')}
        </Text>
        <View GREY_300 style={styles.line} />
      </View>
      <View style={styles.buttons}>
        {isAppleOffered && (
          <Touchable BLACK accessibilityLabel={translate('apple_button')} onPress={askApple} style={styles.button}>
            <Icon name="LoginApple" width={24} height={24} fill={ColorPalette.WHITE} />
          </Touchable>
        )}
        <Touchable accessibilityLabel={translate('fb_button')} onPress={askFacebook} style={styles.button}>
          <Icon name="LoginFacebook" width={53} height={53} fill={FACEBOOK_BLUE} />
        </Touchable>
      </View>
    </>
  );
}

export const FACEBOOK_BLUE = '#1877F2';

const styles = StyleSheet.create({
  divider: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20 },
  line: { flex: 1, height: 1 },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 16 },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
