import { ScrollView, StyleSheet, Text as Words } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { openDialog } from '@/platform/messages/dialog';
import { deleteAccount } from '@/store/account/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectEditProfileScreenIsLoading } from '@/store/profile/editProfileScreen';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';

const { GREY_600, GREY_700, GREY_900, RED_400 } = ColorPalette;

/** Explains what is deleted together with the account. */
export function DeleteAccountConfirmationScreen() {
  const dispatch = useDispatch();
  const isDeleting = useSelector(selectEditProfileScreenIsLoading);
  // The customer can't go back while the account is being deleted.
  useStepBack(isDeleting, () => true);

  return (
    <Screen hasLine={false} isLoading={isDeleting} dim onLeave={isDeleting ? null : undefined}>
      <ScrollView contentContainerStyle={styles.content}>
        <Picture name="img_delete_account_top" width={132} style={styles.picture} />
        <Text title1Bold GREY_950 role="heading">
          {translate('do_you_want_delete_account')}
        </Text>
        <Text title3Reg RED_400>
          {translate('delete_account_warning')}
        </Text>
        <Text title3Reg GREY_700>
          {translate('delete_account_description.0')}
          <Words style={styles.strong}>{translate('delete_account_description.1')}</Words>
        </Text>
        <Text title3Reg GREY_700>
          {translate('delete_account_description.2')}
          <Words style={styles.strong}>{translate('delete_account_description.3')}</Words>
        </Text>
        <Text title3Reg GREY_700>
          {translate('delete_account_description.4')}
        </Text>
        <View style={styles.buttons}>
          <AnimatedButton text={translate('cancel_delete_account')} onPress={NavigationService.back} />
          <OutlinedButton
            text={translate('delete_account_now')}
            onPress={async () => (await confirm()) && dispatch(deleteAccount.request())}
            style={styles.delete}
            textStyle={{ color: GREY_700 }}
          />
        </View>
      </ScrollView>
    </Screen>
  );
}

/** The button that keeps the account is the more prominent one here too. */
async function confirm() {
  const answer = await openDialog({
    title: translate('delete_account_warning'),
    titleStyle: { color: RED_400 },
    subtitle: translate('delete_account_confirm_subtitle'),
    subtitleStyle: { color: GREY_600, marginTop: 24 },
    confirmButtonTitle: translate('alert.button.remove'),
    cancelButtonTitle: translate('alert.button.not_remove'),
    isCommonHorizontalStyle: true,
  });
  return answer === 'confirm';
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 40 },
  picture: { alignSelf: 'center', marginBottom: 8 },
  strong: { ...DSTypography.title3Med, color: GREY_900 },
  buttons: { gap: 16, marginTop: 8 },
  delete: { borderRadius: 8, borderColor: GREY_600 },
});
