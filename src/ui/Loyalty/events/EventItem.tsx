import { LinearGradient } from 'expo-linear-gradient';
import { type Animated, StyleSheet, type ViewStyle } from 'react-native';
import type { EventLink } from '@/model/loyalty/eventHub';
import { openPage } from '@/navigation/openPage';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { SCALE, TILE_HEIGHT, TILE_WIDTH } from './layout';

/** How much taller the picture is than its tile, above and below. */
const SPARE = 60;

const shade = ['rgba(0, 0, 0, 0.28)', 'rgba(0, 0, 0, 0)'] as const;

type Props = { readonly link: EventLink; readonly index: number; readonly scrollY: Animated.Value };

/** An event. Its picture moves a little inside its frame while the list scrolls. */
export function EventItem({ link: { title, imageUrl, link }, index, scrollY }: Props) {
  const shift = Math.max(-SPARE, 0.18 * TILE_HEIGHT - 5 * index);
  const translateY = follow(scrollY, [0, TILE_HEIGHT], [0, shift]);
  return (
    <Touchable MINT_500 activeOpacity={0.9} disabled={!link} onPress={() => link && openPage(link)} style={[styles.tile, getPlace(index)]}>
      <NetworkImage uri={imageUrl} default={{ color: ColorPalette.MINT_500 }} style={[styles.picture, { transform: [{ translateY }] }]} />
      <LinearGradient colors={shade} style={styles.shade} />
      <Text tormaBold WHITE numberOfLines={5} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const GAP = 24;
/** How much lower the right column begins. */
const STEP = 40;

function getPlace(index: number): ViewStyle {
  const isRight = index % 2 === 1;
  const marginTop = index === 0 ? 0 : index === 1 ? STEP : isRight ? GAP : GAP - STEP;
  return { marginLeft: isRight ? 20 : 0, marginTop };
}

const styles = StyleSheet.create({
  tile: { ...Shadows.type2, width: TILE_WIDTH, height: TILE_HEIGHT, borderRadius: 8, overflow: 'hidden' },
  picture: { position: 'absolute', top: -SPARE, left: 0, right: 0, height: TILE_HEIGHT + 2 * SPARE },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: '62%' },
  // The padding leaves room for the accents of the first line, which are higher than its line height.
  title: { margin: 12 * SCALE, marginTop: 6 * SCALE, paddingTop: 6 * SCALE, fontSize: 28 * SCALE, lineHeight: 32 * SCALE },
});
