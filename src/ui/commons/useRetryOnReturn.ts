import { useEffect, useEffectEvent, useRef } from 'react';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';

/**
 * Calls `retry` when the phone is online again after it was offline, if `isWanted` is true by then.
 * `isReady` adds another condition, such as a sign-in, which works the same way.
 */
export function useRetryOnReturn(retry: (() => void) | undefined, isWanted: boolean, isReady = true) {
  const isConnected = useSelector(selectIsNetworkConnected);
  const canWork = isConnected && isReady;
  const couldNot = useRef(false);
  const follow = useEffectEvent(() => {
    if (!canWork) couldNot.current = true;
    else if (couldNot.current && isWanted) retry?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `canWork` matters.
  useEffect(() => follow(), [canWork]);
}
