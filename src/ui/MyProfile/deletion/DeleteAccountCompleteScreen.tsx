import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';

const goHome = () => NavigationService.reset('Home');

/** Shown after the account was deleted. All buttons lead home. */
export function DeleteAccountCompleteScreen() {
  useStepBack(true, () => {
    goHome();
    return true;
  });
  return (
    <Screen leave="Close" isSheet={false} hasLine={false} onLeave={goHome}>
      <View style={styles.content}>
        <Picture name="img_cat_tear" width={174} />
        <Text title1Bold GREY_950 role="heading" style={styles.text}>
          {translate('delete_account_complete.title')}
        </Text>
        <Text title1Reg GREY_700 style={styles.text}>
          {translate('delete_account_complete.description')}
        </Text>
        <AnimatedButton text={translate('delete_account_complete.go_home_button')} onPress={goHome} containerStyle={styles.button} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingTop: 32 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
