import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isKxDelayed, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { cancelOrder } from '@/store/order/actions';
import { cancelPaymentProcessing } from '@/store/payment/actions';
import { selectIsCancelPaymentProcessing } from '@/store/payment/payment';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly order: Order; readonly shown: OrderStatusDisplayType };

/** Gives up the payment while it is under way, and the order after that. */
export function OrderCancelButton({ order, shown }: Props) {
  const dispatch = useDispatch();
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  const isCancelling = useSelector(selectIsCancelPaymentProcessing);
  if (!order.canUserCancel || isKxDelayed(order, delay)) return null;

  const isUnpaid = shown === 'PAYMENT_PROCESS';
  const label = translate(isUnpaid ? 'button.cancel' : 'cancel_order_button');
  const cancel = () => dispatch(isUnpaid ? cancelPaymentProcessing.request(order.id) : cancelOrder.request({ orderId: order.id }));
  return (
    <Touchable disabled={isCancelling} hitSlop={8} onPress={cancel} testID={label} style={styles.button}>
      <Text title5Med GREY_500>
        {label}
      </Text>
      {isCancelling && <ActivityIndicator color={ColorPalette.MINT_400} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    minWidth: 96,
    marginTop: 16,
    paddingHorizontal: 19,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 16,
  },
});
