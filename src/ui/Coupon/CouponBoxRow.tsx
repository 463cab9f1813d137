import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly count: number; readonly onPress: () => void; readonly testID?: string };

/** Opens the coupon box, and shows the number of coupons. */
export const CouponBoxRow = ({ count, ...properties }: Props) => (
  <Touchable {...properties} style={styles.row}>
    <Picture name="img_coupon_box" width={40} />
    <Text title4Med MINT_500 numberOfLines={1} style={styles.words}>
      {`${translate('couponBoxSection.0')}${count} ${translate('couponBoxSection.1', { count })}`}
    </Text>
    <Icon name="Arrow" fill={ColorPalette.MINT_500} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1 },
});
