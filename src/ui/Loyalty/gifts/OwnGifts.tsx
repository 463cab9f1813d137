import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useSelector } from '@/store/hooks';
import { selectGiftHubClaims } from '@/store/loyalty/giftHubState';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

/** Opens the coupon box. A dot marks gifts that the customer hasn't seen there yet. */
export function OwnGifts() {
  const isNew = useSelector(selectGiftHubClaims).claimed.length > 0;
  return (
    <Touchable onPress={() => NavigationService.navigate('CouponBox')} style={styles.own}>
      <Picture name="gifthub_counpon_icon" width={20} />
      <Text title4Med WHITE>
        {translate('gifthub.my_reward')}
      </Text>
      {isNew && <NewDot />}
    </Touchable>
  );
}

function NewDot() {
  const [jump] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionUnwanted()) return;
    const move = (toValue: number, easing: (step: number) => number) => Animated.timing(jump, { toValue, easing, duration: 180, useNativeDriver });
    const bounce = Animated.sequence([move(-8, Easing.out(Easing.quad)), move(0, Easing.in(Easing.quad))]);
    Animated.loop(bounce, { iterations: 3 }).start();
  }, [jump]);
  return <Animated.View testID="new_gift" style={[styles.dot, { transform: [{ translateY: jump }] }]} />;
}

const styles = StyleSheet.create({
  own: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 14, paddingHorizontal: 16, outlineOffset: -6 },
  dot: { position: 'absolute', top: 10, right: 8, width: 8, height: 8, borderRadius: 4, backgroundColor: ColorPalette.ORANGE_400 },
});
