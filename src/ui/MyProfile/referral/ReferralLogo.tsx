import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';

/** Jumps into place on the edge of the white sheet, and then grows a little while the page scrolls. */
export function ReferralLogo({ scrollY }: { readonly scrollY: Animated.Value }) {
  const [entrance] = useState(() => new Animated.Value(isMotionUnwanted() ? 1 : 0));
  useEffect(() => {
    const motion = Animated.timing(entrance, { toValue: 1, duration: 1500, easing: Easing.bounce, useNativeDriver });
    motion.start();
    return () => motion.stop();
  }, [entrance]);

  const scroll = (outputRange: number[]) => follow(scrollY, [-100, 0, 340], outputRange);
  const enter = (outputRange: number[]) => entrance.interpolate({ inputRange: [0, 0.5, 1], outputRange });
  return (
    <Animated.View
      style={[
        styles.logo,
        {
          transform: [
            { translateX: enter([-10, 10, 0]) },
            { scale: enter([0.8, 1.1, 1]) },
            { translateX: scroll([10, 0, 10]) },
            { scale: scroll([1.15, 1, 1.15]) },
          ],
        },
      ]}
    >
      <Picture name="referral_logo" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Two thirds of it are above the sheet.
  logo: { marginTop: -111, marginBottom: 12, marginHorizontal: 10 },
  picture: { width: '100%', aspectRatio: 355 / 166 },
});
