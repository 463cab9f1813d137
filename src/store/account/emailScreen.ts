import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { editEmail, sessionChanges, signup, verifyOtp } from '@/store/account/actions';
import { addLoading } from '@/store/addLoading';
import { createReducer } from '@/store/createReducer';

/** The e-mail address for a new account, and why the account couldn't be opened with it. */
type EmailScreenState = { readonly isLoading: boolean; readonly error: Failure | null; readonly email: string };

const initialState: EmailScreenState = { isLoading: false, error: null, email: '' };

export const emailScreenReducer = createReducer(initialState, (builder) => {
  addLoading(builder, signup)
    .addCase(editEmail, (state, { payload }) => {
      state.email = payload;
      state.error = null;
    })
    .addCase(verifyOtp.success, (state) => {
      // What was refused may have been the number, or its proof.
      state.error = null;
    })
    .addCases(sessionChanges, () => initialState);
});

export const selectEmailScreenIsLoading = (state: RootState) => state.emailScreen.isLoading;
export const selectEmailScreenError = (state: RootState) => state.emailScreen.error;
export const selectEditingEmail = (state: RootState) => state.emailScreen.email;
