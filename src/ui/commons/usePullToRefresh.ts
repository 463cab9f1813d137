import { useEffect, useEffectEvent, useState } from 'react';
import { type Failure, getFailureText } from '@/model/errors';
import { alert } from '@/platform/messages/alert';

/**
 * For `<RefreshControl {...usePullToRefresh(isLoading, load)} />`: the spinner shows only after a pull, not when the list loads by itself.
 * Pass `error` if a failure isn't shown elsewhere: an alert then tells it.
 */
export function usePullToRefresh(isLoading: boolean, load: () => void, error: Failure | null = null) {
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
