import { getBooking } from '@/store/express/actions';
import { selectExpressBooking, selectExpressBookingRead } from '@/store/express/expressBookings';
import { useDispatch, useSelector } from '@/store/hooks';
import { bookingPolling } from '@/store/order/trackingActions';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { OrderTrackingPollingMap } from '@/ui/Order/tracking/OrderTrackingPollingMap';
import { TrackingScreen } from '@/ui/Order/tracking/TrackingScreen';

/** Shows the parcel's rider on a map. */
export function ExpressBookingTrackingScreen() {
  const { bookingId } = useRouteParams<'ExpressBookingTrackingScreen'>();
  const dispatch = useDispatch();
  const booking = useSelector((state) => selectExpressBooking(state, bookingId));
  const { error = null } = useSelector((state) => selectExpressBookingRead(state, bookingId)) ?? {};
  const load = useLoadOnOpen(() => dispatch(getBooking.request({ id: bookingId })));

  if (!booking) return <TrackingScreen isLoading={!error} error={error} onRetry={load} />;
  const way = { fromLocation: booking.sender?.location, toLocation: booking.recipient?.location };
  return (
    <TrackingScreen onRefresh={() => dispatch(bookingPolling.refresh(bookingId))}>
      <OrderTrackingPollingMap key={bookingId} order={{ ...booking, ...way }} polling={bookingPolling} isCallEnabled isParcel />
    </TrackingScreen>
  );
}
