import { extractAuthError } from '@/model/account/authError';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import {
  checkPassword,
  editPassword,
  login,
  recoverPassword,
  resetLoginFailure,
  sessionChanges,
  setCountryCode,
  setPhoneNumber,
  signup,
  togglePasswordVisibility,
} from '@/store/account/actions';
import { selectLoginFailed } from '@/store/account/auth';
import { addLoading } from '@/store/addLoading';
import { createReducer } from '@/store/createReducer';

/** The password being typed, for signing in, signing up and recovery alike. */
type PasswordScreenState = {
  readonly isLoading: boolean;
  readonly password: string;
  readonly passwordVisible: boolean;
  readonly error: Failure | null;
};

const initialState: PasswordScreenState = { isLoading: false, password: '', passwordVisible: false, error: null };

export const passwordScreenStateReducer = createReducer(initialState, (builder) => {
  addLoading(builder, login, checkPassword, recoverPassword)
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
    .addCase(signup.failure, (state, { payload }) => {
      state.error = extractAuthError(payload).passwordError ?? null;
    })
    // A password that was typed for one number must not be used for another.
    .addCases([...sessionChanges, setPhoneNumber, setCountryCode], () => initialState);
});

export const selectEditingPassword = (state: RootState) => state.passwordScreenState.password;
export const selectIsEditingPasswordVisible = (state: RootState) => state.passwordScreenState.passwordVisible;
export const selectIsPasswordScreenLoading = (state: RootState) => state.passwordScreenState.isLoading;
export const selectPasswordScreenError = (state: RootState) => state.passwordScreenState.error;
/** Long enough, and not just refused by the service. */
export const selectCanUsePassword = (state: RootState) => selectEditingPassword(state).length >= 6 && !selectLoginFailed(state);
