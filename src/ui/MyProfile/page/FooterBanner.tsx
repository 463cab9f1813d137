import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectIsShowOpportunity } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** The banner at the end of the page. It is attached to the group about working with the service, if that is shown. */
export function FooterBanner() {
  const joins = useSelector(selectIsShowOpportunity);
  return (
    <View style={[styles.banner, !joins && styles.apart]}>
      <Picture name="footer_banner" fit="cover" style={StyleSheet.absoluteFill} />
      <Text tormaBold MINT_800 style={styles.words}>
        {translate('my_page.footer')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { height: 94, justifyContent: 'center', paddingLeft: 16 },
  apart: { marginTop: 16 },
  words: { width: '50%', fontSize: 20, lineHeight: 24 },
});
