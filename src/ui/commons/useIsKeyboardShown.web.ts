import { useSyncExternalStore } from 'react';

const readSize = () => ({ width: window.innerWidth, height: window.innerHeight });
let whole = readSize();

window.addEventListener('resize', () => {
  const size = readSize();
  if (size.width !== whole.width || size.height > whole.height) whole = size;
});

/** Browsers don't report the keyboard, but it makes the page much lower while a field is focused. */
const isShown = () => window.innerHeight < whole.height * 0.75 && document.activeElement?.matches('input, textarea') === true;

function subscribe(listen: () => void) {
  window.addEventListener('resize', listen);
  return () => window.removeEventListener('resize', listen);
}

export const useIsKeyboardShown = () => useSyncExternalStore(subscribe, isShown);
