import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Shown when there are no events near the address. */
export const NoEvents = () => (
  <View style={styles.area}>
    <Swaying>
      <Picture name="event_hub_empty" style={StyleSheet.absoluteFill} />
    </Swaying>
    <Text title2Bold GREY_950 style={styles.title}>
      {translate('event_hub.empty_title')}
    </Text>
    <Text title4Reg GREY_600 style={styles.text}>
      {translate('event_hub.empty_description')}
    </Text>
  </View>
);

function Swaying({ children }: { readonly children: React.ReactNode }) {
  const [side] = useState(() => new Animated.Value(isMotionUnwanted() ? 0.5 : 0));
  useEffect(() => {
    if (isMotionUnwanted()) return;
    const go = (toValue: number) => Animated.timing(side, { toValue, duration: 1600, easing: Easing.inOut(Easing.ease), useNativeDriver });
    const motion = Animated.loop(Animated.sequence([go(1), go(0)]));
    motion.start();
    return () => motion.stop();
  }, [side]);
  const translateY = side.interpolate({ inputRange: [0, 1], outputRange: [-5, 5] });
  const rotateY = side.interpolate({ inputRange: [0, 1], outputRange: ['-10deg', '10deg'] });
  return <Animated.View style={[styles.picture, { transform: [{ translateY }, { rotateY }] }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 50, paddingHorizontal: 16 },
  picture: { width: '100%', maxWidth: 377, aspectRatio: 377 / 102 },
  title: { marginTop: 20, textAlign: 'center' },
  text: { marginTop: 4, textAlign: 'center' },
});
