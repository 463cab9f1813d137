import { useRef } from 'react';
import { translate } from '@/i18n/translate';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { useDispatch } from '@/store/hooks';
import { confirmSelfPickedOrder } from '@/store/order/actions';
import { useRating } from '@/ui/Order/useRating';
import { useReorder } from '@/ui/Order/useReorder';
import { ActionBar, BarButton } from './ActionBar';
import { HelpButton } from './HelpButton';

const DEBOUNCE = 1500;

/** The buttons for an order: rate it, order again, get help, or confirm the pickup. */
export function OrderStatusActionBar({ order }: { readonly order: Order }) {
  const dispatch = useDispatch();
  const orderAgain = useReorder(order);
  const pressedAt = useRef(0);

  const rate = useRating(order);
  const canReorder = isFinished(order) && !order.groupCartId;
  const canPickUp = order.status === 'READY_TO_PICK' && order.deliveryType === 'SELF_PICKUP';
  const confirmPickup = () => {
    const isRepeated = Date.now() - pressedAt.current < DEBOUNCE;
    pressedAt.current = Date.now();
    if (!isRepeated) dispatch(confirmSelfPickedOrder({ orderId: order.id }));
  };

  return (
    <ActionBar>
      {rate && <BarButton label={translate('order_rate_button')} onPress={rate} />}
      {canReorder && <BarButton isFilled label={translate('reorder_button')} onPress={orderAgain} />}
      {!rate && !canReorder && !canPickUp && <HelpButton agent={order.agent} />}
      {canPickUp && <BarButton isFilled label={translate('pickup_confirm')} onPress={confirmPickup} />}
    </ActionBar>
  );
}
