import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { bottomSpace } from './layout';
import { Shadows } from './theme';
import { View } from './View';

/** The main button at the lower edge of a screen, above the scrolling content. */
export const ButtonArea = ({ children }: { readonly children: ReactNode }) => (
  <View WHITE style={styles.area}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  area: { ...Shadows.black06Top, gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 + bottomSpace },
});
