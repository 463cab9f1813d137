import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { HEADER_HEIGHT, HERO_HEIGHT, SCALE } from './layout';

type Props = { readonly title?: string; readonly description?: string; readonly scrollY: Animated.Value };

/** The title of the page behind the events. It scrolls more slowly than they do, and grows when they are pulled down. */
export function EventHubHeaderCard({ title, description, scrollY }: Props) {
  const opacity = follow(scrollY, [20, 122], [1, 0]);
  const translateY = follow(scrollY, [0, 242], [0, -80]);
  const scale = follow(scrollY, [-100, 0, 242], [1.04, 1, 0.8]);
  return (
    <Animated.View style={[styles.card, { opacity, transform: [{ translateY }, { scale }] }]}>
      <View style={styles.words}>
        <Text tormaBold GREY_950 role="heading" numberOfLines={2} style={styles.title}>
          {title || translate('event_hub.page_title')}
        </Text>
        <Text title3Reg GREY_600 numberOfLines={2}>
          {description || translate('event_hub.description')}
        </Text>
      </View>
      <Bobbing>
        <Picture name="event_hub" width={160 * SCALE} />
      </Bobbing>
    </Animated.View>
  );
}

/** Moves a little too far, and back. */
const entrance = Easing.bezier(0.68, -0.6, 0.32, 1.6);
const HEIGHT = 7;

/** Jumps into place, and then keeps moving slightly. */
function Bobbing({ children }: { readonly children: React.ReactNode }) {
  const [size] = useState(() => new Animated.Value(isMotionUnwanted() ? 1 : 0.8));
  const [offset] = useState(() => new Animated.Value(isMotionUnwanted() ? 0 : -HEIGHT));
  useEffect(() => {
    if (isMotionUnwanted()) return;
    const go = (value: Animated.Value, toValue: number, duration: number, easing = Easing.inOut(Easing.ease)) =>
      Animated.timing(value, { toValue, duration, easing, useNativeDriver });
    const motion = Animated.sequence([
      Animated.parallel([go(size, 1, 680, entrance), go(offset, HEIGHT, 680, entrance)]),
      Animated.loop(Animated.sequence([go(offset, -HEIGHT, 2000), go(offset, HEIGHT, 2000)]), { resetBeforeIteration: false }),
    ]);
    motion.start();
    return () => motion.stop();
  }, [size, offset]);
  return <Animated.View style={{ transform: [{ translateY: offset }, { scale: size }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: HEADER_HEIGHT - HERO_HEIGHT,
    left: 0,
    right: 0,
    height: HERO_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 8,
  },
  words: { flex: 1, gap: 6 },
  title: { fontSize: 32 * SCALE, lineHeight: 46 * SCALE },
});
