const listeners: (() => void)[] = [];
let tellChange = () => {};

/** Calls back whenever somebody begins or ceases to wait for the press. */
export function watchWaiting(tell: () => void) {
  tellChange = tell;
}
export const isAnybodyWaiting = () => listeners.length > 0;

/** The browser's back button and Escape do what a phone's back button does; the newest listener alone gets the press. */
export function onBackPress(listener: () => void) {
  listeners.push(listener);
  tellChange();
  return () => {
    listeners.splice(listeners.lastIndexOf(listener), 1);
    tellChange();
  };
}

/** Tells whether somebody has taken the press. An alert takes it and stays. */
export function pressBack() {
  if (document.querySelector('dialog[open]')) return true;
  const listener = listeners.at(-1);
  listener?.();
  return listener !== undefined;
}
