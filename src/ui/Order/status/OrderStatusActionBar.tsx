import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { useDispatch } from '@/store/hooks';
import { confirmSelfPickedOrder } from '@/store/order/actions';
import { bottomSpace } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { useCallHelp } from '@/ui/Order/useCallHelp';
import { useRating } from '@/ui/Order/useRating';
import { useReorder } from '@/ui/Order/useReorder';

export const HEIGHT = 80 + bottomSpace;
const DEBOUNCE = 1500;

/** What the customer can do about the order, in this order: rate it, have it again, ask for help, say that it was fetched. */
export function OrderStatusActionBar({ order }: { readonly order: Order }) {
  const dispatch = useDispatch();
  const callHelp = useCallHelp(order);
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
    <View WHITE style={styles.bar}>
      {rate && <BarButton label={translate('order_rate_button')} onPress={rate} />}
      {canReorder && <BarButton isFilled label={translate('reorder_button')} onPress={orderAgain} />}
      {!rate && !canReorder && !canPickUp && <BarButton label={translate('help_msg_button')} onPress={callHelp} />}
      {canPickUp && <BarButton isFilled label={translate('pickup_confirm')} onPress={confirmPickup} />}
    </View>
  );
}

type ButtonProps = { readonly label: string; readonly isFilled?: boolean; readonly onPress: () => void };

const BarButton = ({ label, isFilled = false, onPress }: ButtonProps) => (
  <Touchable WHITE MINT_400={isFilled} onPress={onPress} testID={label} style={styles.button}>
    <Text title3Med MINT_400 WHITE={isFilled} numberOfLines={1} adjustsFontSizeToFit>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    ...Shadows.black06Top,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 8,
    paddingBottom: 16 + bottomSpace,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorPalette.GREY_200,
  },
  button: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorPalette.MINT_400,
    borderRadius: 8,
  },
});
