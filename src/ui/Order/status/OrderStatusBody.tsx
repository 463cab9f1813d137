import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { isGone } from '@/model/payment/params';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyTierMetadata } from '@/store/loyalty/loyalty';
import { selectOrderDisclaimer } from '@/store/order/orderStatusScreen';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { OrderPaymentSummary } from '@/ui/Order/bill/OrderPaymentSummary';
import { OrderDishes } from '@/ui/Order/dishes/OrderDishes';
import { OrderMemo } from '@/ui/Order/dishes/OrderMemo';
import { OrderRider } from '@/ui/Order/rider/OrderRider';
import { useIsHost } from '@/ui/Order/useIsHost';
import { CoinsEarnedBanner } from './CoinsEarnedBanner';
import { OrderStatusHeader } from './header/OrderStatusHeader';
import { MerchantDirectionRow } from './MerchantDirectionRow';
import { NativeAdBanner } from './NativeAdBanner';
import { OrderDisclaimerLine } from './OrderDisclaimerLine';
import { OrderInfoRows } from './OrderInfoRows';
import { OrderStatusActionBar } from './OrderStatusActionBar';
import { SplitBillEntry } from './SplitBillEntry';
import { StatusPage } from './StatusPage';

/** All information about an order, with the current status first. */
export function OrderStatusBody({ order }: { readonly order: Order }) {
  const isHost = useIsHost(order);
  const disclaimer = useSelector((state) => selectOrderDisclaimer(state, order));
  const { coinUrl } = useSelector(selectLoyaltyTierMetadata);
  return (
    <>
      <StatusPage hasBar={isHost}>
        <OrderStatusHeader order={order} isHost={isHost} />
        {order.deliveryType === 'SELF_PICKUP' ? <MerchantDirectionRow order={order} /> : <OrderRider order={order} isHost={isHost} />}
        <OrderDisclaimerLine desc={disclaimer} />
        {!isFinished(order) && <NativeAdBanner screenName="OrderStatus" separator={disclaimer ? 'bottom' : 'top'} />}
        {!disclaimer && !isFinished(order) && <SectionSeparator />}
        {!isGone(order) && <SplitBillEntry bills={order.groupUserDish} />}
        <OrderDishes order={order} />
        <OrderMemo memo={order.memo} />
        <OrderPaymentSummary order={order} coinUrl={coinUrl} />
        {isHost && <CoinsEarnedBanner pointsEarned={order.pointsEarned} coinUrl={coinUrl} />}
        <OrderInfoRows order={order} />
      </StatusPage>
      <ErrorBoundary record={order}>{isHost && <OrderStatusActionBar order={order} />}</ErrorBoundary>
    </>
  );
}
