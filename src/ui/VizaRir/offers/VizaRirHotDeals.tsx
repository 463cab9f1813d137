import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getOfferId, isOutOfStock } from '@/model/coupon/vizaRir';
import { getVizaRirHotCoupons } from '@/store/coupon/actions';
import { selectMyVizaRirClaimedCouponIds } from '@/store/coupon/myVizaRirState';
import { selectVizaRirHotCoupons } from '@/store/coupon/vizaRirState';
import { useDispatch, useSelector } from '@/store/hooks';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { DeviceInitialHeight, DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { type Hub, hasSavedAll } from '@/ui/VizaRir/hub';
import { HotDealsTeaser } from './HotDealsTeaser';
import { OfferTile } from './OfferTile';
import { openOffer } from './openOffer';

/** Leaves a part of the next card visible. */
const WIDTH = (307 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;

/** The best deals of the month, side by side. */
export function VizaRirHotDeals(hub: Hub) {
  const { event, isVip } = hub;
  const dispatch = useDispatch();
  const { items, isLoading, error } = useSelector(selectVizaRirHotCoupons);
  const claimedIds = useSelector(selectMyVizaRirClaimedCouponIds);
  const load = () => void dispatch(getVizaRirHotCoupons.request(event.id));
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each event.
  useEffect(load, [event.id]);

  const place = useRef(0);
  const isEmpty = items.length === 0;
  return (
    <View
      style={styles.section}
      onLayout={({ nativeEvent }) => {
        place.current = nativeEvent.layout.y;
      }}
    >
      {!isEmpty && (
        <Text title2Bold GREY_950 role="heading" style={styles.title}>
          {translate(isVip ? 'vip.vizarir_feature_deal' : 'vip.hottest_vizarir_deal')}
        </Text>
      )}
      {!isVip && <HotDealsTeaser scrollY={hub.scrollY} isInSight={(offset) => offset >= place.current - DeviceInitialHeight / 2} />}
      {isEmpty && (isLoading || error) ? (
        <View style={error ? styles.failed : styles.loading}>
          <LoadingErrorContainer isLoading={isLoading} error={error} onPress={load} />
        </View>
      ) : (
        <FlatList
          horizontal
          data={items}
          keyExtractor={getOfferId}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => {
            const isClaimed = claimedIds.has(getOfferId(item));
            return (
              <OfferTile
                data={item}
                isVip={isVip}
                isClaimed={isClaimed}
                onPress={() => openOffer(item, hub, { isClaimed, isCouponOutStock: hasSavedAll(event) || isOutOfStock(item) })}
                imageUrl={item.imageUrl}
                width={WIDTH}
                imageHeight={(WIDTH * 93) / 307}
                fadedOpacity={0.85}
              />
            );
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20, paddingBottom: 16 },
  title: { marginHorizontal: 16 },
  failed: { height: 340 },
  // The height of the title and the deals, so that nothing below moves when they appear.
  loading: { height: 22 + (WIDTH * 93) / 307 + 80 },
  list: { gap: 15, paddingTop: 10, paddingHorizontal: 16, paddingBottom: 16 },
});
