import { StyleSheet } from 'react-native';
import { getOfferId, isOutOfStock, type VizaRirCoupon } from '@/model/coupon/vizaRir';
import { selectMyVizaRirClaimedCouponIds } from '@/store/coupon/myVizaRirState';
import { useSelector } from '@/store/hooks';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';
import { OfferTile } from './OfferTile';
import { openOffer } from './openOffer';

const GAP = 16;
const WIDTH = (DeviceInitialWidth - 3 * GAP) / 2;

type Props = { readonly data: readonly VizaRirCoupon[]; readonly hub: Hub; readonly isPartner: boolean };

/** Deals in two columns. */
export function VizaRirCouponGrid({ data, hub, isPartner }: Props) {
  const claimedIds = useSelector(selectMyVizaRirClaimedCouponIds);
  return (
    <View style={styles.grid}>
      {data.map((item) => {
        const id = getOfferId(item);
        const isClaimed = claimedIds.has(id);
        return (
          <OfferTile
            key={id}
            data={item}
            isVip={hub.isVip}
            isClaimed={isClaimed}
            onPress={() => openOffer(item, hub, { isClaimed, isCouponOutStock: isOutOfStock(item), showMerchantListButton: !isPartner })}
            imageUrl={item.asset?.imageUrl}
            width={WIDTH}
            imageHeight={WIDTH}
            fadedOpacity={0.7}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 24, paddingHorizontal: GAP, paddingVertical: 16 },
});
