import { StyleSheet } from 'react-native';
import type { Coupon } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectCouponList } from '@/store/coupon/coupons';
import { useSelector } from '@/store/hooks';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { EmptyView } from '@/ui/commons/EmptyView';
import { FlatList } from '@/ui/commons/list/FlatList';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { CouponCard } from './CouponCard';
import { useOrderCoupon } from './useOrderCoupon';

type Props = { readonly isExpress?: boolean; readonly onUse: (code: string) => void };

/** The coupons for the order; the applied one can be removed here. */
export function CouponList({ isExpress, onUse }: Props) {
  const { isRefreshing } = useSelector(selectCouponList);
  const { coupons, isApplied, refresh, cancel } = useOrderCoupon(isExpress);

  const open = (coupon: Coupon) =>
    NavigationService.navigate('CouponDetail', { coupon, isExpress, isStack: true, showButton: true, hiddenStatusbar: true });

  function choose({ code }: Coupon) {
    if (isApplied(code)) return cancel();
    sendEvent('Select CouponList Coupon', { couponCode: code });
    onUse(code);
  }

  return (
    <FlatList
      data={coupons}
      keyExtractor={({ id, code }) => `coupon-${id}-${code}`}
      renderItem={({ item }) => <CouponCard coupon={item} isSelected={isApplied(item.code)} onOpen={() => open(item)} onUse={() => choose(item)} />}
      ListEmptyComponent={<EmptyView imageUri="img_no_coupon" textKey="empty.text.coupon_list" />}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      {...dragHidesKeyboard}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 24, paddingBottom: 24 },
});
