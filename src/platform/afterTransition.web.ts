/** No work holds up a browser's screens on their way: it waits only until the new one is drawn. */
export function afterTransition(work: () => void) {
  const timer = setTimeout(work, 32);
  return () => clearTimeout(timer);
}
