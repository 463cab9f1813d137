import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '@/ui/commons/View';

/** A group of rows, with a gap above. */
export const Group = ({ children }: { readonly children: ReactNode }) => (
  <View WHITE style={styles.group}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  group: { marginTop: 16 },
});
