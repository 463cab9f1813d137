import { useEffect, useState } from 'react';
import { translate } from '@/i18n/translate';
import type { AddressEntry, ParcelAddressRequest, SectionAddress } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { getMe } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { addLocalStorageAddress, setUserAddressProperties } from '@/store/address/actions';
import { selectAddress } from '@/store/address/address';
import { selectLocationSectionData } from '@/store/address/addressScreen';
import { updateAddress } from '@/store/app/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { AddressPicker } from './AddressPicker';

type Source = 'map' | 'localstorage' | 'saved';
type Parcel = Partial<ParcelAddressRequest>;

/** Chooses where to deliver to, or one end of a parcel's way. */
export function AddressScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const sections = useSelector(selectLocationSectionData);
  const { nearByStatus, eventType, isAutomatic, ...current } = useSelector(selectAddress);
  const [start] = useState(current);
  const parcel = useRouteParams<'Address' | 'AddressScreen'>();
  const isParcel = parcel.fromScreen !== undefined;

  useEffect(() => {
    if (isLoggedIn) dispatch(getMe.request());
  }, [dispatch, isLoggedIn]);

  function confirm(address: SectionAddress, detail: string) {
    if (isParcel) return handOver(parcel, 'map', address, detail);
    const delivered = { ...address, addressDetail: detail, remark: detail };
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

/** The parcel's home opens this screen for either address; once both are known, the booking goes on. */
const isBookingReady = ({ fromScreen, locations, onUpdateSenderAddress }: Parcel) =>
  fromScreen === 'ExpressScreen' && Boolean(onUpdateSenderAddress ? locations?.toAddress : locations?.fromAddress);

function handOver(parcel: Parcel, from: Source, address: SectionAddress, remark: string) {
  const { fromScreen, onUpdateSenderAddress, onUpdateRecipientAddress } = parcel;
  const isFromHome = fromScreen === 'ExpressScreen';
  onUpdateSenderAddress?.(isFromHome ? { ...address, remark } : address, remark);
  onUpdateRecipientAddress?.(address, remark);
  if (isFromHome) sendEvent(onUpdateSenderAddress ? 'Confirm Pickup Address Express' : 'Confirm Delivery Address Express', { from, ...address });
}
