import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { VizaRirCoupon } from '@/model/coupon/vizaRir';
import { getMoreKivPartnerCoupons, getMoreKivZorbinCoupons, getVizaRirPartnerCoupons, getVizaRirZorbinCoupons } from '@/store/coupon/actions';
import { selectVizaRirPartnerCoupons, selectVizaRirZorbinCoupons } from '@/store/coupon/vizaRirState';
import { useDispatch, useSelector } from '@/store/hooks';
import type { PagedList } from '@/store/pagedList';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { usePages } from '@/ui/commons/list/usePages';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';
import { VizaRirCouponGrid } from './VizaRirCouponGrid';

type CollectionProps = {
  readonly hub: Hub;
  /** Whether the hub is scrolled far enough to load the next page. */
  readonly isNearEnd: (offset: number) => boolean;
};

type Props = CollectionProps & {
  readonly list: PagedList<VizaRirCoupon, string>;
  readonly first: typeof getVizaRirZorbinCoupons;
  readonly more: typeof getMoreKivZorbinCoupons;
  readonly isPartner?: boolean;
};

export const ZorbinCouponCollection = (props: CollectionProps) => (
  <CouponCollection {...props} list={useSelector(selectVizaRirZorbinCoupons)} first={getVizaRirZorbinCoupons} more={getMoreKivZorbinCoupons} />
);

export const PartnerCouponCollection = (props: CollectionProps) => (
  <CouponCollection
    {...props}
    list={useSelector(selectVizaRirPartnerCoupons)}
    first={getVizaRirPartnerCoupons}
    more={getMoreKivPartnerCoupons}
    isPartner
  />
);

/** The deals of one kind. They load each time their tab is opened; until then those of the last time are shown. */
function CouponCollection({ hub, isNearEnd, list, first, more, isPartner = false }: Props) {
  const dispatch = useDispatch();
  const { event, isVip, scrollY } = hub;
  const { items, isLoading, error } = list;
  const load = () => void dispatch(first.request(event.id));
  const { end, onEndNear } = usePages({ list, load, getMore: more.request });
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each event, and again when the customer becomes a VIP.
  useEffect(load, [event.id, isVip]);

  useScrollOffset(scrollY, (offset) => {
    if (isNearEnd(offset)) onEndNear();
  });

  if (items.length === 0) {
    return (
      <View style={styles.state}>
        <LoadingErrorContainer isLoading={isLoading} error={error} onPress={load}>
          {!isLoading && <EmptyView imageUri="img_no_coupon" titleKey="vip.coupon_empty" textKey="vip.coupon_empty_description" />}
        </LoadingErrorContainer>
      </View>
    );
  }
  return (
    <>
      <VizaRirCouponGrid data={items} hub={hub} isPartner={isPartner} />
      {end}
    </>
  );
}

const styles = StyleSheet.create({
  state: { height: 360 },
});
