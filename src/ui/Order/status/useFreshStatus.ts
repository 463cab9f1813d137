import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppStateTypes } from '@/model/app/appState';
import { onAppStateChange } from '@/platform/device/appState';
import { throttle } from '@/utils/throttle';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** The shortest time between two requests, in milliseconds. */
const REFRESH_INTERVAL_MIN = 2 * TIME_SEC_IN_MS;

type Rhythm = {
  /** In milliseconds; undefined when the status is final. */
  readonly interval?: number;
  /** A change restarts the interval. */
  readonly lastUpdated?: number | string;
};

/** Calls `read` regularly while a screen is open, and when the customer returns. `read` must stay the same function. */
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
