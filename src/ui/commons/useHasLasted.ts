import { useEffect, useState } from 'react';

/** Whether something has been true for some time, in milliseconds. */
export function useHasLasted(isTrue: boolean, milliseconds: number) {
  const [hasLasted, setHasLasted] = useState(false);
  if (hasLasted && !isTrue) setHasLasted(false);
  useEffect(() => {
    if (!isTrue) return;
    const timer = setTimeout(() => setHasLasted(true), milliseconds);
    return () => clearTimeout(timer);
  }, [isTrue, milliseconds]);
  return hasLasted;
}
