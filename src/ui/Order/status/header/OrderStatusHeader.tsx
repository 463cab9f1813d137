import { isFinished } from '@/model/order/displayStatus';
import { getOrderEndText } from '@/model/order/statusTexts';
import { useReorder } from '@/ui/Order/useReorder';
import { CancelledPayment } from './CancelledPayment';
import { CompletedOrderHeader } from './CompletedOrderHeader';
import type { HeaderProps } from './headerProps';
import { OngoingOrderHeader } from './OngoingOrderHeader';
import { Outcome } from './Outcome';

/** The current status of an order, or the final one. */
export function OrderStatusHeader(props: HeaderProps) {
  const { order } = props;
  const orderAgain = useReorder(order);
  const isOver = isFinished(order);
  const Header = isOver ? CompletedOrderHeader : OngoingOrderHeader;
  return (
    <Outcome text={isOver ? getOrderEndText(order) : ''}>
      {order.status === 'DELETED' ? <CancelledPayment onOrderAgain={orderAgain} /> : <Header {...props} />}
    </Outcome>
  );
}
