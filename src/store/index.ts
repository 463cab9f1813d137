import type { Reducer } from '@reduxjs/toolkit';
import * as auth from '@/store/account/auth';
import { loginScreenReducer } from '@/store/account/loginScreen';
import { phoneNumberScreenReducer } from '@/store/account/phoneNumberScreen';
import * as address from '@/store/address/address';
import * as addressScreen from '@/store/address/addressScreen';
import { adManagementReducer } from '@/store/app/adManagement';
import * as appScreen from '@/store/app/appScreen';
import * as contentCard from '@/store/app/contentCard';
import * as guideStatus from '@/store/app/guideStatus';
import { homeScreenReducer } from '@/store/home/homeScreen';
import type { laterReducers } from '@/store/later';
import { merchantScreenReducer } from '@/store/merchant/merchantScreen';

/** The slices that the first screen needs. All others stand in `later.ts`. */
export const firstReducers = {
  appScreen: appScreen.appScreenReducer,
  auth: auth.authReducer,
  loginScreen: loginScreenReducer,
  address: address.addressReducer,
  merchantScreen: merchantScreenReducer,
  phoneNumberScreen: phoneNumberScreenReducer,
  addressScreen: addressScreen.addressScreenReducer,
  contentCard: contentCard.contentCardReducer,
  guideStatus: guideStatus.guideStatusReducer,
  adManagementState: adManagementReducer,
  homeScreen: homeScreenReducer,
};

/** What survives a restart: each slice's file says in which form. */
export const firstStored = { auth, guideStatus, appScreen, addressScreen, address, contentCard };

type Slices<Reducers> = { readonly [Name in keyof Reducers]: Reducers[Name] extends Reducer<infer Slice> ? Slice : never };

/** Views that stand before the later slices have come read the first ones only. */
export type RootState = Slices<typeof firstReducers> & Slices<typeof laterReducers>;
