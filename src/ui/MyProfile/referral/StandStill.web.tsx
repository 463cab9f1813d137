import type { ReactNode } from 'react';
import { type Animated, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { readonly scrollY: Animated.Value; readonly children: ReactNode };

/** The top of a scrolling page, which stays in place while the rest scrolls over it. CSS does this here, because a script would be too slow. */
export const StandStill = ({ children }: Props) => <View style={styles.held}>{children}</View>;

const styles = StyleSheet.create({
  held: { position: 'sticky', top: 0 } as unknown as ViewStyle,
});
