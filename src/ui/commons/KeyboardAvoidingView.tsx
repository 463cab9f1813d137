import { type ComponentProps, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet } from 'react-native';
import { useKeyboardTop } from './useKeyboardTop';
import { View } from './View';

type Props = ComponentProps<typeof View> & {
  readonly enabled?: boolean;
  /** How far below the top of the window the screen begins. */
  readonly keyboardVerticalOffset?: number;
};

/** The body of a screen, which ends at the keyboard. React Native's own view misses a keyboard that was open before it. */
export function KeyboardAvoidingView({ enabled = true, keyboardVerticalOffset = 0, style, ...properties }: Props) {
  const keyboardTop = useKeyboardTop();
  useMoveWithKeyboard();
  const [end, setEnd] = useState(0);
  const covered = enabled && keyboardTop ? Math.max(0, end + keyboardVerticalOffset - keyboardTop) : 0;
  return (
    <View
      {...properties}
      onLayout={({ nativeEvent: { layout } }) => setEnd(layout.y + layout.height)}
      style={[styles.body, style, { paddingBottom: covered }]}
    />
  );
}

/** On iPhones the next change of the layout moves together with the keyboard. Android doesn't tell in advance. */
function useMoveWithKeyboard() {
  useEffect(() => {
    const move = (event: KeyboardEvent) => Keyboard.scheduleLayoutAnimation(event);
    const subscriptions = [Keyboard.addListener('keyboardWillShow', move), Keyboard.addListener('keyboardWillHide', move)];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}

const styles = StyleSheet.create({ body: { flex: 1 } });
