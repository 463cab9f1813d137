import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { DeviceInitialHeight, StatusBarHeight } from '@/ui/commons/layout';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';
import { COLLAPSE_DISTANCE, COVER_HEIGHT } from '@/ui/Merchant/layout';

/** A dark gradient below the phone's status bar, whose texts are light. */
const shade = ['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0)'] as const;

/** The longest distance that the menu can be pulled down. */
const LONGEST_PULL = DeviceInitialHeight - COVER_HEIGHT;

/** The merchant's picture behind its page. It grows when the menu is pulled down, and fades when the menu scrolls over it. */
export function MerchantCover({ uri, scrollY }: { readonly uri: string; readonly scrollY: Animated.Value }) {
  const scale = scrollY.interpolate({
    inputRange: [-LONGEST_PULL, 0],
    outputRange: [DeviceInitialHeight / COVER_HEIGHT, 1],
    extrapolateRight: 'clamp',
  });
  const translateY = scrollY.interpolate({ inputRange: [-LONGEST_PULL, 0], outputRange: [LONGEST_PULL * 0.2, 0], extrapolateRight: 'clamp' });
  const opacity = follow(scrollY, [COLLAPSE_DISTANCE / 3, COLLAPSE_DISTANCE], [1, 0]);
  return (
    <Animated.View style={[styles.cover, { opacity, transform: [{ scale }, { translateY }] }]}>
      <NetworkImage
        uri={uri}
        default={{ svg: { name: 'Logo', width: 144, height: 30, fill: ColorPalette.GREY_300 } }}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={shade} style={styles.shade} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', left: 0, right: 0, top: 0, height: COVER_HEIGHT },
  shade: { position: 'absolute', left: 0, right: 0, top: 0, height: StatusBarHeight + 56 },
});
