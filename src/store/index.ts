import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '@/store/account/auth';
import { addressReducer } from '@/store/address/address';
import { addressScreenReducer } from '@/store/address/addressScreen';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { appScreenReducer } from '@/store/app/appScreen';
import { nearbyMerchantsReducer } from '@/store/merchant/merchants';

export const rootReducer = combineReducers({
  appScreen: appScreenReducer,
  auth: authReducer,
  address: addressReducer,
  addressScreen: addressScreenReducer,
  editAddressScreen: editAddressScreenReducer,
  nearbyMerchants: nearbyMerchantsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
