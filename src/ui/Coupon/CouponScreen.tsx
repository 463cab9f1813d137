import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { afterTransition } from '@/platform/afterTransition';
import { useCouponsFilter } from '@/store/coupon/coupons';
import { useSelector } from '@/store/hooks';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import type { TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CouponInput } from './CouponInput';
import { CouponList } from './CouponList';
import { useOrderCoupon } from './useOrderCoupon';

/** Where the order that is being prepared gets its coupon: a typed code, or one of those offered. */
export function CouponScreen() {
  const { merchantId, load, use } = useOrderCoupon();
  const coupons = useCouponsFilter();
  const { isLoading, error, merchantId: listedFor } = useSelector((state) => state.coupons);
  const input = useRef<TextInputRef>(null);

  const loadMissing = useEffectEvent(() => {
    if (!isLoading && (coupons.length === 0 || listedFor !== merchantId)) load();
  });
  useEffect(() => afterTransition(loadMissing), []);

  const wasLoading = useRef(false);
  const isEmpty = coupons.length === 0;
  useEffect(() => {
    // Nothing to choose from: whoever has a code can type it at once.
    if (wasLoading.current && !isLoading && isEmpty && !error) input.current?.focus();
    wasLoading.current = isLoading;
  }, [isLoading, isEmpty, error]);

  function takeAndLeave(code: string) {
    use(code);
    NavigationService.back();
  }

  return (
    <View WHITE style={styles.screen}>
      <CustomNavigationBar
        statusBar={{ hidden: true }}
        titleText={translate('title.coupons')}
        leftButton={<Icon name="Close" testID="close_button" onPress={NavigationService.back} />}
      />
      <CouponInput input={input} onApply={takeAndLeave} />
      <LoadingErrorContainer isLoading={isLoading} error={isEmpty ? error : null} onPress={load} containerStyle={styles.body}>
        {!isLoading && <CouponList coupons={coupons} onUse={takeAndLeave} />}
      </LoadingErrorContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { backgroundColor: ColorPalette.GREY_100 },
});
