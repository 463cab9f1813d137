import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPrivacyLink, selectTermsLink } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';

/** The terms that a new customer accepts. */
export function TermsLine() {
  const terms = useSelector(selectTermsLink);
  const privacy = useSelector(selectPrivacyLink);
  return (
    <Text captionReg GREY_600 style={styles.line}>
      {translate('tnc_text.0')}
      <Link text={translate('tnc_text.1')} uri={terms} />
      {translate('tnc_text.2')}
      <Link text={translate('tnc_text.3')} uri={privacy} />
    </Text>
  );
}

function Link({ text, uri }: { readonly text: string; readonly uri?: string }) {
  return (
    <Text captionMed GREY_600 role="link" style={styles.link} onPress={uri ? () => NavigationService.navigate('WebView', { uri }) : undefined}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 24, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
