import { useEffect, useEffectEvent, useState } from 'react';
import { type Failure, getFailureText } from '@/model/errors';
import { alert } from '@/platform/alert';

/**
 * `<RefreshControl {...usePull(isLoading, load)} />` turns for whoever has pulled: what is renewed by itself is renewed quietly.
 * A failure that shows nowhere else is told.
 */
export function usePull(isLoading: boolean, load: () => void, error: Failure | null = null) {
  const [refreshing, setRefreshing] = useState(false);
  const end = useEffectEvent(() => {
    setRefreshing(false);
    const message = error && getFailureText(error);
    if (message) void alert({ message });
  });
  useEffect(() => {
    if (refreshing && !isLoading) end();
  }, [refreshing, isLoading]);
  return {
    refreshing,
    onRefresh() {
      setRefreshing(true);
      load();
    },
  };
}
