import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectCouponList } from '@/store/coupon/coupons';
import { useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import type { TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { CouponInput } from './CouponInput';
import { CouponList } from './CouponList';
import { useOrderCoupon } from './useOrderCoupon';

/** Chooses the coupon for an order or parcel: a typed code, or one from the list. */
export function CouponScreen() {
  const { isExpress } = useRouteParams<'Coupon'>();
  const { merchantId, coupons, load, use } = useOrderCoupon(isExpress);
  const { isLoading, error, merchantId: listedFor } = useSelector(selectCouponList);
  const input = useRef<TextInputRef>(null);

  useLoadOnOpen(() => {
    if (!isLoading && (coupons.length === 0 || listedFor !== merchantId)) load();
  });

  const wasLoading = useRef(false);
  const isEmpty = coupons.length === 0;
  useEffect(() => {
    // Without coupons to choose from, the keyboard opens for a typed code.
    if (wasLoading.current && !isLoading && isEmpty && !error) input.current?.focus();
    wasLoading.current = isLoading;
  }, [isLoading, isEmpty, error]);

  function takeAndLeave(code: string) {
    use(code);
    NavigationService.back();
  }

  return (
    <Screen
      title={translate('title.coupons')}
      leave="Close"
      hasLine={false}
      head={<CouponInput input={input} onApply={takeAndLeave} />}
      isLoading={isLoading}
      error={isEmpty ? error : null}
      onRetry={load}
      containerStyle={styles.body}
    >
      {!isLoading && <CouponList isExpress={isExpress} onUse={takeAndLeave} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: ColorPalette.GREY_100 },
});
