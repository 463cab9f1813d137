import { Animated, StyleSheet } from 'react-native';
import type { Failure } from '@/model/errors';
import type { EventLink } from '@/model/loyalty/eventHub';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace, DeviceInitialWidth } from '@/ui/commons/layout';
import { ListRow } from '@/ui/commons/list/ListRow';
import { trackScroll } from '@/ui/commons/motion';
import { ShowAfter } from '@/ui/commons/ShowAfter';
import { View } from '@/ui/commons/View';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { EventItem } from './EventItem';
import { HEADER_HEIGHT } from './layout';
import { NoEvents } from './NoEvents';

type Props = {
  readonly links: readonly EventLink[] | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  /** Whether there is an address for which to load events. */
  readonly hasPlace: boolean;
  readonly onRetry: () => void;
  readonly scrollY: Animated.Value;
};

/** The events in two columns, the right one a little lower. */
export function EventHubList({ scrollY, ...events }: Props) {
  return (
    <Animated.ScrollView showsVerticalScrollIndicator={false} {...trackScroll(scrollY)} contentContainerStyle={styles.content}>
      <View style={styles.body}>
        <Body {...events} scrollY={scrollY} />
      </View>
    </Animated.ScrollView>
  );
}

/** How long the phone may search for its position before the customer is asked for an address, in milliseconds. */
const PATIENCE = 2500;

function Body({ links, isLoading, error, hasPlace, onRetry, scrollY }: Props) {
  if (!hasPlace) {
    return (
      <ShowAfter milliseconds={PATIENCE}>
        <AddressWanted titleKey="location_null_title" />
      </ShowAfter>
    );
  }
  if (isLoading || !links) return <LoadingErrorContainer isLoading={isLoading || !error} error={error} onPress={onRetry} />;
  if (links.length === 0) return <NoEvents />;
  return (
    <View style={styles.tiles}>
      {links.map((link, index) => (
        <ListRow key={link.id} item={link} render={() => <EventItem link={link} index={index} scrollY={scrollY} />} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: HEADER_HEIGHT },
  body: { flexGrow: 1, minHeight: 500, paddingTop: 20, paddingBottom: 84 + bottomSpace },
  tiles: { alignSelf: 'center', width: DeviceInitialWidth - 32, flexDirection: 'row', flexWrap: 'wrap' },
});
