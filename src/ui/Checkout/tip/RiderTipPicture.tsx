import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly tip: number;
  /** The tip was just removed. */
  readonly isSad: boolean;
  readonly onCalm: () => void;
};

/** A rider who is happy about a tip, and sad when it is removed. */
export const RiderTipPicture = ({ tip, isSad, onCalm }: Props) => (
  <View style={styles.picture}>
    <Picture name={isSad ? 'rider_tip_bg2' : 'rider_tip_bg'} width={93} height={128} />
    {tip > 0 && <RisingHeart key={tip} />}
    {isSad && <Sobbing onEnd={onCalm} />}
  </View>
);

function RisingHeart() {
  const [rise] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(rise, { toValue: 1, duration: 1000, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [rise]);
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [0, -20] });
  return (
    <Animated.View style={[styles.heart, { opacity: rise, transform: [{ translateY }] }]}>
      <Picture name="icon_heart" width={44} height={37} />
    </Animated.View>
  );
}

function Sobbing({ onEnd }: { readonly onEnd: () => void }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const motion = Animated.timing(opacity, { toValue: 0, delay: 2000, duration: 1000, useNativeDriver });
    motion.start(({ finished }) => finished && end());
    return () => motion.stop();
  }, [opacity]);
  return (
    <Animated.View style={[styles.sob, { opacity }]}>
      <View GREY_700 style={styles.bubble}>
        <Text captionReg WHITE numberOfLines={1}>
          {translate('rider_tip.crying')}
        </Text>
      </View>
      <Icon name="TooltipDownArrow" width={12} height={6} fill={ColorPalette.GREY_700} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 93, height: 128 },
  heart: { position: 'absolute', top: 18, right: 0 },
  sob: { position: 'absolute', top: -12, right: 4, alignItems: 'center' },
  bubble: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
});
