import { useEffect, useRef, useState } from 'react';
import { DeliveryType } from '@/model/merchant/merchant';
import type { Order } from '@/model/order/order';
import { selectHippoChatConfigs } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { getOrder } from '@/store/order/actions';
import { selectOrderError } from '@/store/order/orderStatusScreen';
import { useCurrentOrder } from '@/store/order/orders';
import { orderPolling } from '@/store/order/trackingActions';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { useIsHost } from '@/ui/Order/useIsHost';
import { type LiveMapRef, OrderTrackingLiveMap } from './OrderTrackingLiveMap';
import { OrderTrackingPollingMap } from './OrderTrackingPollingMap';
import { TrackingScreen } from './TrackingScreen';

/** Shows the rider of an order on a map. */
export function OrderTrackingScreen() {
  const { orderId } = useRouteParams<'OrderTracking'>();
  const dispatch = useDispatch();
  const order = useCurrentOrder(orderId);
  const error = useSelector((state) => selectOrderError(state, orderId));
  const isKnown = order !== undefined;

  // After a reload of the page only the order's id is known.
  useEffect(() => {
    if (!isKnown) dispatch(getOrder.request({ orderId }));
  }, [orderId, isKnown, dispatch]);

  if (order) return <Followed key={order.id} order={order} />;
  return <TrackingScreen isLoading={!error} error={error} onRetry={() => dispatch(getOrder.request({ orderId }))} />;
}

function Followed({ order: latest }: { readonly order: Order }) {
  // Which map is shown depends on the order's status when the screen opened.
  const [order] = useState(latest);
  const dispatch = useDispatch();
  const isHost = useIsHost(order);
  const { applicableDeliveryType } = useSelector(selectHippoChatConfigs);
  const liveMap = useRef<LiveMapRef>(null);
  const isChatOffered = applicableDeliveryType.includes(order.deliveryType);
  const isPolled = order.deliveryType === DeliveryType.FIRST_PARTY_OWNFLEET_KX;
  const refresh = () => (isPolled ? dispatch(orderPolling.refresh(order.id)) : liveMap.current?.refresh());

  return (
    <TrackingScreen onRefresh={refresh}>
      {isPolled ? (
        <OrderTrackingPollingMap order={order} polling={orderPolling} isCallEnabled={isHost} />
      ) : (
        <OrderTrackingLiveMap ref={liveMap} order={order} isCallEnabled={isHost} isChatEnabled={isHost && isChatOffered} />
      )}
    </TrackingScreen>
  );
}
