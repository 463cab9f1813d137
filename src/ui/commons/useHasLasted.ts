import { useEffect, useState } from 'react';

/** Whether something has been true for some time, in milliseconds. An id has to stay the same. */
export function useHasLasted(value: boolean | string | undefined, milliseconds: number) {
  const [lasted, setLasted] = useState<typeof value>();
  if (lasted && lasted !== value) setLasted(undefined);
  useEffect(() => {
    if (!value) return;
    const timer = setTimeout(() => setLasted(value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return Boolean(lasted) && lasted === value;
}
