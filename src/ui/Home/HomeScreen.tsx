import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PermissionStatus } from '@/model/app/permission';
import { usePosition } from '@/store/address/address';
import { requestNewArea } from '@/store/app/actions';
import { useCurrentLocation, useIsNetworkConnected, useLocationPermission } from '@/store/app/appScreen';
import { handleHomeLanding } from '@/store/home/actions';
import { useDispatch } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { lazyView } from '@/ui/commons/lazyView';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { View } from '@/ui/commons/View';
import { AddressWanted } from './AddressWanted';
import { HomeHeader } from './HomeHeader';
import { NearbyMerchants } from './NearbyMerchants';

const LocationModal = lazyView(() => import('@/ui/Address/LocationModal'));
const LocationPermissionErrorView = lazyView(() => import('@/ui/Address/LocationPermissionErrorView'));

/** The phone may find out by itself where to deliver; after that the customer is asked. */
const FIRST_SEARCH = 2500;
/** A customer who wants to be found waits longer. */
const LONGEST_SEARCH = 15_000;

/** Where to eat around the delivery address. */
export function HomeScreen() {
  const dispatch = useDispatch();
  const position = usePosition();
  const phone = useCurrentLocation();
  const isConnected = useIsNetworkConnected();
  const isBlocked = useLocationPermission() === PermissionStatus.DENIED;
  const [patience, setPatience] = useState(FIRST_SEARCH);
  const [hasAsked, setHasAsked] = useState(false);
  const isLost = !position && (isBlocked || patience === 0);
  // The question lies over whatever is in front.
  const isInFront = useIsFocused();

  const land = () => void dispatch(handleHomeLanding());
  useEffect(land, [dispatch]);
  useRetryOnReturn(land, !position);
  useEffect(() => {
    const timer = setTimeout(() => setPatience(0), patience);
    return () => clearTimeout(timer);
  }, [patience]);

  return (
    <View WHITE style={styles.screen}>
      <HomeHeader />
      {position ? (
        <NearbyMerchants position={position} />
      ) : isLost && !(phone && isConnected) ? (
        <AddressWanted titleKey="location_null_title" />
      ) : (
        // A place that no map knows is none where anybody delivers.
        <HomeLoadingView
          isLoading={!isLost}
          locationAvailable={{
            isNotLocationAvailable: true,
            address: phone && { lat: phone.latitude, lng: phone.longitude },
            requestNewArea: (lat, lng) => dispatch(requestNewArea.request({ lat, lng })),
          }}
        />
      )}
      {isLost && isBlocked && <LocationPermissionErrorView />}
      <LocationModal
        isShowModal={isLost && !isBlocked && !hasAsked && isInFront}
        onClose={(isToBeFound) => {
          setHasAsked(true);
          if (isToBeFound && !phone) setPatience(LONGEST_SEARCH);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
