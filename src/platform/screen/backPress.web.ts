const listeners: (() => boolean)[] = [];
let tellChange = () => {};

/** Calls `tell` whenever a listener is added or removed. */
export function watchBackListeners(tell: () => void) {
  tellChange = tell;
}
export const hasBackListener = () => listeners.length > 0;

/** The browser's back button and Escape act like a phone's back button; the newest listener that returns true gets the press. */
export function onBackPress(listener: () => boolean) {
  listeners.push(listener);
  tellChange();
  return () => {
    listeners.splice(listeners.lastIndexOf(listener), 1);
    tellChange();
  };
}

export const isAlertOpen = () => document.querySelector('dialog[open]') !== null;

/** Returns whether the press was handled. An open alert handles it by staying open. */
export function pressBack() {
  if (isAlertOpen()) return true;
  return listeners.findLast((listener) => listener()) !== undefined;
}
