import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { requestPasswordReset, sendOtpForRecover, sessionChanges } from '@/store/account/actions';
import { addLoading } from '@/store/addLoading';
import { createReducer } from '@/store/createReducer';

type ForgotPasswordScreenState = {
  /** The link is on its way. */
  readonly isMailing: boolean;
  /** A code is on its way. */
  readonly isLoading: boolean;
  /** Where the link went, masked; empty until it has gone. */
  readonly email: string;
  /** Why no link, or no code, has gone. */
  readonly error: Failure | null;
};

const initialState: ForgotPasswordScreenState = { isMailing: false, isLoading: false, email: '', error: null };

export const forgotPasswordScreenReducer = createReducer(initialState, (builder) => {
  addLoading(builder, sendOtpForRecover)
    .addCase(requestPasswordReset.request, (state) => {
      state.isMailing = true;
      state.email = '';
      state.error = null;
    })
    .addCase(requestPasswordReset.success, (state, { payload }) => {
      state.isMailing = false;
      state.email = payload;
    })
    .addCase(requestPasswordReset.failure, (state, { payload }) => {
      state.isMailing = false;
      state.error = payload;
    })
    .addCases(sessionChanges, () => initialState);
});

export const selectIsMailingResetLink = (state: RootState) => state.forgotPasswordScreen.isMailing;
export const selectForgotPasswordScreenIsLoading = (state: RootState) => state.forgotPasswordScreen.isLoading;
export const selectForgotPasswordScreenEmail = (state: RootState) => state.forgotPasswordScreen.email;
export const selectForgotPasswordScreenError = (state: RootState) => state.forgotPasswordScreen.error;
