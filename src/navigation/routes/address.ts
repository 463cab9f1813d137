import type { AddressEntry, ParcelAddressRequest } from '@/model/address/address';
import { route } from '@/navigation/route';

export const addressRoutes = {
  Address: route({ link: {}, leadsStack: true }),
  /** See `chooseParcelAddress`. */
  AddressScreen: route<ParcelAddressRequest & { readonly choiceId: string }>({ presentation: 'lockedContainedFadingModal' }),
  MyAddressScreen: route(),
  EditAddressScreen: route<{ readonly initialAddress?: AddressEntry }>(),
  AddAddressScreen: route(),
  UpdateAddressDetail: route({ presentation: 'modal' }),
};
