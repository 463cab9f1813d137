import { getErrorMessage, isRefusal } from '@/model/errors';
import { useSelector } from '@/store/hooks';
import { selectOrderError } from '@/store/order/orderStatusScreen';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { OrderStatusBody } from './OrderStatusBody';
import { OrderStatusButtons } from './OrderStatusButtons';
import { useOrderUpdates } from './useOrderUpdates';

export function OrderStatusScreen() {
  const { orderId } = useRouteParams<'OrderStatus'>();
  return <WatchedOrder key={orderId} orderId={orderId} />;
}

function WatchedOrder({ orderId }: { readonly orderId: string }) {
  const { order, refresh } = useOrderUpdates(orderId);
  const error = useSelector((state) => selectOrderError(state, orderId));
  return (
    <Screen
      hasLine={false}
      buttons={
        <ErrorBoundary record={order}>
          <OrderStatusButtons orderId={orderId} order={order} />
        </ErrorBoundary>
      }
      isLoading={!order && !error}
      error={order ? null : error}
      errorDetail={error && isRefusal(error) ? getErrorMessage(error) : undefined}
      onRetry={refresh}
    >
      {order && <OrderStatusBody order={order} />}
    </Screen>
  );
}
