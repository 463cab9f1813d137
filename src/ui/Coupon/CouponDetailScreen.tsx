import { useEffect, useState } from 'react';
import { Animated, StatusBar, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { toCoupon } from '@/model/coupon/voucher';
import { NavigationService } from '@/navigation/NavigationService';
import { FadingBar } from '@/ui/commons/FadingBar';
import { bottomSpace, StatusBarHeight } from '@/ui/commons/layout';
import { trackScroll } from '@/ui/commons/motion';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { CouponConditions } from './detail/CouponConditions';
import { CouponCover } from './detail/CouponCover';
import { CouponHead } from './detail/CouponHead';
import { CARD_OVERLAP, COVER_HEIGHT } from './detail/layout';
import { SaveButtons } from './detail/SaveButtons';
import { UseButton } from './detail/UseButton';
import { useVipNotice } from './detail/useVipNotice';

/** The details and conditions of a coupon or voucher. */
export function CouponDetailScreen() {
  const {
    coupon: given,
    voucher,
    isStack = false,
    showButton,
    hiddenStatusbar = false,
    from,
    isExpress,
    vizaRirOptions,
  } = useRouteParams<'CouponDetail'>();
  const coupon = voucher ? toCoupon(voucher) : given;
  const [scrollY] = useState(() => new Animated.Value(0));
  useVipNotice(vizaRirOptions);
  useEffect(() => {
    if (!coupon) NavigationService.back();
  }, [coupon]);
  if (!coupon) return null;

  return (
    <Screen
      bar={<FadingBar isOnDark title={translate('title.coupon_detail')} leave={isStack ? 'Back' : 'Close'} scrollY={scrollY} edge={EDGE} />}
      containerStyle={styles.ground}
    >
      {hiddenStatusbar && <StatusBar hidden />}
      <CouponCover uri={coupon.coverUrl} scrollY={scrollY} />
      <Animated.ScrollView {...trackScroll(scrollY)} contentContainerStyle={styles.content}>
        <View GREY_100 style={styles.body}>
          <CouponHead coupon={coupon} isVoucher={voucher !== undefined} />
          <CouponConditions coupon={coupon} showPartnerCode={vizaRirOptions?.showPartnerCode} />
        </View>
      </Animated.ScrollView>
      {showButton ? (
        <UseButton coupon={coupon} from={from} isExpress={isExpress} />
      ) : (
        vizaRirOptions && <SaveButtons coupon={coupon} options={vizaRirOptions} />
      )}
    </Screen>
  );
}

/** The scroll position at which the card reaches the bar. */
const EDGE = COVER_HEIGHT - CARD_OVERLAP - StatusBarHeight;

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { flexGrow: 1, paddingTop: COVER_HEIGHT },
  body: { flex: 1, paddingBottom: 32 + bottomSpace },
});
