import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  /** The applied code; "" for none. */
  readonly code: string;
  readonly disabled: boolean;
  readonly onPress: () => void;
  readonly onRemove: () => void;
};

/** Shows the applied coupon and removes it, or opens the choice of coupons. */
export const CouponButton = ({ code, disabled, onPress, onRemove }: Props) => (
  <View style={styles.area}>
    <Touchable testID="coupon" disabled={disabled} onPress={onPress} style={[styles.button, code !== '' && styles.withCode]}>
      <Text title4Med MINT_500 numberOfLines={1}>
        {code.toUpperCase() || translate('order_promo_button')}
      </Text>
    </Touchable>
    {code !== '' && (
      <Icon
        name="Delete"
        testID="remove_coupon"
        width={24}
        height={24}
        noPadding
        hitSlop={12}
        disabled={disabled}
        onPress={onRemove}
        containerStyle={styles.remove}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, height: '100%' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  withCode: { paddingRight: 52 },
  remove: { position: 'absolute', top: 15, right: 16 },
});
