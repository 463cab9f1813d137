const listeners: (() => void)[] = [];

/** On a keyboard Escape does what a phone's back button does; the newest listener alone gets the press. */
export function onBackPress(listener: () => void) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.lastIndexOf(listener), 1);
}

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented || document.querySelector('dialog[open]')) return;
  listeners.at(-1)?.();
});
