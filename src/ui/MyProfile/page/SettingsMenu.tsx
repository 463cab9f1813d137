import { StyleSheet } from 'react-native';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { getHelpUrl } from '@/platform/pages';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectCanTurnOnNotifications } from '@/store/app/appScreen';
import { selectHelpCenterLink, selectPrivacyLink, selectTermsLink } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { Group } from './Group';
import { ListCard } from './ListCard';
import { useStoreLink } from './useStoreLink';

/** Links to settings, help and the terms. */
export function SettingsMenu() {
  const openStore = useStoreLink();
  const canTurnOnNotifications = useSelector(selectCanTurnOnNotifications);
  const helpCenterLink = useSelector(selectHelpCenterLink) ?? getHelpUrl(getCurrentLocale());
  const termsLink = useSelector(selectTermsLink);
  const privacyLink = useSelector(selectPrivacyLink);
  return (
    <Group>
      {openStore && <ListCard testID="rate_zorbin" icon="StarOutlined" title={translate('my_page.rate_zorbin')} onPress={openStore} />}
      <ListCard
        testID="notifications"
        icon="BellOutlined"
        title={translate('my_page.notifications')}
        suffixTitle={canTurnOnNotifications && <View ORANGE_900 style={styles.dot} />}
        onPress={() => NavigationService.navigate('NotificationScreen')}
      />
      <ListCard
        testID="menu_help"
        icon="HeadPhone"
        title={translate('menu_help')}
        hasDivider={Boolean(termsLink || privacyLink)}
        onPress={() => openPage(helpCenterLink, 'Select Help Center')}
      />
      {termsLink && (
        <ListCard
          testID="terms_and_conditions"
          icon="InfoOutlined"
          title={translate('terms_and_conditions')}
          hasDivider={Boolean(privacyLink)}
          onPress={() => openPage(termsLink, 'Select Terms and Conditions')}
        />
      )}
      {privacyLink && (
        <ListCard
          testID="personal_data_protection"
          icon="ShieldOutlined"
          title={translate('personal_data_protection')}
          hasDivider={false}
          onPress={() => openPage(privacyLink, 'Select Personal Data Protection Policy')}
        />
      )}
    </Group>
  );
}

function openPage(uri: string, event: string) {
  NavigationService.navigate('WebView', { uri });
  sendEvent(event);
}

const styles = StyleSheet.create({
  dot: { width: 12, height: 12, borderRadius: 6 },
});
