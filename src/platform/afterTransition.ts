/** As long as the slowest change of screens. */
const TRANSITION_MS = 400;

/** Runs work once a screen has opened or closed. Gives what calls it off: `useEffect(() => afterTransition(load), [])`. */
export function afterTransition(work: () => void) {
  const timer = setTimeout(work, TRANSITION_MS);
  return () => clearTimeout(timer);
}
