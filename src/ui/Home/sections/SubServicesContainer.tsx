/*
 * Shows a rounded picture tile for each service in a row that scrolls sideways, and hands the data
 * of a pressed one to `openLinkedPicture`. The tiles share one height, and each takes its width
 * from its picture once that has loaded.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { LinkedPicture } from '@/model/home/fixedSections';
import { Image } from '@/ui/commons/Image';
import { Touchable } from '@/ui/commons/Touchable';
import { Shadows } from '@/ui/commons/theme';
import { openLinkedPicture } from './openLinkedPicture';

const HEIGHT = 52;

/** The services of the app, each behind its own picture. */
export const SubServicesContainer = ({ icons }: { readonly icons: readonly LinkedPicture[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {icons.map((icon) => (
      <SubServiceItem key={icon.id} data={icon} onPress={(pressed) => openLinkedPicture(pressed, 'Select Sub Section', 'subServiceSection')} />
    ))}
  </ScrollView>
);

type ItemProps = { readonly data: LinkedPicture; readonly onPress: (data: LinkedPicture) => void };

function SubServiceItem({ data, onPress }: ItemProps) {
  const { imageUrl, title } = data;
  // A first guess that gives the tile a width before its picture loads: 120 for `MART`, 146 for
  // others.
  const [ratio, setRatio] = useState((title === 'MART' ? 120 : 146) / HEIGHT);
  // Has to stay below `useState`, since hooks must run in the same order on each render.
  if (!imageUrl) return null;
  // A loaded picture of 300 by 100 sets the ratio to 3 and the width to 156. Sizes of 0 are
  // ignored, as they would collapse the tile or give no finite ratio.
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(data)} style={[styles.tile, { width: HEIGHT * ratio }]}>
      <Image
        source={imageUrl}
        accessibilityLabel={title}
        onLoad={({ width, height }) => width > 0 && height > 0 && setRatio(width / height)}
        style={styles.picture}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  tile: { height: HEIGHT, borderRadius: HEIGHT / 2, ...Shadows.type2 },
  picture: { flex: 1, borderRadius: HEIGHT / 2 },
});
