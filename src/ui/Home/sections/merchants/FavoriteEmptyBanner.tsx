import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Explains the heart button to a customer without favourites. */
export const FavoriteEmptyBanner = ({ onClose }: { readonly onClose: () => void }) => (
  <View>
    <SectionSeparator />
    <Icon name="Close" fill={ColorPalette.GREY_400} onPress={onClose} containerStyle={styles.close} />
    <View style={styles.block}>
      <Picture name="bg_mobile_fav" fit="cover" style={StyleSheet.absoluteFill} />
      <Text tormaBold WHITE style={styles.words}>
        {translate('favorite.title')}
      </Text>
      <Picture name="mobile" style={styles.mobile} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  block: { minHeight: DeviceInitialWidth / 2 },
  words: { width: 160, marginLeft: 24, marginVertical: 24, fontSize: 20, lineHeight: 26 },
  mobile: {
    position: 'absolute',
    bottom: 0,
    left: DeviceInitialWidth * 0.45,
    width: DeviceInitialWidth * 0.5,
    height: DeviceInitialWidth * 0.6,
  },
});
