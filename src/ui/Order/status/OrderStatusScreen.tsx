import { StyleSheet } from 'react-native';
import { getErrorMessage, isRefusal } from '@/model/errors';
import { useSelector } from '@/store/hooks';
import { selectOrderError } from '@/store/order/orderStatusScreen';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { OrderStatusBody } from './OrderStatusBody';
import { OrderStatusNavigationBar } from './OrderStatusNavigationBar';
import { useOrderUpdates } from './useOrderUpdates';

/** Where a customer waits for an order, and looks back at it. */
export function OrderStatusScreen() {
  const { orderId } = useRouteParams<'OrderStatus'>();
  return <WatchedOrder key={orderId} orderId={orderId} />;
}

function WatchedOrder({ orderId }: { readonly orderId: string }) {
  const { order, refresh } = useOrderUpdates(orderId);
  const error = useSelector((state) => selectOrderError(state, orderId));
  return (
    <View WHITE style={styles.screen}>
      <OrderStatusNavigationBar orderId={orderId} order={order} />
      {order ? (
        <OrderStatusBody order={order} />
      ) : (
        <LoadingErrorContainer
          isLoading={!error}
          dim
          error={error}
          errorDetail={error && isRefusal(error) ? getErrorMessage(error) : undefined}
          onPress={refresh}
        />
      )}
      <ActionSheetRoot />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
