import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppStateTypes } from '@/model/app/appState';
import { onAppStateChange } from '@/platform/appState';
import { throttle } from '@/utils/throttle';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** However many ask, the service is asked no more often. */
const REFRESH_INTERVAL_MIN = 2 * TIME_SEC_IN_MS;

type Rhythm = {
  /** Milliseconds; undefined once nothing happens any more. */
  readonly interval?: number;
  /** A change of it begins the wait for the next answer anew. */
  readonly lastUpdated?: number | string;
};

/** Keeps what a screen is about fresh for as long as it is open: `read` asks for it, the same for the life of the screen. */
export function useFreshStatus(read: () => void, { interval, lastUpdated }: Rhythm) {
  const [refresh] = useState(() => throttle(read, REFRESH_INTERVAL_MIN));
  useEffect(() => () => refresh.cancel(), [refresh]);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused, refresh]);
  useEffect(() => onAppStateChange((state) => state === AppStateTypes.active && refresh()), [refresh]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: see `lastUpdated`.
  useEffect(() => {
    if (!interval) return;
    const timer = setInterval(refresh, interval);
    return () => clearInterval(timer);
  }, [interval, lastUpdated, refresh]);

  return refresh;
}
