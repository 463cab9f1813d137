import { Pressable, type PressableProps, StyleSheet } from 'react-native';

/** Fills the layer around a card, and closes the card when pressed. Keyboards and screen readers skip it, because the card has buttons. */
export const Backdrop = (properties: Pick<PressableProps, 'disabled' | 'onPress'>) => (
  <Pressable {...properties} accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} />
);
