import { isAnyOf } from '@reduxjs/toolkit';
import type { User } from '@/model/account/user';
import type { RootState } from '@/store';
import { isSessionEnd, login } from '@/store/account/actions';
import { addUserAddress, deleteUserAddress, updateUserAddress } from '@/store/address/actions';
import { createReducer } from '@/store/createReducer';

type AuthState = { readonly user: User | null; readonly token: string | null };

const initialState: AuthState = { user: null, token: null };

export const authReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(login.success, (state, { payload }) => {
      state.user = payload.user;
      state.token = payload.token;
    })
    .addMatcher(isAnyOf(addUserAddress.success, updateUserAddress.success, deleteUserAddress.success), (state, { payload }) => {
      if (state.user) state.user = { ...state.user, savedAddresses: payload };
    })
    .addMatcher(isSessionEnd, () => initialState);
});

export const selectUserId = (state: RootState) => state.auth.user?.id;
export const selectUserToken = (state: RootState) => state.auth.token ?? undefined;
