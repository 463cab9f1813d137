import { useEffect, useState } from 'react';

/** What takes no longer needs no sign that it is on its way: at each key that would only flicker. */
const QUICK = 300;

export function useIsSlow(isBusy: boolean) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setIsSlow(true), QUICK);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isBusy]);
  return isSlow;
}
