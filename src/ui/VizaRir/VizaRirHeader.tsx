import { useEffect } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { fetchPicture } from '@/platform/device/memory';
import { Icon } from '@/ui/commons/Icon';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { StatusBarHeight } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';
import { EventProgressBar } from './EventProgressBar';
import { EventProgressCounter } from './EventProgressCounter';
import type { Hub } from './hub';
import { HEADER_HEIGHT, HEADER_LARGER_HEIGHT, HEADER_LARGER_MARGIN, HEADER_MARGIN } from './layout';
import { openCouponBox } from './openCouponBox';

type Props = {
  readonly event: VipEvent | null;
  readonly isVip: boolean;
  readonly scrollY: Animated.Value;
  readonly hasFailed: boolean;
};

/** How far the header moves up while the content scrolls. */
const ROAD = 125;

/** The back button, and what the customer can do next: choose coupons, or order more. */
export function VizaRirHeader({ event, isVip, scrollY, hasFailed }: Props) {
  const userImageUrl = event?.assets?.userImageUrl;
  useEffect(() => {
    if (userImageUrl) void fetchPicture(userImageUrl);
  }, [userImageUrl]);

  const height = StatusBarHeight + (isVip ? HEADER_LARGER_HEIGHT + HEADER_LARGER_MARGIN : HEADER_HEIGHT + HEADER_MARGIN + 30);
  const translateY = follow(scrollY, [0, ROAD], [0, -ROAD]);
  return (
    // For a VIP the content scrolls over the header.
    <Animated.View style={[styles.header, { height, zIndex: isVip ? 0 : 1, transform: [{ translateY }] }]}>
      {!event ? (
        !hasFailed && <ActivityIndicator color={ColorPalette.MINT_500} style={StyleSheet.absoluteFill} />
      ) : isVip ? (
        <VipBlock event={event} isVip scrollY={scrollY} />
      ) : (
        <OrdersBlock event={event} isVip={false} scrollY={scrollY} />
      )}
      <TopBar titleOpacity={hasFailed ? 1 : isVip ? 0 : follow(scrollY, [0, 100], [0, 1])} scrollY={scrollY} />
    </Animated.View>
  );
}

type BarProps = { readonly titleOpacity: number | Animated.AnimatedInterpolation<number>; readonly scrollY: Animated.Value };

/** Doesn't scroll. */
function TopBar({ titleOpacity, scrollY }: BarProps) {
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: follow(scrollY, [0, ROAD], [0, ROAD]) }] }]}>
      <LeaveButton fill={ColorPalette.WHITE} />
      {titleOpacity !== 0 && (
        <Animated.Text role="heading" allowFontScaling={false} style={[styles.title, { opacity: titleOpacity }]}>
          {translate('vip.vizarir_page_title')}
        </Animated.Text>
      )}
    </Animated.View>
  );
}

function VipBlock(hub: Hub) {
  const now = new Date();
  const date = getFormattedDateString(new Date(now.getFullYear(), now.getMonth() + 1, 0), 'DD/MM');
  return (
    <Animated.View style={[styles.block, styles.vipBlock, { transform: [{ translateY: follow(hub.scrollY, [0, ROAD], [-20, 100]) }] }]}>
      <View style={styles.words}>
        <Text title3Med WHITE>
          {translate('vip.coupon_deal_hub')}
        </Text>
        <Text captionReg WHITE>
          {translate('vip.save_coupon_before_date', { number: hub.event.totalReward, date })}
        </Text>
      </View>
      <CouponBoxButton {...hub} />
    </Animated.View>
  );
}

function OrdersBlock(hub: Hub) {
  const { event, scrollY } = hub;
  const place = { opacity: follow(scrollY, [0, 40], [1, 0]), transform: [{ translateY: follow(scrollY, [0, ROAD], [0, 40]) }] };
  return (
    <Animated.View style={[styles.block, styles.ordersBlock, place]}>
      <View style={styles.words}>
        <Text title3Med WHITE numberOfLines={3}>
          {translate('vip.vizarir_deal_hub')}
        </Text>
        <Text captionReg WHITE>
          {translate('vip.non_vizarir_deal_hub_description', { limit: event.total })}
        </Text>
        <View style={styles.progress}>
          <View style={styles.words}>
            <EventProgressBar event={event} />
          </View>
          <EventProgressCounter event={event} additionalText={translate('vip.orders')} />
        </View>
      </View>
      <CouponBoxButton {...hub} />
    </Animated.View>
  );
}

const CouponBoxButton = (hub: Hub) => (
  <Touchable hitSlop={6} onPress={() => openCouponBox(hub)} style={styles.button}>
    <Icon name="CouponList" width={22} height={22} fill={ColorPalette.WHITE} />
    <Text title4Med WHITE>
      {translate('vip.your_coupon')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  bar: {
    position: 'absolute',
    top: StatusBarHeight + 10,
    left: 0,
    right: 0,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  title: {
    ...DSTypography.title3Med,
    position: 'absolute',
    left: 60,
    right: 60,
    color: ColorPalette.WHITE,
    textAlign: 'center',
    pointerEvents: 'none',
  },
  block: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  // Leaves space for the back button, which doesn't scroll.
  vipBlock: { top: StatusBarHeight + 55, alignItems: 'center', paddingTop: 8 },
  ordersBlock: { top: StatusBarHeight + 42, alignItems: 'flex-start' },
  // A touch on the texts scrolls the content below.
  words: { flex: 1, gap: 2, pointerEvents: 'none' },
  progress: { maxWidth: 210, flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 42,
    borderWidth: 1,
    borderColor: ColorPalette.WHITE,
  },
});
