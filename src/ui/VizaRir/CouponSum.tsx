import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Shows the number of coupons for VIPs as a sum: one plus one plus one. */
export const CouponSum = ({ count }: { readonly count: number }) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all parts are the same.
      <Fragment key={index}>
        {index > 0 && (
          <Text title2Bold GREY_900>
            +
          </Text>
        )}
        <Picture name="best_kiv_coupon_icon" width={40} />
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
