import { StyleSheet } from 'react-native';
import type { Coupon } from '@/model/coupon/coupon';
import type { RouteName } from '@/navigation/routes';
import { selectAbTestCouponSwim } from '@/store/app/remoteConfigs';
import { selectIsLoadingCoupon } from '@/store/coupon/coupons';
import { useSelector } from '@/store/hooks';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { FlatList } from '@/ui/commons/list/FlatList';
import { ColorPalette } from '@/ui/commons/theme';
import { CouponItemView } from './CouponItemView';

type Props = {
  readonly coupons: readonly Coupon[];
  readonly isApplied: (code: string) => boolean;
  /** The checkout that shows it. */
  readonly from: RouteName;
  readonly onPress: (coupon: Coupon) => void;
};

/** The coupons at a checkout; one press applies or removes one. */
export function CouponStrip({ coupons, isApplied, from, onPress }: Props) {
  const isWanted = useSelector(selectAbTestCouponSwim);
  const isLoading = useSelector(selectIsLoadingCoupon);
  if (!isWanted || isLoading || coupons.length === 0) return null;
  return (
    <FlatList
      horizontal
      testID="coupon_strip"
      data={coupons}
      keyExtractor={({ id, code }) => `coupon-${id}-${code}`}
      renderItem={({ item }) => <CouponItemView item={item} from={from} isSelected={isApplied(item.code)} onPressAction={onPress} />}
      showsHorizontalScrollIndicator={false}
      {...dragHidesKeyboard}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: ColorPalette.GREY_100 },
  cards: { paddingHorizontal: 14, paddingVertical: 12 },
});
