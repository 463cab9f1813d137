import { isAvailableRiderTracking, isKxDelayed, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useOpenTracking } from '@/ui/Order/rider/useOpenTracking';
import { getAnimationFrames } from './animationFrames';
import { StatusAnimation } from './StatusAnimation';

type Props = { readonly order: Order; readonly shown: OrderStatusDisplayType };

/** An animation for the current status. While a rider is on the way, pressing it opens the map. */
export function OrderStatusAnimation({ order, shown }: Props) {
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  const openTracking = useOpenTracking(order.id);
  const late = order.status === 'READY' ? 'WAIT_CONFIRM' : 'PREPARE_FOOD';
  const frames = getAnimationFrames(order, isKxDelayed(order, delay) ? late : shown);
  return <StatusAnimation frames={frames} onPress={isAvailableRiderTracking(order) ? openTracking : undefined} />;
}
