import { selectAddress } from '@/store/address/address';
import { selectUsersAddressSectionData } from '@/store/address/addressScreen';
import { useSelector } from '@/store/hooks';

/** The delivery address, by the name that the customer has saved the place under. */
export function useShownAddress() {
  const address = useSelector(selectAddress);
  const [saved] = useSelector(selectUsersAddressSectionData);
  const isHere = ({ lat, lng }: { readonly lat?: number; readonly lng?: number }) => lat !== undefined && lat === address.lat && lng === address.lng;
  return saved?.data.find(isHere) ?? address;
}
