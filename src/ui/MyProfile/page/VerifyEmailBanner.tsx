import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn, selectUser, selectUserEmailVerified } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { selectIsVerifying } from '@/store/profile/myPageScreen';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MovingLetter } from '@/ui/MyProfile/MovingLetter';

/** Reminds the customer to verify the e-mail address. Hidden once a mail was sent for that. */
export function VerifyEmailBanner() {
  const isVerified = useSelector(selectUserEmailVerified);
  const isVerifying = useSelector(selectIsVerifying);
  const hasAddress = Boolean(useSelector(selectUser)?.email);
  if (!useSelector(selectIsLoggedIn) || !hasAddress || isVerified || isVerifying) return null;
  return (
    <View WHITE style={styles.block}>
      <Touchable testID="inform_verify_email" onPress={() => NavigationService.navigate('EditProfile')} style={styles.frame}>
        <MovingLetter />
        <View style={styles.words}>
          <Text title3Med RED_400>
            {translate('my_page.verify_your_email')}
          </Text>
          <Text captionReg GREY_700>
            {translate('inform_email.message')}
          </Text>
        </View>
        <Icon name="Arrow" width={20} height={20} fill={ColorPalette.GREY_500} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingBottom: 16 },
  frame: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ColorPalette.RED_400 },
  words: { flex: 1, gap: 2 },
});
