import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import type { ExpressBooking } from '@/model/express/booking';
import { onAppStateChange } from '@/platform/device/appState';
import { getMoreMyBookings, getMyBookings, getOngoingBookings } from '@/store/express/actions';
import { selectBookingHistory, selectMyBookings } from '@/store/express/expressBookings';
import { useDispatch, useSelector } from '@/store/hooks';
import { EmptyView } from '@/ui/commons/EmptyView';
import { ListHeading } from '@/ui/commons/ListHeading';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { ExpressBookingHistoryItem } from './ExpressBookingHistoryItem';

type Row = { readonly title: string } | { readonly booking: ExpressBooking; readonly isFirst: boolean };

const toRows = (title: string, bookings: readonly ExpressBooking[]): readonly Row[] =>
  bookings.length > 0 ? [{ title }, ...bookings.map((booking, index) => ({ booking, isFirst: index === 0 }))] : [];

/** All parcels that the customer has sent, those under way first. */
export function ExpressBookingHistoryScreen() {
  const dispatch = useDispatch();
  const list = useSelector(selectMyBookings);
  const { running, finished } = useSelector(selectBookingHistory);
  const load = useLoadOnOpen(() => dispatch(getMyBookings.request()));
  useReloadOnReturn(() => {
    if (running.length > 0) load();
  });

  function reload() {
    dispatch(getOngoingBookings.request());
    load();
  }

  const rows = [...toRows(translate('history_inProgress'), running), ...toRows(translate('express.recent_bookings'), finished)];
  return (
    <Screen title={translate('express.express_booking_history')}>
      <PagedFlatList
        list={list}
        load={reload}
        getMore={getMoreMyBookings.request}
        canPull
        data={rows}
        keyExtractor={(row) => ('title' in row ? row.title : row.booking.id)}
        stickyHeaderIndices={rows.flatMap((row, index) => ('title' in row ? [index] : []))}
        renderItem={({ item }) =>
          'title' in item ? (
            <ListHeading text={item.title} />
          ) : (
            <>
              {!item.isFirst && <SectionSeparator />}
              <ExpressBookingHistoryItem booking={item.booking} />
            </>
          )
        }
        ListEmptyComponent={<EmptyView imageUri="img_cat_tear" titleKey="empty.title.point_received" textKey="empty.text.point_received" />}
      />
    </Screen>
  );
}

/** Loads again when the customer returns to the screen or the app, because the parcels may have changed. */
function useReloadOnReturn(reload: () => void) {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const follow = useEffectEvent(() => {
    if (isFocused && wasAway.current) reload();
    wasAway.current = !isFocused;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each change of the focus.
  useEffect(() => follow(), [isFocused]);
  const comeBack = useEffectEvent(reload);
  useEffect(() => onAppStateChange((state) => state === AppStateTypes.active && comeBack()), []);
}
