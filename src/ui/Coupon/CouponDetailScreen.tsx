import { useEffect, useState } from 'react';
import { Animated, StatusBar, StyleSheet } from 'react-native';
import { toCoupon } from '@/model/coupon/voucher';
import { NavigationService } from '@/navigation/NavigationService';
import { bottomSpace } from '@/ui/commons/layout';
import { useNativeDriver } from '@/ui/commons/motion';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { CouponConditions } from './detail/CouponConditions';
import { CouponCover } from './detail/CouponCover';
import { CouponDetailBar } from './detail/CouponDetailBar';
import { CouponHead } from './detail/CouponHead';
import { COVER_HEIGHT } from './detail/layout';
import { SaveButtons } from './detail/SaveButtons';
import { UseButton } from './detail/UseButton';
import { useVipNotice } from './detail/useVipNotice';

/** What a coupon or voucher is, and what it takes to use it. */
export function CouponDetailScreen() {
  const { coupon: given, voucher, isStack = false, showButton, hiddenStatusbar = false, from, vizaRirOptions } = useRouteParams<'CouponDetail'>();
  const coupon = voucher ? toCoupon(voucher) : given;
  const [scrollY] = useState(() => new Animated.Value(0));
  useVipNotice(vizaRirOptions);
  useEffect(() => {
    if (!coupon) NavigationService.back();
  }, [coupon]);
  if (!coupon) return null;

  const hasButton = showButton || vizaRirOptions?.eventId;
  return (
    <View GREY_100 style={styles.screen}>
      {hiddenStatusbar && <StatusBar hidden />}
      <CouponCover uri={coupon.coverUrl} scrollY={scrollY} />
      <Animated.ScrollView
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver })}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <View GREY_100 style={[styles.body, hasButton && styles.besideButton]}>
          <CouponHead coupon={coupon} isVoucher={voucher !== undefined} />
          <CouponConditions coupon={coupon} showPartnerCode={vizaRirOptions?.showPartnerCode} />
        </View>
      </Animated.ScrollView>
      <CouponDetailBar scrollY={scrollY} leave={isStack ? 'Back' : 'Close'} />
      {showButton ? <UseButton coupon={coupon} from={from} /> : vizaRirOptions && <SaveButtons coupon={coupon} options={vizaRirOptions} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingTop: COVER_HEIGHT },
  body: { flex: 1, paddingBottom: 32 + bottomSpace },
  besideButton: { paddingBottom: 120 + bottomSpace },
});
