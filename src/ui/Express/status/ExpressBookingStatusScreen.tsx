import { translate } from '@/i18n/translate';
import { getErrorMessage, isRefusal } from '@/model/errors';
import type { ExpressBooking } from '@/model/express/booking';
import { bookingRefreshInterval, isBookingCompleted } from '@/model/express/status';
import { callPhone } from '@/platform/device/callPhone';
import { selectHelpCenterPhoneNumber } from '@/store/app/configs';
import { pressed } from '@/store/asyncAction';
import { getBooking } from '@/store/express/actions';
import { selectExpressBooking, selectExpressBookingRead } from '@/store/express/expressBookings';
import { useDispatch, useSelector } from '@/store/hooks';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { BarIcon, ReloadButton } from '@/ui/Order/status/BarIcon';
import { useFreshStatus } from '@/ui/Order/status/useFreshStatus';
import { ExpressBookingStatusBody } from './ExpressBookingStatusBody';

/** The status and the details of a parcel. */
export function ExpressBookingStatusScreen() {
  const { bookingId } = useRouteParams<'ExpressBookingStatusScreen'>();
  return <WatchedBooking key={bookingId} bookingId={bookingId} />;
}

function WatchedBooking({ bookingId }: { readonly bookingId: string }) {
  const dispatch = useDispatch();
  const booking = useSelector((state) => selectExpressBooking(state, bookingId));
  const { error = null } = useSelector((state) => selectExpressBookingRead(state, bookingId)) ?? {};
  const refresh = useFreshStatus(() => dispatch(getBooking.request({ id: bookingId })), {
    interval: booking && bookingRefreshInterval(booking.status),
    lastUpdated: booking?.updatedAt,
  });
  return (
    <Screen
      leave="Close"
      isSheet={false}
      hasLine={false}
      buttons={<ErrorBoundary record={booking}>{booking && <Buttons booking={booking} />}</ErrorBoundary>}
      isLoading={!booking && !error}
      error={booking ? null : error}
      errorDetail={error && isRefusal(error) ? getErrorMessage(error) : undefined}
      onRetry={refresh}
    >
      {booking && <ExpressBookingStatusBody booking={booking} />}
    </Screen>
  );
}

/** A button that loads an ongoing booking again, or one for help with a finished one. */
function Buttons({ booking: { id, status } }: { readonly booking: ExpressBooking }) {
  const dispatch = useDispatch();
  const hotline = useSelector(selectHelpCenterPhoneNumber);
  const isLoading = useSelector((state) => selectExpressBookingRead(state, id))?.isLoading === true;
  if (!isBookingCompleted(status)) return <ReloadButton isLoading={isLoading} onPress={() => dispatch(pressed(getBooking.request({ id })))} />;
  return (
    <BarIcon
      name="HeadphoneMicFilled"
      accessibilityLabel={translate('call_customer_support')}
      testID="contact_support"
      onPress={() => callPhone(hotline)}
    />
  );
}
