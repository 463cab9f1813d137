import { useEffect, useRef, useState } from 'react';

/** So long nobody misses a picture. */
const PATIENCE = 400;

/** Whether something must stand in for a picture, and who is to hear that it has come. One that comes in time has nothing drawn anew. */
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
