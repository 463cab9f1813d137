import { useEffect, useEffectEvent } from 'react';
import { afterTransition } from '@/platform/screen/afterTransition';

/** Loads once the screen has opened, and returns a function that loads again: `const load = useLoadOnOpen(() => dispatch(getOrderHistory.request()))`. */
export function useLoadOnOpen(load: () => void) {
  const begin = useEffectEvent(load);
  useEffect(() => afterTransition(() => begin()), []);
  return load;
}
