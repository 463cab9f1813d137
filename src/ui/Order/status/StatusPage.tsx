import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { bottomSpace, DeviceInitialHeight } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { HEIGHT } from './ActionBar';

type Props = {
  /** Room is left for the `ActionBar` that lies over its end. */
  readonly hasBar: boolean;
  readonly children: ReactNode;
};

/** The paper that an order or a parcel is written on. A part of it that can't be drawn leaves the others as they are. */
export const StatusPage = ({ hasBar, children }: Props) => (
  <ScrollView style={styles.area} contentContainerStyle={{ paddingBottom: (hasBar ? HEIGHT : bottomSpace) + 16 }}>
    <View WHITE style={styles.above} />
    <View WHITE>
      {Children.map(children, (part) => (
        <ErrorBoundary record={part}>{part}</ErrorBoundary>
      ))}
    </View>
    <Picture name="img_order_bottom_bg" fit="cover" style={styles.edge} />
  </ScrollView>
);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: ColorPalette.GREY_200 },
  // Whoever pulls the page down sees white above it.
  above: { position: 'absolute', top: -DeviceInitialHeight, left: 0, right: 0, height: DeviceInitialHeight },
  edge: { height: 8 },
});
