import { useEffect, useRef } from 'react';
import { Animated, type View as NativeView, type ScrollView, StyleSheet } from 'react-native';
import { getMyVizaRirPartnerCoupons, getMyVizaRirZorbinCoupons, getVizaRirHotCoupons } from '@/store/coupon/actions';
import { useDispatch } from '@/store/hooks';
import type { usePromotionEvent } from '@/store/loyalty/usePromotionEvent';
import { follow, trackScroll } from '@/ui/commons/motion';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { ColorPalette } from '@/ui/commons/theme';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { View } from '@/ui/commons/View';
import type { Hub } from './hub';
import { getContentPlace, HEADER_HEIGHT, HEADER_LARGER_HEIGHT } from './layout';
import { VizaRirCouponTabs } from './offers/VizaRirCouponTabs';
import { VizaRirHotDeals } from './offers/VizaRirHotDeals';
import { BannerContainer } from './sections/BannerContainer';
import { VizaRirCouponBoxEntry } from './sections/VizaRirCouponBoxEntry';
import { VizaRirFAQ } from './sections/VizaRirFAQ';
import { VizaRirLearnMore } from './sections/VizaRirLearnMore';
import { VizaRirSteps } from './sections/VizaRirSteps';
import { VizaRirTermsAndConditions } from './sections/VizaRirTermsAndConditions';
import { VizaRirHeaderCard } from './VizaRirHeaderCard';

/** How long the content keeps scrolling to the steps, because sections above may still load. In milliseconds. */
const LONGEST_WAY = 3000;

type Props = Hub & Pick<ReturnType<typeof usePromotionEvent>, 'isLoading' | 'error' | 'reload'>;

/** The content of the hub: the deals come first for a VIP, the explanation of the programme for others. */
export function VizaRirHubContent({ isLoading, error, reload, ...hub }: Props) {
  const { event, isVip, scrollY } = hub;
  const dispatch = useDispatch();
  const scroller = useRef<ScrollView>(null);
  const sections = useRef<NativeView>(null);
  const steps = useRef<NativeView>(null);
  const ledUntil = useRef(0);
  const pull = usePullToRefresh(
    isLoading,
    () => {
      reload();
      dispatch(getVizaRirHotCoupons.request(event.id));
    },
    error,
  );

  useEffect(() => {
    if (!isVip) return;
    dispatch(getMyVizaRirZorbinCoupons.request(event.id));
    dispatch(getMyVizaRirPartnerCoupons.request(event.id));
  }, [dispatch, isVip, event.id]);

  /** While deals above are loading, the steps move down: this scrolls to them again. */
  function followSteps() {
    if (Date.now() > ledUntil.current || !sections.current) return;
    steps.current?.measureLayout(sections.current, (_, y) => scroller.current?.scrollTo({ y, animated: true }));
  }
  function showSteps() {
    ledUntil.current = Date.now() + LONGEST_WAY;
    followSteps();
  }

  const { top, sheetTop } = getContentPlace(isVip);
  const corner = follow(scrollY, [0, isVip ? HEADER_LARGER_HEIGHT : HEADER_HEIGHT], [16, 0]);
  // The greeting card scrolls away, and the content below takes its place.
  const translateY = follow(scrollY, [0, 125, 400], isVip ? [0, -HEADER_LARGER_HEIGHT / 2, 0] : [0, 0, 0]);
  return (
    <View style={[styles.area, { marginTop: top }]}>
      <Animated.ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        onTouchStart={() => {
          ledUntil.current = 0;
        }}
        onContentSizeChange={followSteps}
        {...trackScroll(scrollY)}
        refreshControl={<RefreshControl {...pull} />}
        style={styles.area}
        contentContainerStyle={{ paddingTop: sheetTop }}
      >
        <Animated.View style={[styles.sheet, { borderTopLeftRadius: corner, borderTopRightRadius: corner, paddingTop: isVip ? 20 : 0 }]}>
          {isVip && <VizaRirHeaderCard {...hub} />}
          <Animated.View ref={sections} style={{ transform: [{ translateY }] }}>
            {isVip ? (
              <>
                <VizaRirHotDeals {...hub} />
                <VizaRirLearnMore {...hub} />
                <SectionSeparator />
                <VizaRirCouponBoxEntry {...hub} />
                <VizaRirCouponTabs {...hub} />
                <SectionSeparator />
                <BannerContainer {...hub} />
              </>
            ) : (
              <>
                <BannerContainer {...hub} showSteps={showSteps} />
                <VizaRirLearnMore {...hub} />
                <SectionSeparator />
                <VizaRirHotDeals {...hub} />
                <SectionSeparator />
                <VizaRirCouponTabs {...hub} />
                <SectionSeparator />
                <VizaRirSteps ref={steps} event={event} />
              </>
            )}
            <SectionSeparator />
            <VizaRirFAQ {...hub} />
            <SectionSeparator />
            <VizaRirTermsAndConditions isVip={isVip} scrollToEnd={() => scroller.current?.scrollToEnd()} />
          </Animated.View>
        </Animated.View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  sheet: { minHeight: 500, backgroundColor: ColorPalette.WHITE },
});
