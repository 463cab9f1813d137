import { Pressable, type PressableProps, StyleSheet } from 'react-native';

/** Fills the layer under a card: a press beside the card closes it. Keyboards and screen readers pass it by, they have the card's own buttons. */
export const Backdrop = (properties: Pick<PressableProps, 'disabled' | 'onPress'>) => (
  <Pressable {...properties} accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} />
);
