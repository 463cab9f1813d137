import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { StampEvent } from '@/model/loyalty/promotionEvent';
import { getRewardPicture } from '@/model/loyalty/stampCard';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { getRewardCoupon } from '@/store/coupon/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Touchable } from '@/ui/commons/Touchable';

type Props = { readonly data: StampEvent | null; readonly onOpen: () => void };

/** The next reward. Pressing it claims an earned one, or otherwise opens the event. */
export function FrequencyRewardButton({ data, onOpen }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isActive = data !== null && data.pendingRewardCount > 0;
  const { opacity, rotate } = useWiggle(isActive);

  function fetchReward() {
    if (!isLoggedIn || !data) return;
    dispatch(getRewardCoupon({ eventId: data.id }));
    NavigationService.navigate('CouponBox');
    sendEvent('Get Event Reward', { eventId: data.id });
  }

  return (
    <Touchable
      testID="stamp_reward"
      accessibilityLabel={translate(isActive ? 'frequencyEventSection.get_reward' : 'frequencyEventSection.ongoing')}
      onPress={isActive ? fetchReward : onOpen}
    >
      <Animated.View style={{ opacity, transform: [{ rotate }] }}>
        <NetworkImage
          uri={data && getRewardPicture(data)}
          default={{ image: 'frequency_default_reward' }}
          resizeMode="contain"
          style={styles.picture}
        />
      </Animated.View>
    </Touchable>
  );
}

const PERIOD = 3500;
/** The angles of the shaking, at parts of its period. Before and after them it doesn't move. */
const turns = [
  [0.69, 0],
  [0.74, -16],
  [0.79, 14],
  [0.83, -8],
  [0.87, 4],
  [0.9, -2],
  [0.93, 0],
] as const;
const START = 0.69;
const END = 0.93;

function useWiggle(isActive: boolean) {
  const [opacity] = useState(() => new Animated.Value(0.3));
  const [time] = useState(() => new Animated.Value(START));
  useEffect(() => {
    Animated.timing(opacity, { toValue: isActive ? 1 : 0.3, duration: 240, useNativeDriver }).start();
    if (!isActive || isMotionUnwanted()) return;
    const motion = Animated.loop(
      Animated.sequence([
        Animated.delay(START * PERIOD),
        Animated.timing(time, { toValue: END, duration: (END - START) * PERIOD, easing: Easing.linear, useNativeDriver }),
        Animated.delay((1 - END) * PERIOD),
      ]),
    );
    motion.start();
    return () => {
      motion.stop();
      time.setValue(START);
    };
  }, [isActive, opacity, time]);
  const rotate = time.interpolate({ inputRange: turns.map(([share]) => share), outputRange: turns.map(([, degrees]) => `${degrees}deg`) });
  return { opacity, rotate };
}

const styles = StyleSheet.create({
  picture: { width: 48, height: 48 },
});
