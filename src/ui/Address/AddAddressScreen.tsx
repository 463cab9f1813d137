import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { getCoordinates, isSamePlace } from '@/model/address/address';
import { updateEditAddressScreen } from '@/store/address/actions';
import { selectLocalAddressSectionData } from '@/store/address/addressScreen';
import { selectEditAddressScreenAddress } from '@/store/address/editAddressScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { AddressPicker } from './AddressPicker';

/** Chooses the place for the saved address that is being edited. */
export function AddAddressScreen() {
  const dispatch = useDispatch();
  const recent = useSelector(selectLocalAddressSectionData);
  const edited = useSelector(selectEditAddressScreenAddress);
  const [start] = useState(edited);

  return (
    <AddressPicker
      title={translate(getCoordinates(edited) ? 'add_address.edit_title' : 'add_address.title')}
      start={start}
      sections={recent.filter(({ data }) => data.length > 0)}
      onConfirm={({ lat, lng, feature, address }, remark) => dispatch(updateEditAddressScreen({ lat, lng, feature, address, remark }))}
      onSelect={({ lat, lng, feature, address, addressDetail, remark }) => {
        // A floor belongs to its place. One that was typed before any place was known stays.
        const isAnother = getCoordinates(edited) && !isSamePlace(edited, { lat, lng });
        const note = addressDetail || remark || (isAnother ? '' : edited.remark);
        dispatch(updateEditAddressScreen({ lat, lng, feature, address, remark: note }));
      }}
    />
  );
}
