import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '@/store/account/auth';
import { appScreenReducer } from '@/store/app/appScreen';
import { nearbyMerchantsReducer } from '@/store/merchant/merchants';

export const rootReducer = combineReducers({
  auth: authReducer,
  appScreen: appScreenReducer,
  nearbyMerchants: nearbyMerchantsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
