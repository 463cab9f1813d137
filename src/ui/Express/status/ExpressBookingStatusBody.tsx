import type { ExpressBooking } from '@/model/express/booking';
import { isBookingCompleted } from '@/model/express/status';
import { hasRider } from '@/model/order/displayStatus';
import { RiderSection } from '@/ui/Order/rider/RiderSection';
import { useOpenTracking } from '@/ui/Order/rider/useOpenTracking';
import { ActionBar } from '@/ui/Order/status/ActionBar';
import { HelpButton } from '@/ui/Order/status/HelpButton';
import { StatusPage } from '@/ui/Order/status/StatusPage';
import { BookingContentView } from './BookingContentView';
import { ExpressBookingStatusSection } from './ExpressBookingStatusSection';

/** All information about a parcel, with the current status first. */
export function ExpressBookingStatusBody({ booking }: { readonly booking: ExpressBooking }) {
  const { id, status, deliveryType, agentPhone } = booking;
  const openTracking = useOpenTracking(id, true);
  const isUnderWay = !isBookingCompleted(status);
  return (
    <>
      <StatusPage hasBar={isUnderWay}>
        <ExpressBookingStatusSection booking={booking} onOpenLocation={openTracking} />
        {isUnderWay && hasRider(booking) && (
          <RiderSection
            order={booking}
            deliveryType={deliveryType}
            fromScreen="ExpressBookingStatusScreen"
            isCallEnabled
            onOpenLocation={openTracking}
          />
        )}
        <BookingContentView booking={booking} />
      </StatusPage>
      {isUnderWay && (
        <ActionBar>
          <HelpButton agent={{ phone: agentPhone }} />
        </ActionBar>
      )}
    </>
  );
}
