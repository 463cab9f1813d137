import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { CommonError, type Failure, getErrorMessage } from '@/model/errors';
import type { Order } from '@/model/order/order';
import { getMapRegion } from '@/model/order/tracking';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/alert';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import { getTrackingSession, refreshOrderTracking, resetOrderTracking } from '@/store/order/trackingActions';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { RiderMap, type RiderMapProps } from './RiderMap';
import { useRiderFeed } from './useRiderFeed';

export type LiveMapRef = { readonly refresh: () => void };

type Props = RiderMapProps & { readonly ref: Ref<LiveMapRef>; readonly order: Order };

const REFRESH_INTERVAL = 10_000;

/** Follows a rider who tells by himself where he is. */
export function OrderTrackingLiveMap({ ref, ...properties }: Props) {
  const { order } = properties;
  const dispatch = useDispatch();
  const { isLoading, isRefresh, sessionData, error } = useSelector(selectOrderTrackingScreen);
  const end = useEnd();

  useEffect(() => {
    dispatch(getTrackingSession.request(order));
    return () => void dispatch(resetOrderTracking());
  }, [dispatch, order]);

  const rider = useRiderFeed(sessionData, () => {
    if (order.status === 'ASSIGNED') dispatch(getTrackingSession.request(order));
    if (order.status === 'PICKED') end({ message: translate('alert.message.delivery_finished') });
  });

  const tellError = useEffectEvent(end);
  useEffect(() => {
    if (error) tellError(toWords(error));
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

  if (!rider) return <LoadingIndicator />;
  return <RiderMap {...properties} rider={rider} region={getMapRegion(rider.at, rider.jobType, order)} />;
}

type Words = { readonly title?: string; readonly message: string };

function toWords(error: Failure): Words {
  if (error === CommonError.NETWORK_FAILED) return { message: translate('internet_disconnected') };
  if (error === CommonError.REQUEST_TIMEOUT)
    return { title: translate('alert.title.order_timeout'), message: translate('alert.message.order_timeout') };
  const finished = translate('alert.message.delivery_finished');
  return { message: getErrorMessage(error) === finished ? finished : translate('alert.message.error') };
}

/** Says once why there is nothing more to follow, and goes back from the map. */
function useEnd() {
  const hasEnded = useRef(false);
  return async (words: Words) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    const isStillHere = NavigationService.markScreen();
    await alert({ ...words, buttons: [{ text: translate('alert.button.ok'), style: 'cancel' }] });
    if (isStillHere()) NavigationService.back();
  };
}
