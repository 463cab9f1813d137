import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const readSize = () => Dimensions.get('window');
let whole = readSize();

Dimensions.addEventListener('change', () => {
  const size = readSize();
  if (size.width !== whole.width || size.height > whole.height) whole = size;
});

/** Browsers don't report the keyboard, but it makes the visible page much lower while a field is focused. */
const isShown = () => readSize().height < whole.height * 0.75 && document.activeElement?.matches('input, textarea') === true;

function subscribe(listen: () => void) {
  const subscription = Dimensions.addEventListener('change', listen);
  return () => subscription.remove();
}

export const useIsKeyboardShown = () => useSyncExternalStore(subscribe, isShown);
