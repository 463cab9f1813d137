import { StyleSheet } from 'react-native';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { EmptyView } from '@/ui/commons/EmptyView';
import { useReorder } from '@/ui/Order/useReorder';
import { CompletedOrderHeader } from './CompletedOrderHeader';
import { OngoingOrderHeader } from './OngoingOrderHeader';

export type HeaderProps = { readonly order: Order; readonly isHost: boolean };

/** The current status of an order, or the final one. */
export function OrderStatusHeader(props: HeaderProps) {
  const orderAgain = useReorder(props.order);
  if (props.order.status === 'DELETED') {
    return (
      <EmptyView
        imageUri="img_payment_cancel_cat"
        titleKey="empty.title.cancel_payment"
        textKey="empty.text.cancel_payment"
        buttonTextKey="reorder_button"
        onPress={orderAgain}
        style={styles.cancelled}
      />
    );
  }
  return isFinished(props.order) ? <CompletedOrderHeader {...props} /> : <OngoingOrderHeader {...props} />;
}

const styles = StyleSheet.create({
  // The page scrolls, so the header has the height of its content.
  cancelled: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingTop: 24, paddingBottom: 62 },
});
