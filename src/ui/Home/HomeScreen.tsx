import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppStateTypes } from '@/model/app/appState';
import { PermissionStatus } from '@/model/app/permission';
import { isPassing } from '@/model/errors';
import { onAppStateChange } from '@/platform/device/appState';
import { getMyStatus } from '@/store/account/actions';
import { selectIsUnderWay } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { selectNamedAddress } from '@/store/address/addressScreen';
import { getContentCards, requestNewArea } from '@/store/app/actions';
import {
  selectCurrentLocation,
  selectIsNetworkConnected,
  selectIsServiceAvailable,
  selectLocationPermission,
  selectPlaceError,
} from '@/store/app/appScreen';
import { selectServiceAvailableMessage } from '@/store/app/configs';
import { handleHomeLanding } from '@/store/home/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { bottomSpace } from '@/ui/commons/layout';
import { lazyView } from '@/ui/commons/lazyView';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { View } from '@/ui/commons/View';
import { AddressWanted } from './AddressWanted';
import { HomeNavigation } from './bar/HomeNavigation';
import { useBadges } from './bar/useBadges';
import { HomeListContainer } from './list/HomeListContainer';

const LocationModal = lazyView(() => import('@/ui/Address/LocationModal'));
const LocationPermissionErrorView = lazyView(() => import('@/ui/Address/LocationPermissionErrorView'));
const BottomMessageView = lazyView(() => import('./BottomMessageView'));
const BasketShortcut = lazyView(() => import('./shortcut/BasketShortcut'));

/** How long the phone may search for its position before the customer is asked for an address, in milliseconds. */
const FIRST_SEARCH = 2500;
/** The same after the customer has chosen "use my location". */
const LONGEST_SEARCH = 15_000;

/** The start page with the offers for the delivery address. */
export function HomeScreen() {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const phone = useSelector(selectCurrentLocation);
  const isConnected = useSelector(selectIsNetworkConnected);
  const isBlocked = useSelector(selectLocationPermission) === PermissionStatus.DENIED;
  const [patience, setPatience] = useState(FIRST_SEARCH);
  /** Whether the question for a place was answered during this visit to home. */
  const [hasAsked, setHasAsked] = useState(false);
  const placeError = useSelector(selectPlaceError);
  const isLost = !position && (isBlocked || patience === 0);
  // The question would appear above other screens too, so it is asked only while home is in front.
  const isInFront = useIsFocused();
  const isServed = useSelector(selectIsServiceAvailable);
  const [isFold, setIsFold] = useState(false);

  const land = () => void dispatch(handleHomeLanding());
  useEffect(land, [dispatch]);
  useRetryOnReturn(land, !position);
  useEffect(() => {
    const timer = setTimeout(() => setPatience(0), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  useVisits(isInFront, () => setHasAsked(false));

  return (
    <View WHITE style={styles.screen}>
      <HomeNavigation address={useSelector(selectNamedAddress)} {...useBadges()} />
      {position ? (
        <HomeListContainer
          position={position}
          onScroll={() => {
            // Once the customer scrolls, the message about the missing delivery shrinks to its headline.
            if (!isServed) setIsFold(true);
          }}
        />
      ) : isLost && !(phone && isConnected) ? (
        <AddressWanted titleKey="location_null_title" />
      ) : (
        // A position without an address has no delivery. That the address couldn't be loaded says nothing about that.
        <HomeLoadingView
          isLoading={!isLost || placeError === null}
          error={placeError && isPassing(placeError) ? placeError : null}
          onErrorPress={land}
          locationAvailable={{
            isNotLocationAvailable: true,
            address: phone && { lat: phone.latitude, lng: phone.longitude },
            requestNewArea: (lat, lng) => dispatch(requestNewArea.request({ lat, lng })),
          }}
        />
      )}
      <BottomViews isFold={isFold} />
      {isLost && isBlocked && <LocationPermissionErrorView />}
      <LocationModal
        isShowModal={isLost && !isBlocked && !hasAsked && isInFront}
        onClose={(isToBeFound) => {
          setHasAsked(true);
          if (isToBeFound && phone) land();
          else if (isToBeFound) setPatience(LONGEST_SEARCH);
        }}
      />
    </View>
  );
}

/** Loads ongoing orders and inbox messages whenever the customer comes to home. */
function useVisits(isInFront: boolean, onBegin: () => void) {
  const dispatch = useDispatch();
  const begin = useEffectEvent(() => {
    onBegin();
    dispatch(getMyStatus());
    dispatch(getContentCards.request());
  });
  useEffect(() => {
    if (!isInFront) return;
    begin();
    return onAppStateChange((state) => state === AppStateTypes.active && begin());
  }, [isInFront]);
}

/** The views at the lower edge: a message if there is no delivery, room for the shortcut to ongoing orders, and above them the basket. */
function BottomViews({ isFold }: { readonly isFold: boolean }) {
  const message = useSelector(selectServiceAvailableMessage);
  const isServed = useSelector(selectIsServiceAvailable);
  const isUnderWay = useSelector(selectIsUnderWay);
  const hasMessage = !isUnderWay && !isServed && message !== null;
  return (
    <>
      <BasketShortcut bottom={isUnderWay || hasMessage ? RAISED : LOW} />
      {hasMessage && <BottomMessageView message={message} isFold={isFold} />}
    </>
  );
}

const LOW = 50;
const RAISED = bottomSpace > 0 ? 144 : 100;

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
