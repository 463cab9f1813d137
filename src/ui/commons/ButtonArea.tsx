import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Shadows } from './theme';
import { useBottomSpace } from './useBottomSpace';
import { View } from './View';

/** The main button at the lower edge of a screen, above the scrolling content. */
export function ButtonArea({ children }: { readonly children: ReactNode }) {
  const bottom = useBottomSpace();
  return (
    <View WHITE style={[styles.area, { paddingBottom: 16 + bottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...Shadows.black06Top, gap: 12, paddingTop: 12, paddingHorizontal: 16 },
});
