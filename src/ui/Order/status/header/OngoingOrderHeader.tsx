import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getOrderStatusDisplayType } from '@/model/order/displayStatus';
import { getEtaText, getOrderStatusText, needShowEtaText } from '@/model/order/statusTexts';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import type { HeaderProps } from './headerProps';
import { OrderCancelButton } from './OrderCancelButton';
import { OrderProgressBar } from './OrderProgressBar';
import { OrderStatusAnimation } from './OrderStatusAnimation';
import { OrderStatusTitle } from './OrderStatusTitle';

/** The current status, the expected time and the progress of an order. */
export function OngoingOrderHeader({ order, isHost }: HeaderProps) {
  const shown = getOrderStatusDisplayType(order);
  return (
    <View style={styles.header}>
      <OrderStatusTitle {...getOrderStatusText(order, shown)} isKXDelivery={order.deliveryType === '1P_OWNFLEET_KX'} />
      {isHost && <OrderCancelButton order={order} shown={shown} />}
      {needShowEtaText(order) && (
        <View MINT_50 style={styles.eta}>
          <Text title3Med ORANGE_900 style={styles.centred}>
            {getEtaText(order)}
          </Text>
        </View>
      )}
      {order.deliveryType === 'SELF_PICKUP' && order.csId ? <PickupOrderNumber csId={order.csId} /> : null}
      <OrderStatusAnimation order={order} shown={shown} />
      <OrderProgressBar order={order} />
    </View>
  );
}

/** The number to say at the merchant's counter: the last part of the order's number. */
const PickupOrderNumber = ({ csId }: { readonly csId: string }) => (
  <Text title3Med ORANGE_900 style={[styles.centred, styles.number]}>
    {`${translate('history_orderNo')}: #${csId.split('-').at(-1)}`}
  </Text>
);

const styles = StyleSheet.create({
  header: { paddingTop: 16 },
  centred: { textAlign: 'center' },
  eta: { marginTop: 16, marginHorizontal: 16, paddingHorizontal: 12, paddingVertical: 10, borderRadius: 8 },
  number: { marginTop: 16 },
});
