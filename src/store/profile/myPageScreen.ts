import type { RootState } from '@/store';
import { sessionEnds, verifyEmail } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';

/** Since the app started, a mail to confirm the customer's address was sent, so the reminder is hidden. */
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
