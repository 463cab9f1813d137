import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { Coupon } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectAbTestCouponSwim } from '@/store/app/remoteConfigs';
import { checkCoupon, getCoupons, resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCoupon, selectIsLoadingCoupon, useCouponsFilter } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { useChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { ColorPalette } from '@/ui/commons/theme';
import { CouponItemView } from './CouponItemView';

const from = 'Basket';

/** The coupons that this merchant takes, to be used or taken back with one press. */
export function CheckoutCouponStrip({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isWanted = useSelector(selectAbTestCouponSwim);
  const isLoading = useSelector(selectIsLoadingCoupon);
  const coupons = useCouponsFilter();
  const appliedCode = useSelector(selectAppliedCoupon)?.code;

  const deliveryType = useChosenDeliveryType(merchantId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each way to get the food has its own.
  useEffect(() => {
    if (isLoggedIn) dispatch(getCoupons.request(merchantId));
  }, [dispatch, isLoggedIn, merchantId, deliveryType]);

  function takeCoupon({ code, enabled }: Coupon) {
    if (!isLoggedIn) return NavigationService.navigate('Login');
    if (enabled === false) return sendEvent('Select Preorder Coupon', { isEnabled: false, from, couponCode: code });
    if (code === appliedCode) {
      dispatch(resetCoupon());
      return sendEvent('Deselect Preorder Coupon', { from });
    }
    dispatch(checkCoupon.request({ code }));
    sendEvent('Select Preorder Coupon', { from, couponCode: code });
  }

  if (!isWanted || isLoading || coupons.length === 0) return null;
  return (
    <FlatList
      horizontal
      testID="coupon_strip"
      data={coupons}
      keyExtractor={({ id, code }) => `coupon-${id}-${code}`}
      renderItem={({ item }) => <CouponItemView item={item} from={from} isSelected={item.code === appliedCode} onPressAction={takeCoupon} />}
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
