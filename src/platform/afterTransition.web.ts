/** In a browser screens change at once: the work waits only until the new one is drawn. */
export function afterTransition(work: () => void) {
  const timer = setTimeout(work, 32);
  return () => clearTimeout(timer);
}
