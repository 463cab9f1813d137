import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getEventHub } from '@/store/loyalty/actions';
import { selectEventHub } from '@/store/loyalty/eventHub';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { EventHubHeader } from './EventHubHeader';
import { EventHubHeaderCard } from './EventHubHeaderCard';
import { EventHubList } from './EventHubList';

/** All events around the delivery address. */
export function EventHubScreen() {
  const dispatch = useDispatch();
  const { title, description } = useRouteParams<'EventHub'>();
  const position = useSelector(selectPosition);
  const { data, isLoading, error } = useSelector(selectEventHub);
  const [scrollY] = useState(() => new Animated.Value(0));
  const load = () => {
    if (position) dispatch(getEventHub.request(position));
  };
  // Before anything is drawn, so that no earlier list shows for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place has other events.
  useLayoutEffect(load, [position]);

  return (
    <View WHITE style={styles.screen}>
      <EventHubHeaderCard title={title} description={description} scrollY={scrollY} />
      <EventHubList links={data} isLoading={isLoading} error={error} hasPlace={Boolean(position)} onRetry={load} scrollY={scrollY} />
      <EventHubHeader title={title} scrollY={scrollY} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
