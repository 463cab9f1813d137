import { Pressable, StyleSheet } from 'react-native';
import { isAvailableRiderTracking, isKxDelayed, type OrderStatusDisplayType } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { FrameSequence } from '@/ui/commons/FrameSequence';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { useOpenTracking } from '@/ui/Order/rider/useOpenTracking';
import { getAnimationFrames } from './animationFrames';

type Props = { readonly order: Order; readonly shown: OrderStatusDisplayType };

const size = { width: DeviceInitialWidth, height: Math.round(DeviceInitialWidth / 1.875) };

/** Moves while the customer waits. While a rider is on the way, a press shows where. */
export function OrderStatusAnimation({ order, shown }: Props) {
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  const openTracking = useOpenTracking(order.id);
  const late = order.status === 'READY' ? 'WAIT_CONFIRM' : 'PREPARE_FOOD';
  const frames = getAnimationFrames(order, isKxDelayed(order, delay) ? late : shown);
  return (
    <Pressable accessible={false} focusable={false} onPress={isAvailableRiderTracking(order) ? openTracking : undefined} style={styles.area}>
      {frames && <FrameSequence key={frames[0]} name="OrderReadySprite" {...size} frames={frames} rate={3} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { ...size, marginTop: 16 },
});
