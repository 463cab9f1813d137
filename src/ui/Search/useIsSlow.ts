import { useEffect, useState } from 'react';

/** A faster answer needs no spinner, which would flicker at each typed letter. In milliseconds. */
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
