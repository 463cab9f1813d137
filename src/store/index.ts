import type { Reducer } from '@reduxjs/toolkit';
import * as auth from '@/store/account/auth';
import { emailScreenReducer } from '@/store/account/emailScreen';
import { forgotPasswordScreenReducer } from '@/store/account/forgotPasswordScreen';
import { loginScreenReducer } from '@/store/account/loginScreen';
import { nameScreenReducer } from '@/store/account/nameScreen';
import { otpScreenStateReducer } from '@/store/account/otpScreenState';
import { passwordScreenStateReducer } from '@/store/account/passwordScreenState';
import { phoneNumberScreenReducer } from '@/store/account/phoneNumberScreen';
import * as address from '@/store/address/address';
import * as addressScreen from '@/store/address/addressScreen';
import { editAddressScreenReducer } from '@/store/address/editAddressScreen';
import { adManagementReducer } from '@/store/app/adManagement';
import * as appScreen from '@/store/app/appScreen';
import * as contentCard from '@/store/app/contentCard';
import * as guideStatus from '@/store/app/guideStatus';
import type { laterReducers } from '@/store/later';
import { merchantScreenReducer } from '@/store/merchant/merchantScreen';
import { merchantStateReducer } from '@/store/merchant/merchantState';
import { nearbyMerchantsReducer } from '@/store/merchant/nearbyMerchants';
import * as merchantSearchState from '@/store/search/merchantSearchState';

/** The slices that the first screen needs. All others stand in `later.ts`. */
export const firstReducers = {
  appScreen: appScreen.appScreenReducer,
  auth: auth.authReducer,
  loginScreen: loginScreenReducer,
  address: address.addressReducer,
  merchantScreen: merchantScreenReducer,
  phoneNumberScreen: phoneNumberScreenReducer,
  nameScreen: nameScreenReducer,
  emailScreen: emailScreenReducer,
  addressScreen: addressScreen.addressScreenReducer,
  contentCard: contentCard.contentCardReducer,
  guideStatus: guideStatus.guideStatusReducer,
  merchantState: merchantStateReducer,
  forgotPasswordScreen: forgotPasswordScreenReducer,
  editAddressScreen: editAddressScreenReducer,
  merchantSearchState: merchantSearchState.merchantSearchStateReducer,
  passwordScreenState: passwordScreenStateReducer,
  otpScreenState: otpScreenStateReducer,
  adManagementState: adManagementReducer,
  nearbyMerchants: nearbyMerchantsReducer,
};

/** What survives a restart: each slice's file says in which form. */
export const firstStored = { auth, guideStatus, appScreen, addressScreen, address, contentCard, merchantSearchState };

type Slices<Reducers> = { readonly [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer Slice> ? Slice : never };

/** Views that stand before the later slices have come read the first ones only. */
export type RootState = Slices<typeof firstReducers> & Slices<typeof laterReducers>;
