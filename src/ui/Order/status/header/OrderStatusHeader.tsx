import { isFinished } from '@/model/order/displayStatus';
import { useReorder } from '@/ui/Order/useReorder';
import { CancelledPayment } from './CancelledPayment';
import { CompletedOrderHeader } from './CompletedOrderHeader';
import type { HeaderProps } from './headerProps';
import { OngoingOrderHeader } from './OngoingOrderHeader';

/** The current status of an order, or the final one. */
export function OrderStatusHeader(props: HeaderProps) {
  const orderAgain = useReorder(props.order);
  if (props.order.status === 'DELETED') return <CancelledPayment onOrderAgain={orderAgain} />;
  return isFinished(props.order) ? <CompletedOrderHeader {...props} /> : <OngoingOrderHeader {...props} />;
}
