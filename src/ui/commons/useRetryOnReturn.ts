import { useEffect, useEffectEvent, useRef } from 'react';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';

/**
 * Each return of a connection that was lost while the view stood is a new try, if one is wanted by then.
 * So is the arrival of whatever else it takes: `isReady`.
 */
export function useRetryOnReturn(retry: (() => void) | undefined, isWanted: boolean, isReady = true) {
  const isConnected = useSelector(selectIsNetworkConnected);
  const canWork = isConnected && isReady;
  const couldNot = useRef(false);
  const follow = useEffectEvent(() => {
    if (!canWork) couldNot.current = true;
    else if (couldNot.current && isWanted) retry?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of what it takes counts.
  useEffect(() => follow(), [canWork]);
}
