import { isAnyOf } from '@reduxjs/toolkit';
import { extractAuthError } from '@/model/account/authError';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import {
  checkPassword,
  editPassword,
  isSessionChange,
  login,
  recoverPassword,
  resetLoginFailure,
  setCountryCode,
  setPhoneNumber,
  signup,
  togglePasswordVisibility,
} from '@/store/account/actions';
import { selectLoginFailed } from '@/store/account/auth';
import { createReducer } from '@/store/createReducer';

/** The password being typed, for signing in, signing up and recovery alike. */
type PasswordScreenState = {
  readonly isLoading: boolean;
  readonly password: string;
  readonly passwordVisible: boolean;
  readonly error: Failure | null;
};

const initialState: PasswordScreenState = { isLoading: false, password: '', passwordVisible: false, error: null };

const isStart = isAnyOf(login.request, checkPassword.request, recoverPassword.request);
const isFailure = isAnyOf(login.failure, checkPassword.failure, recoverPassword.failure);

export const passwordScreenStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(editPassword, (state, { payload }) => {
      state.password = payload;
      state.error = null;
    })
    .addCase(resetLoginFailure, (state) => {
      state.error = null;
    })
    .addCase(togglePasswordVisibility, (state) => {
      state.passwordVisible = !state.passwordVisible;
    })
    .addCase(checkPassword.success, (state) => {
      state.isLoading = false;
    })
    .addCase(signup.failure, (state, { payload }) => {
      state.error = extractAuthError(payload).passwordError ?? null;
    })
    .addMatcher(isStart, (state) => {
      state.isLoading = true;
      state.error = null;
    })
    .addMatcher(isFailure, (state, { payload }) => {
      state.isLoading = false;
      state.error = payload;
    })
    // The password of one number is none of another's business.
    .addMatcher(isAnyOf(isSessionChange, setPhoneNumber, setCountryCode), () => initialState);
});

export const selectEditingPassword = (state: RootState) => state.passwordScreenState.password;
export const selectIsEditingPasswordVisible = (state: RootState) => state.passwordScreenState.passwordVisible;
export const selectIsPasswordScreenLoading = (state: RootState) => state.passwordScreenState.isLoading;
export const selectPasswordScreenError = (state: RootState) => state.passwordScreenState.error;
/** Long enough, and not refused just now. */
export const selectCanUsePassword = (state: RootState) => selectEditingPassword(state).length >= 6 && !selectLoginFailed(state);
