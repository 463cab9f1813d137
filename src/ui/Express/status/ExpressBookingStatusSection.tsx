import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ExpressBooking, ExpressBookingStatus } from '@/model/express/booking';
import { expressProgressSteps, getDateText, getExpressBookingProgressStep, getStepTitle } from '@/model/express/progress';
import {
  canCancelBooking,
  getBookingStatusText,
  getExpressBookingStatusName,
  isBookingCompleted,
  isExpressAvailableRiderTracking,
} from '@/model/express/status';
import { NavigationService } from '@/navigation/NavigationService';
import { showModal } from '@/platform/messages/actionSheet';
import { selectIsCancelling } from '@/store/express/expressBookings';
import { useSelector } from '@/store/hooks';
import { View } from '@/ui/commons/View';
import { DELIVERING_FRAMES, PAYMENT_PROCESS_FRAMES, RIDER_PICKUP_FRAMES, SEARCH_RIDER_FRAMES } from '@/ui/Order/status/header/animationFrames';
import { CancelledPayment } from '@/ui/Order/status/header/CancelledPayment';
import { CancelPill } from '@/ui/Order/status/header/CancelPill';
import { OrderStatusTitle } from '@/ui/Order/status/header/OrderStatusTitle';
import { Outcome } from '@/ui/Order/status/header/Outcome';
import { ProgressSteps } from '@/ui/Order/status/header/ProgressSteps';
import { StatusAnimation } from '@/ui/Order/status/header/StatusAnimation';
import { ExpressBookingResultCard } from './ExpressBookingResultCard';
import { ExpressCancelReasonModal } from './ExpressCancelReasonModal';

type Props = {
  readonly booking: ExpressBooking;
  /** Shows the rider on a map. */
  readonly onOpenLocation?: () => void;
};

/** The current status of a parcel, or the final one. */
export function ExpressBookingStatusSection({ booking, onOpenLocation }: Props) {
  const { status } = booking;
  return (
    <Outcome text={isBookingCompleted(status) ? getExpressBookingStatusName(status) : ''}>
      {status === 'DELETED' ? (
        <CancelledPayment onOrderAgain={NavigationService.back} />
      ) : isBookingCompleted(status) ? (
        <ExpressBookingResultCard booking={booking} />
      ) : (
        <ExpressBookingInProgressView booking={booking} onOpenLocation={onOpenLocation} />
      )}
    </Outcome>
  );
}

const frames: { readonly [Status in ExpressBookingStatus]?: ComponentProps<typeof StatusAnimation>['frames'] } = {
  PROCESSING: PAYMENT_PROCESS_FRAMES,
  READY: SEARCH_RIDER_FRAMES,
  ASSIGNED: RIDER_PICKUP_FRAMES,
  PICKED: DELIVERING_FRAMES,
};

function ExpressBookingInProgressView({ booking, onOpenLocation }: Props) {
  const { id, status } = booking;
  const isCancelling = useSelector((state) => selectIsCancelling(state, id));
  const current = getExpressBookingProgressStep(booking);
  const askWhy = () => showModal(<ExpressCancelReasonModal bookingId={id} />, { title: translate('title.cancel_reason') });
  return (
    <View style={styles.progress}>
      <OrderStatusTitle title={getBookingStatusText(status)} />
      {canCancelBooking(booking) && <CancelPill label={translate('express.cancel_booking')} isCancelling={isCancelling} onPress={askWhy} />}
      <StatusAnimation frames={frames[status]} onPress={isExpressAvailableRiderTracking(booking) ? onOpenLocation : undefined} />
      <ProgressSteps
        steps={expressProgressSteps.map((step) => ({ title: getStepTitle(step), dateText: getDateText(booking, step) }))}
        current={expressProgressSteps.indexOf(current)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { paddingTop: 16 },
});
