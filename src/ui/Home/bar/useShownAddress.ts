import { useAddress } from '@/store/address/address';
import { useUsersAddressSectionData } from '@/store/address/addressScreen';

/** The delivery address, by the name that the customer has saved the place under. */
export function useShownAddress() {
  const address = useAddress();
  const [saved] = useUsersAddressSectionData();
  const isHere = ({ lat, lng }: { readonly lat?: number; readonly lng?: number }) => lat !== undefined && lat === address.lat && lng === address.lng;
  return saved?.data.find(isHere) ?? address;
}
