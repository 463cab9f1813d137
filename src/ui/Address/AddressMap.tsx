import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getCoordinates, type SectionAddress } from '@/model/address/address';
import { PermissionStatus } from '@/model/app/permission';
import { type Coordinates, DEFAULT_LOCATION } from '@/model/coordinates';
import { NavigationService } from '@/navigation/NavigationService';
import { showToast } from '@/platform/messages/toast';
import { getCurrentPosition } from '@/platform/place/location';
import { selectLocationPermission } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { Animation } from '@/ui/commons/Animation';
import { Icon } from '@/ui/commons/Icon';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { DeviceInitialHeight, DeviceInitialWidth } from '@/ui/commons/layout';
import { MapView } from '@/ui/commons/map/MapView';
import type { MapRef } from '@/ui/commons/map/mapViewProps';
import { Touchable } from '@/ui/commons/Touchable';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const LATITUDE_DELTA = 0.003;

type Props = {
  readonly address: SectionAddress;
  readonly onLeave: () => void;
  /** Called with the position of the pin when the map stops moving. */
  readonly onRest: (middle: Coordinates) => void;
};

/** A map with a pin in its middle. */
export function AddressMap({ address, onLeave, onRest }: Props) {
  const map = useRef<MapRef>(null);
  const hasPermission = useSelector(selectLocationPermission) === PermissionStatus.AUTHORIZED;
  const [isReady, setIsReady] = useState(false);
  const [hops, setHops] = useState(0);
  const [start] = useState(() => getCoordinates(address) ?? DEFAULT_LOCATION);
  const hop = () => setHops((count) => count + 1);

  async function goToPhone() {
    const isStillThere = NavigationService.markScreen();
    const found = await getCurrentPosition().catch(() => null);
    if (found) map.current?.moveTo(found);
    else if (isStillThere()) showToast(translate('alert.title.unavailable_location_permission'));
  }

  return (
    <View GREY_200 style={styles.area}>
      <MapView
        ref={map}
        initialRegion={{ ...start, latitudeDelta: LATITUDE_DELTA, longitudeDelta: LATITUDE_DELTA * (DeviceInitialWidth / DeviceInitialHeight) }}
        showsUserLocation={hasPermission}
        onTouchStart={hop}
        onMapReady={() => setIsReady(true)}
        onRegionChangeStart={onLeave}
        onRegionChangeComplete={(middle) => {
          hop();
          onRest(middle);
        }}
      />
      <View style={[StyleSheet.absoluteFill, styles.pin]}>
        {isReady ? <Animation name="PIN_MARKER" size={100} playOn={hops} /> : <LoadingIndicator />}
      </View>
      {hasPermission && (
        <Touchable
          WHITE
          testID="current_location"
          accessibilityLabel={translate('location_permission.button.allow')}
          onPress={() => void goToPhone()}
          style={[styles.locate, Shadows.type2]}
        >
          <Icon name="CurrentLocation" width={24} height={24} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  pin: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  locate: { position: 'absolute', right: 16, bottom: 16, width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
