import type { RootState } from '@/store';
import { isSessionChange, requestPasswordReset, sendOtpForRecover } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';

type ForgotPasswordScreenState = {
  /** A code is on its way. */
  readonly isLoading: boolean;
  /** Where the link went, masked; empty until it has gone. */
  readonly email: string;
};

const initialState: ForgotPasswordScreenState = { isLoading: false, email: '' };

export const forgotPasswordScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(requestPasswordReset.request, (state) => {
      state.email = '';
    })
    .addCase(requestPasswordReset.success, (state, { payload }) => {
      state.email = payload;
    })
    .addCase(sendOtpForRecover.request, (state) => {
      state.isLoading = true;
    })
    .addCase(sendOtpForRecover.success, (state) => {
      state.isLoading = false;
    })
    .addCase(sendOtpForRecover.failure, (state) => {
      state.isLoading = false;
    })
    .addMatcher(isSessionChange, () => initialState);
});

export const selectForgotPasswordScreenIsLoading = (state: RootState) => state.forgotPasswordScreen.isLoading;
export const selectForgotPasswordScreenEmail = (state: RootState) => state.forgotPasswordScreen.email;

export const useIsForgotPasswordScreenLoading = () => useSelector(selectForgotPasswordScreenIsLoading);
export const useMaskedEmailForResetPassword = () => useSelector(selectForgotPasswordScreenEmail);
