import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';

const getTop = () => Keyboard.metrics()?.screenY;

/** Where in the window the phone's keyboard begins, while it is open. */
export function useKeyboardTop() {
  // Phones report only changes, and the keyboard can stay open from one screen to the next.
  const [top, setTop] = useState(getTop);
  useEffect(() => {
    // It can have moved since the first drawing.
    setTop(getTop());
    const open = ({ endCoordinates }: KeyboardEvent) => setTop(endCoordinates.screenY);
    const close = () => setTop(undefined);
    const subscriptions = [
      // Only iPhones tell in advance.
      Keyboard.addListener('keyboardWillShow', open),
      Keyboard.addListener('keyboardDidShow', open),
      Keyboard.addListener('keyboardWillHide', close),
      Keyboard.addListener('keyboardDidHide', close),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return top;
}
