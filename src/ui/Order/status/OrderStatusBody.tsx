import { ScrollView, StyleSheet } from 'react-native';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { selectOrderDisclaimer } from '@/store/order/orderStatusScreen';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { OrderPaymentSummary } from '@/ui/Order/bill/OrderPaymentSummary';
import { OrderDishes } from '@/ui/Order/dishes/OrderDishes';
import { OrderMemo } from '@/ui/Order/dishes/OrderMemo';
import { RiderSection } from '@/ui/Order/rider/RiderSection';
import { useIsHost } from '@/ui/Order/useIsHost';
import { CoinsEarnedBanner } from './CoinsEarnedBanner';
import { OrderStatusHeader } from './header/OrderStatusHeader';
import { MerchantDirectionRow } from './MerchantDirectionRow';
import { NativeAdBanner } from './NativeAdBanner';
import { OrderDisclaimerLine } from './OrderDisclaimerLine';
import { OrderInfoRows } from './OrderInfoRows';
import { HEIGHT, OrderStatusActionBar } from './OrderStatusActionBar';
import { SplitBillEntry } from './SplitBillEntry';

/** All there is to know of an order, with what happens now first. */
export function OrderStatusBody({ order }: { readonly order: Order }) {
  const isHost = useIsHost(order);
  const disclaimer = useSelector((state) => selectOrderDisclaimer(state, order));
  const { coinUrl } = useSelector(selectLoyaltyTierMetadata);
  return (
    <>
      <ScrollView style={styles.area} contentContainerStyle={isHost && styles.content}>
        <View WHITE style={styles.above} />
        <View WHITE>
          <OrderStatusHeader order={order} isHost={isHost} />
          {order.deliveryType === 'SELF_PICKUP' ? <MerchantDirectionRow order={order} /> : <RiderSection order={order} isHost={isHost} />}
          <OrderDisclaimerLine desc={disclaimer} />
          {!isFinished(order) && <NativeAdBanner screenName="OrderStatus" separator={disclaimer ? 'bottom' : 'top'} />}
          {!disclaimer && !isFinished(order) && <SectionSeparator />}
          <SplitBillEntry bills={order.groupUserDish} />
          <OrderDishes order={order} />
          <OrderMemo memo={order.memo} />
          <OrderPaymentSummary order={order} coinUrl={coinUrl} />
          {isHost && <CoinsEarnedBanner pointsEarned={order.pointsEarned} coinUrl={coinUrl} />}
          <OrderInfoRows order={order} />
        </View>
        <Picture name="img_order_bottom_bg" fit="cover" style={styles.edge} />
      </ScrollView>
      {isHost && <OrderStatusActionBar order={order} />}
    </>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: ColorPalette.GREY_200 },
  content: { paddingBottom: HEIGHT + 16 },
  // Whoever pulls the page down sees white above it.
  above: { position: 'absolute', top: -DeviceInitialHeight, left: 0, right: 0, height: DeviceInitialHeight },
  edge: { height: 8 },
});
