import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Coordinates } from '@/model/coordinates';
import type { Region } from '@/model/map';
import type { Ride } from '@/model/order/order';
import { getOverview, toCoordinates, type Way } from '@/model/order/tracking';
import { useSelector } from '@/store/hooks';
import { selectOrderTrackingScreen } from '@/store/order/orderTrackingScreen';
import { DividerLine } from '@/ui/commons/DividerLine';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { MapMarker } from '@/ui/commons/map/MapMarker';
import { MapView } from '@/ui/commons/map/MapView';
import type { MapRef } from '@/ui/commons/map/mapViewProps';
import { Picture } from '@/ui/commons/Picture';
import { View } from '@/ui/commons/View';
import { RiderProfile } from '@/ui/Order/rider/RiderProfile';
import { Turning } from './Turning';

export type RiderMapProps = {
  readonly order: Ride & Way;
  readonly isCallEnabled: boolean;
  readonly isChatEnabled?: boolean;
  /** The map is for a parcel, not an order. */
  readonly isParcel?: boolean;
};

type Props = RiderMapProps & {
  readonly rider?: { readonly at: Coordinates; readonly heading: number };
  readonly region: Region;
};

/** A map with the rider and both ends of the route. At first it shows the whole route, then it follows the rider. */
export function RiderMap({ order, isCallEnabled, isChatEnabled, isParcel = false, rider, region }: Props) {
  const { isRefresh } = useSelector(selectOrderTrackingScreen);
  const map = useRef<MapRef>(null);
  const [isReady, setIsReady] = useState(false);

  const from = toCoordinates(order.fromLocation);
  const to = toCoordinates(order.toLocation);
  const [overview] = useState(() => getOverview(rider?.at, order));
  useEffect(() => {
    if (isReady) map.current?.showRegion(overview, false);
  }, [isReady, overview]);
  const first = useRef(region);
  useEffect(() => {
    if (region !== first.current) map.current?.showRegion(region, true);
  }, [region]);

  return (
    <>
      <View style={styles.rider}>
        <RiderProfile order={order} fromScreen="OrderTracking" isCallEnabled={isCallEnabled} isChatEnabled={isChatEnabled} />
      </View>
      <DividerLine type="thick" />
      <LoadingErrorContainer isLoading={isRefresh} dim>
        <MapView ref={map} initialRegion={overview} canTurn onMapReady={() => setIsReady(true)}>
          {from && (
            <MapMarker at={from} anchor="foot" testID="marker_from">
              <Picture name={isParcel ? 'marker_sender' : 'marker_merchant'} width={62} height={73} />
            </MapMarker>
          )}
          {to && (
            <MapMarker at={to} anchor="foot" testID="marker_to">
              <Picture name={isParcel ? 'marker_recipient' : 'marker_user'} width={62} height={73} />
            </MapMarker>
          )}
          {rider && (
            <MapMarker at={rider.at} anchor="middle" isAbove testID="marker_rider">
              <Turning heading={rider.heading}>
                <Picture name="marker_rider" width={58} height={58} />
              </Turning>
            </MapMarker>
          )}
        </MapView>
      </LoadingErrorContainer>
    </>
  );
}

const styles = StyleSheet.create({
  rider: { height: 80, justifyContent: 'center', paddingHorizontal: 16 },
});
