import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { bottomSpace, DeviceInitialHeight } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { HEIGHT } from './ActionBar';

type Props = {
  /** Leaves space for the `ActionBar` above its lower end. */
  readonly hasBar: boolean;
  readonly children: ReactNode;
};

/** An error removes only the part in which it happens. */
export const StatusParts = ({ children }: { readonly children: ReactNode }) =>
  Children.map(children, (part) => <ErrorBoundary record={part}>{part}</ErrorBoundary>);

/** The page with an order or a parcel, drawn like a receipt. */
export const StatusPage = ({ hasBar, children }: Props) => (
  <ScrollView style={styles.area} contentContainerStyle={{ paddingBottom: (hasBar ? HEIGHT : bottomSpace) + 16 }}>
    <View WHITE style={styles.above} />
    <View WHITE>
      <StatusParts>{children}</StatusParts>
    </View>
    <Picture name="img_order_bottom_bg" fit="cover" style={styles.edge} />
  </ScrollView>
);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: ColorPalette.GREY_200 },
  // Shows white instead of grey above the page when it is pulled down.
  above: { position: 'absolute', top: -DeviceInitialHeight, left: 0, right: 0, height: DeviceInitialHeight },
  edge: { height: 8 },
});
