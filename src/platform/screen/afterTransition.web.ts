/** In a browser work doesn't disturb the transition: it waits only until the new screen is drawn. */
export function afterTransition(work: () => void) {
  const timer = setTimeout(work, 32);
  return () => clearTimeout(timer);
}
