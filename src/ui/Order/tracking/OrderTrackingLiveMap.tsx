import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { getRefusalCode } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { getMapRegion } from '@/model/order/tracking';
import { alert } from '@/platform/messages/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import { getTrackingSession, refreshOrderTracking, resetOrderTracking } from '@/store/order/trackingActions';
import { ErrorView } from '@/ui/commons/ErrorView';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { useLeave } from '@/ui/commons/useLeave';
import { RiderMap, type RiderMapProps } from './RiderMap';
import { useRiderFeed } from './useRiderFeed';

export type LiveMapRef = { readonly refresh: () => void };

type Props = RiderMapProps & { readonly ref: Ref<LiveMapRef>; readonly order: Order };

const REFRESH_INTERVAL = 10_000;

/** Follows a rider whose phone reports its position to the app. */
export function OrderTrackingLiveMap({ ref, ...properties }: Props) {
  const { order } = properties;
  const dispatch = useDispatch();
  const { isLoading, isRefresh, sessionData, locateError, error } = useSelector(selectOrderTrackingScreen);
  const end = useEnd();

  // Another map above this one has ended the session when it closed.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) dispatch(getTrackingSession.request(order));
  }, [isInFront, dispatch, order]);
  useEffect(() => () => void dispatch(resetOrderTracking()), [dispatch]);

  const rider = useRiderFeed(sessionData, () => {
    if (order.status === 'ASSIGNED') dispatch(getTrackingSession.request(order));
    if (order.status === 'PICKED') end(translate('alert.message.delivery_finished'));
  });

  const tellError = useEffectEvent(end);
  useEffect(() => {
    if (error) tellError(translate(getRefusalCode(error) === 'DELIVERED' ? 'alert.message.delivery_finished' : 'alert.message.error'));
  }, [error]);

  const refreshedAt = useRef(0);
  useImperativeHandle(ref, () => ({
    refresh() {
      if (Date.now() - refreshedAt.current < REFRESH_INTERVAL) return;
      refreshedAt.current = Date.now();
      if (isLoading || isRefresh) return;
      sendEvent('OrderTracking refresh');
      dispatch(refreshOrderTracking.request(order));
    },
  }));

  if (!rider && locateError) return <ErrorView error={locateError} onPress={() => dispatch(getTrackingSession.request(order))} />;
  if (!rider) return <LoadingIndicator />;
  return <RiderMap {...properties} rider={rider} region={getMapRegion(rider.at, rider.jobType, order)} />;
}

/** Says once why there is nothing more to follow, and closes the map. The customer may be writing to the rider above it. */
function useEnd() {
  const hasEnded = useRef(false);
  const leave = useLeave();
  return async (message: string) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await alert({ message, buttons: [{ text: translate('alert.button.ok'), style: 'cancel' }] });
    leave();
  };
}
