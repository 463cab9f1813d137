import type { RootState } from '@/store';
import { sessionEnds, verifyEmail } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';

/** A mail to confirm the customer's address has gone out since the app started: nobody needs a reminder. */
type MyPageScreenState = { readonly isVerifying: boolean };

const initialState: MyPageScreenState = { isVerifying: false };

export const myPageScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(verifyEmail.success, (state) => {
      state.isVerifying = true;
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectIsVerifying = (state: RootState) => state.myPageScreen.isVerifying;
