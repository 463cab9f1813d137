import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { bottomSpace } from './layout';
import { View } from './View';

const fade = ['rgba(255, 255, 255, 0)', '#ffffff'] as const;

/** The foot of a screen, with its main button. What scrolls above fades into it. */
export const ButtonArea = ({ children }: { readonly children: ReactNode }) => (
  <View WHITE style={styles.area}>
    <LinearGradient colors={fade} style={styles.fade} />
    {children}
  </View>
);

const FADE = 24;

const styles = StyleSheet.create({
  area: { gap: 12, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 + bottomSpace },
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE, pointerEvents: 'none' },
});
