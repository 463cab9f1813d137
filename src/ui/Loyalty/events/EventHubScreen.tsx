import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getEventHub } from '@/store/loyalty/actions';
import { selectEventHub } from '@/store/loyalty/eventHub';
import { FadingBar } from '@/ui/commons/FadingBar';
import { Screen } from '@/ui/commons/Screen';
import { useAskAgain } from '@/ui/commons/useAskAgain';
import { useRouteParams } from '@/ui/commons/useRouteParams';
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
  // Runs before drawing, so that the old list isn't visible for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address has other events.
  useLayoutEffect(load, [position]);
  useAskAgain(load);

  return (
    <Screen bar={<FadingBar title={title || translate('event_hub.page_title')} scrollY={scrollY} edge={100} />}>
      <EventHubHeaderCard title={title} description={description} scrollY={scrollY} />
      <EventHubList links={data} isLoading={isLoading} error={error} hasPlace={Boolean(position)} onRetry={load} scrollY={scrollY} />
    </Screen>
  );
}
