import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppStateTypes } from '@/model/app/appState';
import { PermissionStatus } from '@/model/app/permission';
import { onAppStateChange } from '@/platform/appState';
import { getMyStatus } from '@/store/account/actions';
import { selectPosition } from '@/store/address/address';
import { selectNamedAddress } from '@/store/address/addressScreen';
import { getContentCards, requestNewArea } from '@/store/app/actions';
import { selectCurrentLocation, selectIsNetworkConnected, selectIsServiceAvailable, selectLocationPermission } from '@/store/app/appScreen';
import { selectServiceAvailableMessage } from '@/store/app/configs';
import { handleHomeLanding } from '@/store/home/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { bottomSpace } from '@/ui/commons/layout';
import { lazyView } from '@/ui/commons/lazyView';
import type { LongListRef } from '@/ui/commons/list/longListProps';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { View } from '@/ui/commons/View';
import { AddressWanted } from './AddressWanted';
import { HomeNavigation } from './bar/HomeNavigation';
import { useBadges } from './bar/useBadges';
import { HomeListContainer } from './list/HomeListContainer';
import { useIsUnderWay } from './shortcut/useIsUnderWay';

const LocationModal = lazyView(() => import('@/ui/Address/LocationModal'));
const LocationPermissionErrorView = lazyView(() => import('@/ui/Address/LocationPermissionErrorView'));
const BottomMessageView = lazyView(() => import('./BottomMessageView'));
const BasketShortcut = lazyView(() => import('./shortcut/BasketShortcut'));

/** The phone may find out by itself where to deliver; after that the customer is asked. */
const FIRST_SEARCH = 2500;
/** A customer who wants to be found waits longer. */
const LONGEST_SEARCH = 15_000;
/** Further down the phone's back button leads up first. */
const NEAR_TOP = 20;

/** Where a hungry person begins: what is offered at the delivery address. */
export function HomeScreen() {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const phone = useSelector(selectCurrentLocation);
  const isConnected = useSelector(selectIsNetworkConnected);
  const isBlocked = useSelector(selectLocationPermission) === PermissionStatus.DENIED;
  const [patience, setPatience] = useState(FIRST_SEARCH);
  const [hasAsked, setHasAsked] = useState(false);
  const isLost = !position && (isBlocked || patience === 0);
  // The question lies over whatever is in front.
  const isInFront = useIsFocused();
  const list = useRef<LongListRef>(null);
  const isServed = useSelector(selectIsServiceAvailable);
  const [isFold, setIsFold] = useState(false);
  const [isFar, setIsFar] = useState(false);

  const land = () => void dispatch(handleHomeLanding());
  useEffect(land, [dispatch]);
  useRetryOnReturn(land, !position);
  useEffect(() => {
    const timer = setTimeout(() => setPatience(0), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  useNews(isInFront);
  useBackPress(() => list.current?.scrollToRow(0), isInFront && isFar);

  return (
    <View WHITE style={styles.screen}>
      <HomeNavigation address={useSelector(selectNamedAddress)} {...useBadges()} />
      {position ? (
        <HomeListContainer
          ref={list}
          position={position}
          onScroll={(y) => {
            // Whoever scrolls has seen the word that nobody delivers here.
            if (!isServed) setIsFold(true);
            setIsFar(y >= NEAR_TOP);
          }}
        />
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
      <BottomViews isFold={isFold} />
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

/** Whenever a customer comes back here: what is under way, and what lies in the inbox. */
function useNews(isInFront: boolean) {
  const dispatch = useDispatch();
  const ask = useEffectEvent(() => {
    dispatch(getMyStatus());
    dispatch(getContentCards.request());
  });
  useEffect(() => {
    if (!isInFront) return;
    ask();
    return onAppStateChange((state) => state === AppStateTypes.active && ask());
  }, [isInFront]);
}

/** What lies over the lower edge: the word that nobody delivers here, or room for the bar of orders under way, and the basket above either. */
function BottomViews({ isFold }: { readonly isFold: boolean }) {
  const message = useSelector(selectServiceAvailableMessage);
  const isServed = useSelector(selectIsServiceAvailable);
  const isUnderWay = useIsUnderWay();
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
