import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { bottomSpace } from './layout';

const fade = ['rgba(255, 255, 255, 0)', '#ffffff', '#ffffff'] as const;

/** The foot of the screen, into which what lies above fades. */
export const ButtonArea = ({ children }: { readonly children: ReactNode }) => (
  <LinearGradient colors={fade} style={styles.area}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: 8,
    paddingTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 16 + bottomSpace,
  },
});
