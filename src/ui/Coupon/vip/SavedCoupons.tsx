import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { getOfferId, toCoupon, type VizaRirCoupon } from '@/model/coupon/vizaRir';
import type { PagedList } from '@/store/pagedList';
import { CouponCard } from '@/ui/Coupon/CouponCard';
import { EmptyView } from '@/ui/commons/EmptyView';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { openSaved, spendSaved } from './openSaved';

type Props<Question> = {
  readonly list: PagedList<VizaRirCoupon, Question>;
  readonly load: (eventId: string) => void;
  readonly getMore: () => Action;
};

/** Coupons that the customer has saved. Those of the last visit are shown while the list loads again. */
export function SavedCoupons<Question>({ list, load, getMore }: Props<Question>) {
  const { eventId, isVip } = useRouteParams<'VizaRirCoupon'>();
  const reload = () => load(eventId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each event.
  useEffect(reload, [eventId]);

  return (
    <PagedFlatList
      list={list}
      load={reload}
      getMore={getMore}
      canPull
      data={list.items}
      keyExtractor={(item, index) => `coupon-${getOfferId(item)}-${index}`}
      renderItem={({ item }) => (
        <CouponCard coupon={toCoupon(item)} onOpen={() => openSaved(item, eventId)} onUse={() => spendSaved(item, eventId)} />
      )}
      ListEmptyComponent={isVip ? <NothingSaved /> : <VipWanted />}
      style={styles.area}
      contentContainerStyle={styles.content}
    />
  );
}

const NothingSaved = () => <EmptyView imageUri="img_no_coupon" titleKey="vip.empty_vizarir_coupon_title" textKey="vip.empty_vizarir_coupon" />;

const VipWanted = () => (
  <EmptyView
    imageUri="best_kiv_banner_2"
    titleKey="vip.coupon_box_non_best_kiv"
    textKey="vip.coupon_box_non_best_kiv_description"
    imageStyle={styles.banner}
  />
);

const styles = StyleSheet.create({
  area: { backgroundColor: ColorPalette.GREY_100 },
  content: { paddingTop: 16 },
  banner: { width: 230, height: 100, marginBottom: 20, borderRadius: 8, overflow: 'hidden' },
});
