import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '@/store/account/auth';
import { emailScreenReducer } from '@/store/account/emailScreen';
import { forgotPasswordScreenReducer } from '@/store/account/forgotPasswordScreen';
import { loginScreenReducer } from '@/store/account/loginScreen';
import { nameScreenReducer } from '@/store/account/nameScreen';
import { otpScreenStateReducer } from '@/store/account/otpScreenState';
import { passwordScreenStateReducer } from '@/store/account/passwordScreenState';
import { phoneNumberScreenReducer } from '@/store/account/phoneNumberScreen';
import { addressReducer } from '@/store/address/address';
import { addressScreenReducer } from '@/store/address/addressScreen';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { adManagementReducer } from '@/store/app/adManagement';
import { appScreenReducer } from '@/store/app/appScreen';
import { contentCardReducer } from '@/store/app/contentCard';
import { guideStatusReducer } from '@/store/app/guideStatus';
import { favoriteMerchantListScreenReducer } from '@/store/merchant/favoriteMerchantListScreen';
import { merchantScreenReducer } from '@/store/merchant/merchantScreen';
import { merchantStateReducer } from '@/store/merchant/merchantState';
import { nearbyMerchantsReducer } from '@/store/merchant/nearbyMerchants';
import { merchantSearchStateReducer } from '@/store/search/merchantSearchState';

export const rootReducer = combineReducers({
  appScreen: appScreenReducer,
  auth: authReducer,
  loginScreen: loginScreenReducer,
  address: addressReducer,
  merchantScreen: merchantScreenReducer,
  favoriteMerchantListScreen: favoriteMerchantListScreenReducer,
  phoneNumberScreen: phoneNumberScreenReducer,
  nameScreen: nameScreenReducer,
  emailScreen: emailScreenReducer,
  addressScreen: addressScreenReducer,
  contentCard: contentCardReducer,
  guideStatus: guideStatusReducer,
  merchantState: merchantStateReducer,
  forgotPasswordScreen: forgotPasswordScreenReducer,
  editAddressScreen: editAddressScreenReducer,
  merchantSearchState: merchantSearchStateReducer,
  passwordScreenState: passwordScreenStateReducer,
  otpScreenState: otpScreenStateReducer,
  adManagementState: adManagementReducer,
  nearbyMerchants: nearbyMerchantsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
