import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { addressRoutes } from '@/navigation/routes/address';

const lazy = lazyScreenOf('ordering');
const AddressScreen = lazy(() => import('@/ui/Address/AddressScreen'));
/** While a parcel is booked, the address screens open above the booking. */
const places = { Address: {}, MyPage: {}, ExpressScreen: { presentation: 'lockedContainedFadingModal' } } as const;

export const addressScreens: ScreensOf<typeof addressRoutes> = {
  Address: { screen: AddressScreen, in: ['Address'] },
  AddressScreen: { screen: AddressScreen, in: ['ExpressScreen'] },
  MyAddressScreen: { screen: lazy(() => import('@/ui/Address/MyAddressScreen')), in: places },
  EditAddressScreen: { screen: lazy(() => import('@/ui/Address/EditAddressScreen')), in: places },
  AddAddressScreen: { screen: lazy(() => import('@/ui/Address/AddAddressScreen')), in: places },
  UpdateAddressDetail: { screen: lazy(() => import('@/ui/Address/UpdateAddressDetailScreen')), in: ['Basket'] },
};
