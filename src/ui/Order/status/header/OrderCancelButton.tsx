import { translate } from '@/i18n/translate';
import { isKxDelayed, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { cancelOrder } from '@/store/order/actions';
import { selectIsOrderCancelling } from '@/store/order/orderStatusScreen';
import { cancelPaymentProcessing } from '@/store/payment/actions';
import { selectIsCancelPaymentProcessing } from '@/store/payment/payment';
import { CancelPill } from './CancelPill';

type Props = { readonly order: Order; readonly shown: OrderStatusDisplayType };

/** Cancels the payment while it is under way, and later the order. */
export function OrderCancelButton({ order, shown }: Props) {
  const dispatch = useDispatch();
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  const isPaymentCancelling = useSelector(selectIsCancelPaymentProcessing);
  const isOrderCancelling = useSelector((state) => selectIsOrderCancelling(state, order.id));
  if (!order.canUserCancel || isKxDelayed(order, delay)) return null;

  const isUnpaid = shown === 'PAYMENT_PROCESS';
  const cancel = () => dispatch(isUnpaid ? cancelPaymentProcessing.request(order.id) : cancelOrder.request({ orderId: order.id }));
  return (
    <CancelPill
      label={translate(isUnpaid ? 'button.cancel' : 'cancel_order_button')}
      isCancelling={isPaymentCancelling || isOrderCancelling}
      onPress={cancel}
    />
  );
}
