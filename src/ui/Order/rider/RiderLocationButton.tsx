import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type View as NativeView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { TooltipFlagsType } from '@/model/app/guideFlags';
import { setTooltipStatus } from '@/store/app/actions';
import { useNeedShowTooltip } from '@/store/app/guideStatus';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectRiderTrackingIsSeen } from '@/store/order/orderStatusScreen';
import { follow, useNativeDriver } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';
import { View } from '@/ui/commons/View';
import { RoundButton } from './RoundButton';

type Props = { readonly orderId: string; readonly onPress: () => void };

/** Opens the map with the rider. Until the customer has pressed it once, it draws attention by a tooltip or by jumping now and then. */
export function RiderLocationButton({ orderId, onPress }: Props) {
  const dispatch = useDispatch();
  const target = useRef<NativeView>(null);
  const isSeen = useSelector((state) => selectRiderTrackingIsSeen(state, orderId));
  const isNew = useNeedShowTooltip(TooltipFlagsType.trackingRiderLocation);
  const isGuided = isNew && !isSeen;
  const hop = useHop(!isSeen && !isGuided);
  const bob = useBob(isGuided);
  const endGuide = () => dispatch(setTooltipStatus({ key: TooltipFlagsType.trackingRiderLocation, status: true }));
  const open = () => {
    endGuide();
    onPress();
  };
  return (
    <View ref={target}>
      <Animated.View style={hop}>
        <RoundButton
          name="Location"
          width={14}
          height={18}
          label={translate('tooltip.track_rider_location')}
          testID="rider_location"
          onPress={open}
        />
        {!isSeen && <View ORANGE_900 style={styles.dot} />}
      </Animated.View>
      <Animated.View style={bob}>
        <ZRTooltip
          target={target}
          isVisible={isGuided}
          contentType="tooltip"
          alignment="leading"
          onClose={endGuide}
          content={
            <Text title4Reg WHITE>
              {translate('tooltip.track_rider_location')}
            </Text>
          }
        />
      </Animated.View>
    </View>
  );
}

const PERIOD = 3000;
/** The jump takes place at the beginning of each period. */
const times = [0, 40, 80, 90, 100];

function useHop(isOn: boolean) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return;
    const run = Animated.timing(time, { toValue: PERIOD, duration: PERIOD, delay: PERIOD, easing: Easing.inOut(Easing.ease), useNativeDriver });
    const hops = Animated.loop(run, { iterations: 3 });
    hops.start();
    return () => {
      hops.stop();
      time.setValue(0);
    };
  }, [isOn, time]);
  const hop = (...outputRange: number[]) => follow(time, times, outputRange);
  return { transform: [{ translateY: hop(0, -10, 0, 0, 0) }, { scaleX: hop(1, 0.8, 1, 1.2, 1) }, { scaleY: hop(1, 1.1, 1, 0.8, 1) }] };
}

/** The tooltip has to be in its place first. In milliseconds. */
const BOB_DELAY = 3000;

/** Moves the tooltip up and down as long as it is visible. */
function useBob(isOn: boolean) {
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return;
    const to = (toValue: number) => Animated.timing(lift, { toValue, duration: 600, useNativeDriver });
    const bobbing = Animated.loop(Animated.sequence([to(7), to(0)]));
    const timer = setTimeout(() => bobbing.start(), BOB_DELAY);
    return () => {
      clearTimeout(timer);
      bobbing.stop();
      lift.setValue(0);
    };
  }, [isOn, lift]);
  return { transform: [{ translateY: lift }] };
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 0, right: 0, width: 8, height: 8, borderRadius: 4 },
});
