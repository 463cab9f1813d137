import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectAddressText } from '@/store/address/address';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

/** The delivery address; pressing it opens the choice of another one. */
export const DeliveryAddressHeader = ({ style }: { readonly style?: StyleProp<ViewStyle> }) => (
  <Touchable testID="delivery_address" onPress={() => NavigationService.navigate('Address')} style={[styles.row, style]}>
    <Text body1Reg GREY_600 numberOfLines={1} style={styles.title}>
      {`${translate('address_text_title')}:`}
    </Text>
    <Icon name="locationPin" width={16} height={16} fill={ColorPalette.MINT_500} noPadding />
    <Text title4Med GREY_950 numberOfLines={1} style={styles.address}>
      {useSelector(selectAddressText)}
    </Text>
    <Icon name="Chevron" width={16} height={16} fill={ColorPalette.MINT_500} noPadding />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44, paddingHorizontal: 16 },
  title: { flexShrink: 0 },
  address: { flexShrink: 1 },
});
