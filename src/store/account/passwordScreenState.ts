import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { editPassword, isSessionEnd, setPasswordError, setPasswordLoading, togglePasswordVisibility } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';

/** The password being typed, for signing in, signing up and recovery alike. */
type PasswordScreenState = {
  readonly isLoading: boolean;
  readonly password: string;
  readonly passwordVisible: boolean;
  readonly error: Failure | null;
};

const initialState: PasswordScreenState = { isLoading: false, password: '', passwordVisible: false, error: null };

export const passwordScreenStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(editPassword, (state, { payload }) => {
      state.password = payload;
      state.error = null;
      state.isLoading = false;
    })
    .addCase(togglePasswordVisibility, (state) => {
      state.passwordVisible = !state.passwordVisible;
    })
    .addCase(setPasswordLoading, (state, { payload }) => {
      state.isLoading = payload;
    })
    .addCase(setPasswordError, (state, { payload }) => {
      state.error = payload;
    })
    .addMatcher(isSessionEnd, () => initialState);
});

export const selectEditingPassword = (state: RootState) => state.passwordScreenState.password;
export const selectIsEditingPasswordVisible = (state: RootState) => state.passwordScreenState.passwordVisible;
export const selectIsPasswordScreenLoading = (state: RootState) => state.passwordScreenState.isLoading;

export const useEditingPassword = () => useSelector(selectEditingPassword);
export const useIsEditingPasswordVisible = () => useSelector(selectIsEditingPasswordVisible);
export const useIsPasswordScreenLoading = () => useSelector(selectIsPasswordScreenLoading);
