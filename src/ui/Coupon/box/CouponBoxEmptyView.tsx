import { StyleSheet } from 'react-native';
import { EmptyView } from '@/ui/commons/EmptyView';

export const CouponBoxEmptyView = () => (
  <EmptyView imageUri="img_no_coupon" titleKey="coupon_box.nothing_here_yet" textKey="coupon_box.we_will_back" style={styles.view} />
);

const styles = StyleSheet.create({
  view: { flex: 0 },
});
