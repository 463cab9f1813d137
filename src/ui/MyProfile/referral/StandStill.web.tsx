import type { ReactNode } from 'react';
import { type Animated, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { readonly scrollY: Animated.Value; readonly children: ReactNode };

/** The top of a scrolling page that stays where it is, while all below it comes over it. The browser holds it by itself: a script would come too late. */
export const StandStill = ({ children }: Props) => <View style={styles.held}>{children}</View>;

const styles = StyleSheet.create({
  held: { position: 'sticky', top: 0 } as unknown as ViewStyle,
});
