import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '@/store/account/auth';
import { nearbyMerchantsReducer } from '@/store/merchant/merchants';

export const rootReducer = combineReducers({
  auth: authReducer,
  nearbyMerchants: nearbyMerchantsReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
