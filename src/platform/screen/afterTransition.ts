/** The longest duration of a transition between screens, in milliseconds. */
const TRANSITION_MS = 400;

/** Runs work after a screen has opened or closed. Returns a function that cancels it: `useEffect(() => afterTransition(load), [])`. */
export function afterTransition(work: () => void) {
  const timer = setTimeout(work, TRANSITION_MS);
  return () => clearTimeout(timer);
}
