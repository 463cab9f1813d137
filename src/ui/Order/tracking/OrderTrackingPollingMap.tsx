import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Coordinates } from '@/model/coordinates';
import { getAngleWithTwoPoints } from '@/model/map';
import { getMapRegion, getOverview, TookanJobType } from '@/model/order/tracking';
import { afterTransition } from '@/platform/screen/afterTransition';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import type { RiderPolling } from '@/store/order/trackingActions';
import { ErrorView } from '@/ui/commons/ErrorView';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { RiderMap, type RiderMapProps } from './RiderMap';

type Props = RiderMapProps & { readonly polling: RiderPolling };

/** Follows a rider whose position the app has to ask for. */
export function OrderTrackingPollingMap({ polling, ...properties }: Props) {
  const { id } = properties.order;
  const dispatch = useDispatch();
  const { isLoading, data, locateError } = useSelector(selectOrderTrackingScreen);
  const rider = useHeading(data);

  // Another map above this one has ended the polling when it closed.
  const isInFront = useIsFocused();
  useEffect(() => (isInFront ? afterTransition(() => dispatch(polling.start(id))) : undefined), [isInFront, dispatch, polling, id]);
  useEffect(
    () => () => {
      dispatch(polling.stop());
      dispatch(polling.reset());
    },
    [dispatch, polling],
  );

  if (isLoading) return <LoadingIndicator />;
  if (locateError && !data) return <ErrorView error={locateError} onPress={() => dispatch(polling.start(id))} />;
  const region = rider ? getMapRegion(rider.at, TookanJobType.DELIVERY, properties.order) : getOverview(undefined, properties.order);
  return <RiderMap {...properties} rider={rider} region={region} />;
}

type Rider = { readonly at: Coordinates; readonly heading: number };

/** The direction of the rider's last move. */
function useHeading(at: Coordinates | null) {
  const [rider, setRider] = useState<Rider>();
  if (at && (at.latitude !== rider?.at.latitude || at.longitude !== rider.at.longitude)) {
    setRider({ at, heading: getAngleWithTwoPoints(rider?.at, at) });
  }
  return rider;
}
