import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '@/store/account/auth';
import { passwordScreenStateReducer } from '@/store/account/passwordScreenState';
import { phoneNumberScreenReducer } from '@/store/account/phoneNumberScreen';
import { addressReducer } from '@/store/address/address';
import { addressScreenReducer } from '@/store/address/addressScreen';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { appScreenReducer } from '@/store/app/appScreen';
import { merchantScreenReducer } from '@/store/merchant/merchantScreen';
import { merchantStateReducer } from '@/store/merchant/merchantState';
import { nearbyMerchantsReducer } from '@/store/merchant/merchants';
import { merchantSearchStateReducer } from '@/store/search/merchantSearchState';

export const rootReducer = combineReducers({
  appScreen: appScreenReducer,
  auth: authReducer,
  address: addressReducer,
  phoneNumberScreen: phoneNumberScreenReducer,
  addressScreen: addressScreenReducer,
  editAddressScreen: editAddressScreenReducer,
  passwordScreenState: passwordScreenStateReducer,
  merchantScreen: merchantScreenReducer,
  merchantState: merchantStateReducer,
  merchantSearchState: merchantSearchStateReducer,
  nearbyMerchants: nearbyMerchantsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
