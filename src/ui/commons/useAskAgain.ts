import { useEffect, useEffectEvent, useRef } from 'react';
import { selectTimesDropped } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';

/** Calls `ask` after loaded records were removed, see `dropLoaded`. */
export function useAskAgain(ask: () => void) {
  const timesDropped = useSelector(selectTimesDropped);
  const known = useRef(timesDropped);
  const begin = useEffectEvent(ask);
  useEffect(() => {
    if (known.current === timesDropped) return;
    known.current = timesDropped;
    begin();
  }, [timesDropped]);
}
