import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { PinnedProps } from './pinnedProps';

/** In a browser `position: sticky` does this, exactly in step with the finger. */
export const Pinned = ({ height, children }: PinnedProps) => <View style={[styles.area, { height }]}>{children}</View>;

const styles = StyleSheet.create({
  area: { position: 'sticky', top: 0, overflow: 'hidden' } as unknown as ViewStyle,
});
