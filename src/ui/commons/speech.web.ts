import { useEffect, useState } from 'react';
import { afterTransition } from '@/platform/screen/afterTransition';

/** Browsers read out by themselves what has `role="alert"` or `aria-live`. */
export function useNews(_text: string | null | undefined) {}

/** They say all that changes in the view, so it is marked only when its first text stands. */
export function useLiveText(text: string | number | undefined, _id?: string | number) {
  const isKnown = text !== undefined;
  const [isLive, setIsLive] = useState(isKnown);
  if (isLive && !isKnown) setIsLive(false);
  useEffect(() => (isKnown && !isLive ? afterTransition(() => setIsLive(true)) : undefined), [isKnown, isLive]);
  return isLive ? live : undefined;
}

const live = { 'aria-live': 'polite' } as const;
