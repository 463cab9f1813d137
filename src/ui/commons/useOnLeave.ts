import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/navigation/NavigationService';

/**
 * Runs when the screen has left its stack: `useOnLeave(() => dispatch(resetExpress()))`. A change of language creates the screen again,
 * which isn't leaving. With a task, one of the route's parameters, it also runs when the screen is opened for another one.
 */
export function useOnLeave(leave: (task?: string) => unknown, task?: string) {
  const { key } = useRoute();
  const end = useEffectEvent(leave);
  useEffect(
    () => () => {
      const route = NavigationService.getOpenRoutes().find((one) => one.key === key);
      if (!route || (task && !Object.values(route.params ?? {}).includes(task))) end(task);
    },
    [key, task],
  );
}

const opened = new Set<string>();

/** The counterpart: runs when the screen opens, but not when a change of language creates it again. A screen can use it once. */
export function useOnOpen(open: () => unknown) {
  const { key } = useRoute();
  const begin = useEffectEvent(open);
  useEffect(() => {
    if (opened.has(key)) return;
    opened.add(key);
    begin();
  }, [key]);
}
