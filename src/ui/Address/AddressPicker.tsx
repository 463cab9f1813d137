import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type AddressEntry, type AddressSection, getCoordinates, type SectionAddress } from '@/model/address/address';
import type { PlacePrediction } from '@/model/address/place';
import { PermissionStatus } from '@/model/app/permission';
import { DEFAULT_LOCATION } from '@/model/coordinates';
import { NavigationService } from '@/navigation/NavigationService';
import { openSettings } from '@/platform/device/permissions';
import { afterTransition } from '@/platform/screen/afterTransition';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectAuthIsLoading } from '@/store/account/auth';
import { getPlaceDetail, getPlaces, resetAddressScreen } from '@/store/address/actions';
import { selectAddressScreenIsLoadingDetail, selectAddressScreenSelectedPlace } from '@/store/address/addressScreen';
import { selectLocationPermission } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import type { TextInputRef } from '@/ui/commons/TextInput';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';
import { AddressDetailPanel } from './AddressDetailPanel';
import { AddressMap } from './AddressMap';
import { AddressSearchBar } from './AddressSearchBar';
import { AddressSectionList } from './AddressSectionList';
import { LocalButton } from './LocalButton';
import { PlaceList } from './PlaceList';
import { usePickedAddress } from './usePickedAddress';

type Props = {
  readonly title: string;
  /** Where the search and the map begin. */
  readonly start: SectionAddress;
  readonly sections: readonly AddressSection[];
  /** Called with a place from the map, and the typed floor or gate. */
  readonly onConfirm: (address: SectionAddress, detail: string) => void;
  readonly onSelect: (entry: AddressEntry) => void;
  /** Called after an address is chosen; goes back by default. */
  readonly leave?: () => void;
};

/** Lets the customer choose an address: by searching, on a map, or from a list. */
export function AddressPicker({ title, start, sections, onConfirm, onSelect, leave = NavigationService.back }: Props) {
  const dispatch = useDispatch();
  const input = useRef<TextInputRef>(null);
  const picked = usePickedAddress(start);
  const [searchMiddle] = useState(() => getCoordinates(start) ?? DEFAULT_LOCATION);
  const [keyword, setKeyword] = useState('');
  const [isMapShown, setIsMapShown] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const isLoadingPlace = useSelector(selectAddressScreenIsLoadingDetail);
  const isAuthLoading = useSelector(selectAuthIsLoading);
  const hasPermission = useSelector(selectLocationPermission) === PermissionStatus.AUTHORIZED;

  useStepBack(isMapShown && !isLeaving, () => {
    setIsMapShown(false);
    return true;
  });
  useChosenPlace((place) => {
    picked.choose(place);
    setKeyword('');
    setIsMapShown(true);
  });

  useEffect(() => afterTransition(() => input.current?.focus()), []);
  useOnLeave(() => dispatch(resetAddressScreen()));
  // Leaves only after `isLeaving` is set, because until then the open map prevents it.
  const goOn = useEffectEvent(leave);
  useEffect(() => {
    if (isLeaving) goOn();
  }, [isLeaving]);

  function search(text: string) {
    setKeyword(text);
    dispatch(getPlaces.request({ location: searchMiddle, keyword: text.trim().normalize() }));
  }

  function findPlace({ place_id, structured_formatting: { main_text = '', secondary_text = '' } = {} }: PlacePrediction) {
    dispatch(getPlaceDetail.request({ placeId: place_id, mainAddress: main_text, secondaryAddress: secondary_text }));
  }

  function openMap() {
    setIsMapShown(true);
    sendEvent('Open Map');
  }

  function confirm() {
    onConfirm(picked.address, picked.detail.trim().toLowerCase());
    setIsLeaving(true);
  }

  function select(entry: AddressEntry) {
    onSelect(entry);
    setIsLeaving(true);
  }

  return (
    <Screen title={title} hasLine={false} isLoading={isLoadingPlace || isLeaving} dim>
      {isMapShown ? (
        <>
          <AddressMap address={picked.address} onLeave={picked.leave} onRest={picked.rest} />
          <AddressDetailPanel picked={picked} isLoading={isAuthLoading} onConfirm={confirm} />
        </>
      ) : (
        <>
          <AddressSearchBar ref={input} keyword={keyword} onChange={search} onPressMap={openMap} />
          {!hasPermission && (
            <LocalButton
              title={translate('location_permission.button.allow')}
              subTitle={translate('location_permission.button.allowDesc')}
              picture={<Picture name="icon_union" width={20} height={20} />}
              onPress={() => void openSettings('location')}
              style={styles.location}
            />
          )}
          <View style={styles.list}>
            {keyword.trim() ? (
              <PlaceList onSelect={findPlace} onRetry={() => search(keyword)} />
            ) : sections.length > 0 ? (
              <AddressSectionList sections={sections} onSelect={select} />
            ) : (
              <EmptyView imageUri="img_prelocation_cat" textKey="location_null_title" />
            )}
          </View>
        </>
      )}
    </Screen>
  );
}

/** Two pickers can be open above each other: only the one in front takes the chosen place. */
function useChosenPlace(onArrive: (address: SectionAddress) => void) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const place = useSelector(selectAddressScreenSelectedPlace);
  const arrive = useEffectEvent(onArrive);

  useEffect(() => {
    if (!place || !isFocused) return;
    const { mainAddress: feature, secondaryAddress: address, geometry } = place;
    arrive({ ...geometry.location, feature, address });
    dispatch(resetAddressScreen());
  }, [place, isFocused, dispatch]);
}

const styles = StyleSheet.create({
  location: { marginHorizontal: 16 },
  list: { flex: 1, marginTop: 8 },
});
