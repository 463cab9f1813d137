import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { bottomSpace, DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

const PICTURE_HEIGHT = (DeviceInitialWidth * 211) / 375;
export const FOOTER_HEIGHT = 90 + PICTURE_HEIGHT + bottomSpace;

/** The gifts of higher tiers. Its title says that the list above has ended. */
export const GiftHubFooter = ({ hasGifts }: { readonly hasGifts: boolean }) => (
  <View style={styles.footer}>
    {hasGifts && (
      <Text title2Bold GREY_950 style={styles.text}>
        {translate('gifthub.gifthub_bottom_title')}
      </Text>
    )}
    <Text title4Reg GREY_600 style={styles.text}>
      {translate('gifthub.gifthub_bottom_description')}
    </Text>
    <Picture name="gifthub_detail_bottom_1" width="100%" height={PICTURE_HEIGHT} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  footer: { height: FOOTER_HEIGHT, alignItems: 'center', gap: 6, paddingTop: 16 },
  text: { marginHorizontal: 24, textAlign: 'center' },
  picture: { position: 'absolute', bottom: 0, left: 0 },
});
