import { type ComponentProps, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet } from 'react-native';
import { View } from './View';

type Props = ComponentProps<typeof View> & {
  readonly enabled?: boolean;
  /** How far below the top of the window the screen begins. */
  readonly keyboardVerticalOffset?: number;
};

/**
 * The body of a screen, which ends at the keyboard. React Native's own view misses a keyboard that was open before it,
 * and on Android it keeps an empty strip when the keyboard has closed.
 */
export function KeyboardAvoidingView({ enabled = true, keyboardVerticalOffset = 0, style, ...properties }: Props) {
  const keyboardTop = useKeyboardTop();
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

/** Where in the window the open keyboard begins. */
function useKeyboardTop() {
  // Android reports only that the keyboard opens and closes, and it can stay open from one screen to the next.
  const [top, setTop] = useState(() => Keyboard.metrics()?.screenY);
  useEffect(() => {
    const open = ({ endCoordinates }: KeyboardEvent) => setTop(endCoordinates.screenY);
    const close = () => setTop(undefined);
    const moveAlong = (event: KeyboardEvent) => Keyboard.scheduleLayoutAnimation(event);
    const subscriptions = [
      // Only iPhones tell in advance.
      Keyboard.addListener('keyboardWillShow', moveAlong),
      Keyboard.addListener('keyboardWillShow', open),
      Keyboard.addListener('keyboardDidShow', open),
      Keyboard.addListener('keyboardWillHide', moveAlong),
      Keyboard.addListener('keyboardWillHide', close),
      Keyboard.addListener('keyboardDidHide', close),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return top;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
