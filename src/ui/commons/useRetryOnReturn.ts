import { useEffect, useEffectEvent, useRef } from 'react';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';

/** Each return of a connection that was lost while the view stood is a new try, if one is wanted by then. */
export function useRetryOnReturn(retry: (() => void) | undefined, isWanted: boolean) {
  const isConnected = useSelector(selectIsNetworkConnected);
  const wasOffline = useRef(false);
  const follow = useEffectEvent(() => {
    if (!isConnected) wasOffline.current = true;
    else if (wasOffline.current && isWanted) retry?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection counts.
  useEffect(() => follow(), [isConnected]);
}
