import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = { readonly disabled: boolean; readonly onPress: () => void };

/** The coupon of the order, with the way to take it back, or the way to one. */
export function CouponButton({ disabled, onPress }: Props) {
  const dispatch = useDispatch();
  const code = useSelector(selectAppliedCouponCode).toUpperCase();
  return (
    <View style={styles.area}>
      <Touchable testID="coupon" disabled={disabled} onPress={onPress} style={[styles.button, code !== '' && styles.withCode]}>
        <Text title4Med MINT_500 numberOfLines={1}>
          {code || translate('order_promo_button')}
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
          onPress={() => void dispatch(resetCoupon())}
          containerStyle={styles.remove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, height: '100%' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  withCode: { paddingRight: 52 },
  remove: { position: 'absolute', top: 15, right: 16 },
});
