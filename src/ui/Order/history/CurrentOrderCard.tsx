import { translate } from '@/i18n/translate';
import { DeliveryType } from '@/model/merchant/merchant';
import { isKxDelayed } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { getOrderStatusTitle } from '@/model/order/status';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useCurrentOrder } from '@/store/order/orders';
import { getFormattedDateString } from '@/utils/date';
import { OrderRow } from './OrderRow';
import { OrderTitleComponent } from './OrderTitleComponent';
import { UnderWayLine } from './UnderWayLine';

type Props = { readonly id: string; readonly height?: number; readonly onPress: (orderId: string) => void };

/** An ongoing order, with its status and time. */
export function CurrentOrderCard({ id, height, onPress }: Props) {
  const order = useCurrentOrder(id);
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  if (!order) return null;
  return (
    <OrderRow height={height} onPress={() => onPress(id)}>
      <UnderWayLine text={getStatusText(order, delay)} />
      <OrderTitleComponent order={order} />
    </OrderRow>
  );
}

function getStatusText(order: Order, delay: number) {
  if (order.deliveryType === DeliveryType.OWNFLEET_3P) return translate('status_3p');
  const title = getOrderStatusTitle(isKxDelayed(order, delay) ? { status: 'ACCEPTED' } : order).replace('\n', ' ');
  return [title, getFormattedDateString(order.createdAt, 'HH:mm')].filter(Boolean).join(' • ');
}
