import { screens } from '@/app/screens';
import { createStack } from './createStack';

export const AddressNavigator = createStack({
  Address: screens.AddressScreen,
  MyAddressScreen: screens.MyAddressScreen,
  EditAddressScreen: screens.EditAddressScreen,
  AddAddressScreen: screens.AddAddressScreen,
});
