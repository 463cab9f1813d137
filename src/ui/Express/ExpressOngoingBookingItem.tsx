import { getBookingFacts } from '@/model/express/facts';
import { getExpressBookingProgressStep, getStepTitle } from '@/model/express/progress';
import { selectExpressBooking } from '@/store/express/expressBookings';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { OrderRow } from '@/ui/Order/history/OrderRow';
import { UnderWayLine } from '@/ui/Order/history/UnderWayLine';
import { getFormattedDateString } from '@/utils/date';
import { ExpressEnds } from './ExpressEnds';

type Props = { readonly id: string; readonly height: number; readonly onPress: (bookingId: string) => void };

/** A parcel among the orders that are under way. */
export function ExpressOngoingBookingItem({ id, height, onPress }: Props) {
  const booking = useSelector((state) => selectExpressBooking(state, id));
  if (!booking) return null;
  const step = getStepTitle(getExpressBookingProgressStep(booking), true);
  return (
    <OrderRow height={height} onPress={() => onPress(id)}>
      <UnderWayLine text={[step, getFormattedDateString(booking.createdAt, 'HH:mm')].filter(Boolean).join(' • ')} />
      <ExpressEnds booking={booking} />
      <Text captionReg GREY_600 numberOfLines={1}>
        {['Express', getBookingFacts(booking)].filter(Boolean).join(' • ')}
      </Text>
    </OrderRow>
  );
}
