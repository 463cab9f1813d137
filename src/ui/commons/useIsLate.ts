import { useEffect, useRef, useState } from 'react';

/** A picture that loads faster needs no placeholder. In milliseconds. */
const PATIENCE = 400;

/** Whether to show a placeholder for a picture, and the function to call when it has loaded. A fast picture causes no further drawing. */
export function useIsLate(uri: string | null | undefined) {
  const [lateUri, setLateUri] = useState<string>();
  const arrivedUri = useRef<string>(undefined);
  useEffect(() => {
    if (!uri) return;
    const timer = setTimeout(() => arrivedUri.current !== uri && setLateUri(uri), PATIENCE);
    return () => clearTimeout(timer);
  }, [uri]);

  function onArrival() {
    arrivedUri.current = uri ?? undefined;
    setLateUri(undefined);
  }
  return { isLate: !uri || lateUri === uri, onArrival };
}
