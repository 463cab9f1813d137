import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/ui/commons/Image';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Carousel } from '@/ui/commons/list/Carousel';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';

/** Darkens the edges, so that white icons are visible on light photos. */
const shade = [ColorPalette.BLACK_BACKGROUND_TRANSPARENT_60, ColorPalette.TRANSPARENT] as const;

/** Photos in full size, side by side. */
export function PhotoViewerScreen() {
  const { urls, initIndex = 0 } = useRouteParams<'PhotoViewerScreen'>();
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(initIndex);
  const getPlace = (position: number) => `${position + 1}/${urls.length}`;
  return (
    <View BLACK style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Carousel
        items={urls}
        initialIndex={initIndex}
        onChange={setIndex}
        renderItem={(url, position) => <Image source={url} accessibilityLabel={getPlace(position)} style={styles.photo} />}
      />
      <LinearGradient colors={shade} style={[styles.bar, { paddingTop: top + 16 }]}>
        <LeaveButton name="Close" width={24} height={24} fill={ColorPalette.WHITE} noPadding hitSlop={12} />
        <Text title3Med WHITE {...useLiveText(getPlace(index))}>
          {getPlace(index)}
        </Text>
        <View style={styles.balance} />
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  photo: { width: '100%', height: '100%' },
  bar: {
    pointerEvents: 'box-none',
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 16,
    paddingBottom: 40,
  },
  balance: { width: 24 },
});
