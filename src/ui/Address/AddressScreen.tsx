import { useEffect, useState } from 'react';
import { translate } from '@/i18n/translate';
import type { AddressEntry, SectionAddress } from '@/model/address/address';
import { endParcelChoice } from '@/navigation/chooseParcelAddress';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { sendEvent } from '@/platform/vendors/analytics';
import { getMe } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { addLocalStorageAddress, setUserAddressProperties } from '@/store/address/actions';
import { selectAddress } from '@/store/address/address';
import { selectLocationSectionData } from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { AddressPicker } from './AddressPicker';

type Source = 'map' | 'localstorage' | 'saved';
type Parcel = Partial<RouteParams['AddressScreen']>;

/** Chooses the delivery address, or one of a parcel's two addresses. */
export function AddressScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const sections = useSelector(selectLocationSectionData);
  const { nearByStatus, eventType, isAutomatic, ...current } = useSelector(selectAddress);
  const [start] = useState(current);
  const parcel = useRouteParams<'Address' | 'AddressScreen'>();
  const { choiceId } = parcel;
  const isParcel = choiceId !== undefined;
  useOnLeave(endParcelChoice, choiceId);

  useEffect(() => {
    if (isLoggedIn) dispatch(getMe.request());
  }, [dispatch, isLoggedIn]);

  function confirm(address: SectionAddress, detail: string) {
    // The map can begin at a place that a saved address has left meanwhile. What is confirmed here is the place.
    const delivered = { ...address, id: undefined, title: undefined, addressDetail: detail, remark: detail };
    if (isParcel) return handOver(parcel, 'map', delivered, detail);
    sendEvent('Select Location', { from: 'map', ...address });
    dispatch(updateAddress({ address: delivered, eventType: 'search' }));
    dispatch(addLocalStorageAddress(delivered));
    dispatch(setUserAddressProperties(delivered));
  }

  function select(entry: AddressEntry) {
    const isRecent = entry.sectionType === 'recent';
    const from = isRecent ? 'localstorage' : 'saved';
    if (isParcel) return handOver(parcel, from, entry, isRecent ? '' : (entry.remark ?? ''));
    sendEvent('Select Location', { from, ...entry });
    dispatch(updateAddress({ address: entry, eventType: isRecent ? 'recent' : 'user' }));
    dispatch(setUserAddressProperties(entry));
  }

  return (
    <AddressPicker
      title={translate('title.address')}
      start={start}
      sections={sections}
      onConfirm={confirm}
      onSelect={select}
      leave={isBookingReady(parcel) ? () => NavigationService.replace('ExpressBookingScreen') : undefined}
    />
  );
}

/** A parcel's home opens this screen for each address; once both are set, the booking continues. */
const isBookingReady = ({ fromScreen, locations, whose }: Parcel) =>
  fromScreen === 'ExpressScreen' && Boolean(whose === 'sender' ? locations?.toAddress : locations?.fromAddress);

function handOver({ fromScreen, whose, choiceId }: Parcel, from: Source, address: SectionAddress, remark: string) {
  const isFromHome = fromScreen === 'ExpressScreen';
  const isSender = whose === 'sender';
  endParcelChoice(choiceId, { address: isFromHome && isSender ? { ...address, remark } : address, remark });
  if (isFromHome) sendEvent(isSender ? 'Confirm Pickup Address Express' : 'Confirm Delivery Address Express', { from, ...address });
}
