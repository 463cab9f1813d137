const listeners: (() => void)[] = [];

/** The browser's back button and Escape do what a phone's back button does; the newest listener alone gets the press. */
export function onBackPress(listener: () => void) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.lastIndexOf(listener), 1);
}

/** Tells whether somebody has taken the press. An alert takes it and stays. */
export function pressBack() {
  if (document.querySelector('dialog[open]')) return true;
  const listener = listeners.at(-1);
  listener?.();
  return listener !== undefined;
}

window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented) pressBack();
});
