import { StyleSheet } from 'react-native';
import { hasRider, isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { selectApplicableDeliveryType } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { View } from '@/ui/commons/View';
import { RiderProfile } from './RiderProfile';
import { useIsRiderChatOffered } from './useIsRiderChatOffered';
import { useOpenTracking } from './useOpenTracking';

type Props = { readonly order: Order; readonly isHost: boolean };

/** Who brings the order, for as long as it is under way. */
export function RiderSection({ order, isHost }: Props) {
  const openTracking = useOpenTracking(order.id);
  const canTrack = useSelector(selectApplicableDeliveryType).includes(order.deliveryType);
  const isChatOffered = useIsRiderChatOffered(order.deliveryType);
  if (isFinished(order) || !hasRider(order)) return null;
  return (
    <View>
      <DividerLine type="separator" />
      <View style={styles.rider}>
        <RiderProfile
          order={order}
          fromScreen="OrderStatus"
          isCallEnabled={isHost}
          isChatEnabled={isHost && isChatOffered}
          onOpenLocation={canTrack ? openTracking : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rider: { paddingHorizontal: 16, paddingVertical: 12 },
});
