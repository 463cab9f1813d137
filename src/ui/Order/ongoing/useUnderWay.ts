import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/i18n/translate';
import { getFailureText } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { getOngoingBookings } from '@/store/express/actions';
import { selectExpressOngoingBookingIds, selectOngoingBookings } from '@/store/express/expressBookings';
import { useDispatch, useSelector } from '@/store/hooks';
import { getOngoingOrderList } from '@/store/order/actions';
import { selectOngoingOrder } from '@/store/order/ongoingOrder';
import { useLeave } from '@/ui/commons/useLeave';

/** The ongoing orders and parcels, loaded again when a screen opens. A failure shows an alert, and closes a screen that would be empty. */
export function useUnderWay() {
  const dispatch = useDispatch();
  const orders = useSelector(selectOngoingOrder);
  const bookings = useSelector(selectOngoingBookings);
  const bookingIds = useSelector(selectExpressOngoingBookingIds);
  const [isAsked, setIsAsked] = useState(false);

  const ask = useEffectEvent(() => {
    // Another part of the app may be loading the lists already.
    if (!orders.isLoading) dispatch(getOngoingOrderList.request());
    if (!bookings.isLoading) dispatch(getOngoingBookings.request());
    setIsAsked(true);
  });
  useEffect(() => ask(), []);

  const isLoading = !isAsked || orders.isLoading || bookings.isLoading;
  const failure = isLoading ? null : (orders.error ?? bookings.error);
  const isEmpty = orders.ids.length + bookingIds.length === 0;
  const canStay = useEffectEvent(() => !orders.error && !isEmpty);
  const leave = useEffectEvent(useLeave());
  useEffect(() => {
    const message = getFailureText(failure);
    if (!message) return;
    const mustLeave = !canStay();
    const buttons = [{ text: translate('alert.button.ok'), style: 'cancel' }] as const;
    void alert({ message, buttons }).then(() => mustLeave && leave());
  }, [failure]);

  return { orderIds: orders.ids, bookingIds, isLoading, hasNone: isEmpty && !isLoading && !failure };
}
