import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';

const DURATION = 2000;

/** The positions and sizes of the pictures depend on the screen's height. */
const SCALE = DeviceInitialHeight / 812;

/** A short animation before home opens. */
export function JoiningScreen() {
  const [drift] = useState(() => new Animated.Value(0));
  // Going back opens home at once, because the steps before are finished.
  useStepBack(true, goHome);

  useEffect(() => {
    Animated.timing(drift, { toValue: 1, duration: DURATION, easing: Easing.out(Easing.sin), useNativeDriver }).start();
    const timer = setTimeout(goHome, DURATION);
    return () => clearTimeout(timer);
  }, [drift]);

  const move = (distance: number) => ({ transform: [{ translateX: drift.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) }] });
  return (
    <View MINT_400 style={styles.screen}>
      <Picture name="img_register_success" width={375 * SCALE} style={styles.success} />
      <Text tormaBold GREY_950 style={styles.words}>
        {translate('join_welcome')}
      </Text>
      <Animated.View style={[styles.upperRow, move(80)]}>
        <Foods name="img_foods_row_1" width={491} />
      </Animated.View>
      <Animated.View style={[styles.lowerRow, move(-180)]}>
        <Foods name="img_foods_row_2" width={609} />
      </Animated.View>
    </View>
  );
}

/** Repeated, so that a wide screen isn't empty at the end of the animation. */
const Foods = ({ name, width }: { readonly name: PictureName; readonly width: number }) => (
  <View style={styles.foods}>
    <Picture name={name} width={width * SCALE} />
    <Picture name={name} width={width * SCALE} />
  </View>
);

function goHome() {
  NavigationService.reset('Home');
  return true;
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  success: { position: 'absolute', top: '10.4%', alignSelf: 'center' },
  words: { position: 'absolute', top: '48.8%', left: 0, right: 0, textAlign: 'center', fontSize: 28, lineHeight: 38 },
  upperRow: { position: 'absolute', top: '62.2%', left: -100 },
  foods: { flexDirection: 'row' },
  lowerRow: { position: 'absolute', top: '77%' },
});
