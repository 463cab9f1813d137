import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly couponSection?: { readonly count?: number };
  readonly data?: { readonly count?: number; readonly separatorHidden?: boolean };
};

/** How many coupons the customer holds, and the way to them. */
export const CouponBoxSection = ({ couponSection, data }: Props) => (
  <View>
    {!data?.separatorHidden && <SectionSeparator />}
    <Touchable testID="coupon_section" onPress={() => NavigationService.navigate('CouponBox')} style={styles.row}>
      <Picture name="img_coupon_box" width={40} />
      <Text title4Med MINT_500 numberOfLines={1} style={styles.words}>
        {`${translate('couponBoxSection.0')}${(couponSection ?? data)?.count ?? 0} ${translate('couponBoxSection.1')}`}
      </Text>
      <Icon name="Arrow" fill={ColorPalette.MINT_500} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1 },
});
