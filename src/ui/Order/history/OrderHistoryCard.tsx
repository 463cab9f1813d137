import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DeliveryType } from '@/model/merchant/merchant';
import { getReorderParams, type Order } from '@/model/order/order';
import { getOrderEndText } from '@/model/order/statusTexts';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { requestReorder } from '@/store/order/actions';
import { selectIsOrderLoading } from '@/store/order/orderStatusScreen';
import { useCurrentOrder } from '@/store/order/orders';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { useIsHost } from '@/ui/Order/useIsHost';
import { useRating } from '@/ui/Order/useRating';
import { getFormattedDateString } from '@/utils/date';
import { OrderRow } from './OrderRow';
import { OrderTitleComponent } from './OrderTitleComponent';

/** A finished order, with buttons to rate it and to order again. */
export function OrderHistoryCard({ id }: { readonly id: string }) {
  const order = useCurrentOrder(id);
  const isHost = useIsHost(order);
  if (!order) return null;
  const isCancelled = order.status === 'CANCELED';
  const day = getFormattedDateString(order.createdAt, translate('date_format.day'));
  return (
    <View>
      <OrderRow onPress={() => NavigationService.navigate('OrderStatus', { orderId: id })}>
        <View style={styles.status}>
          <EndIcon order={order} />
          <Text title4Med GREY_600 RED_400={isCancelled} testID="order_status">
            {getOrderEndText(order)}
          </Text>
          {day ? (
            <Text title4Reg GREY_600 GREY_400={isCancelled}>
              {`• ${day}`}
            </Text>
          ) : null}
        </View>
        <OrderTitleComponent order={order} isCancelled={isCancelled} />
      </OrderRow>
      {isHost && <Buttons order={order} />}
    </View>
  );
}

function EndIcon({ order: { status, deliveryType } }: { readonly order: Order }) {
  if (status === 'CANCELED') return <Icon name="Description" fill={ColorPalette.RED_400} testID="order_status_icon" />;
  if (deliveryType === DeliveryType.OWNFLEET_3P) return null;
  return <Icon name="CircleChecked" fill={ColorPalette.GREY_400} testID="order_status_icon" />;
}

function Buttons({ order }: { readonly order: Order }) {
  const dispatch = useDispatch();
  const rate = useRating(order, { isListed: true });
  const isOpening = useSelector((state) => selectIsOrderLoading(state, order.id));
  const canReorder = !order.groupCartId && Boolean(order.merchantId);
  if (!rate && !canReorder) return null;
  return (
    <View style={styles.buttons}>
      {rate && (
        <Touchable WHITE disabled={isOpening} onPress={rate} style={[styles.button, canReorder && styles.left]}>
          {isOpening ? (
            <ActivityIndicator size="small" color={ColorPalette.MINT_400} />
          ) : (
            <Text title4Med GREY_700>
              {translate('order_rate_button')}
            </Text>
          )}
        </Touchable>
      )}
      {canReorder && (
        <Touchable WHITE onPress={() => dispatch(requestReorder(getReorderParams(order)))} style={styles.button}>
          <Text title4Med MINT_400>
            {translate('reorder_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  left: { borderRightWidth: 1, borderRightColor: ColorPalette.GREY_200 },
});
