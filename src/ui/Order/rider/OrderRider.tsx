import { hasRider, isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { RiderSection } from './RiderSection';
import { useIsRiderChatOffered } from './useIsRiderChatOffered';
import { useOpenTracking } from './useOpenTracking';

type Props = { readonly order: Order; readonly isHost: boolean };

/** The rider of an order. Only the customer who has placed the order can call or write to them. */
export function OrderRider({ order, isHost }: Props) {
  const openTracking = useOpenTracking(order.id);
  const isChatOffered = useIsRiderChatOffered(order.deliveryType);
  if (isFinished(order) || !hasRider(order)) return null;
  return (
    <RiderSection
      order={order}
      deliveryType={order.deliveryType}
      fromScreen="OrderStatus"
      isCallEnabled={isHost}
      isChatEnabled={isHost && isChatOffered}
      onOpenLocation={openTracking}
    />
  );
}
