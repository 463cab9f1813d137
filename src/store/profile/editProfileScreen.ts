import { extractAuthError } from '@/model/account/authError';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { deleteAccount, resetUpdateUserFailure, sessionEnds, updateUser, verifyEmail } from '@/store/account/actions';
import { endsOf, requestsOf } from '@/store/asyncAction';
import { createReducer, set } from '@/store/createReducer';

type EditProfileScreenState = {
  /** The customer's changes are being saved. */
  readonly isLoading: boolean;
  /** Why the last change couldn't be saved. */
  readonly error: Failure | null;
};

const initialState: EditProfileScreenState = { isLoading: false, error: null };

const awaitedRequests = [updateUser, verifyEmail, deleteAccount];

export const editProfileScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(updateUser.failure, set('error'))
    .addCases(requestsOf(awaitedRequests), (state) => {
      state.isLoading = true;
    })
    .addCases(endsOf(awaitedRequests), (state) => {
      state.isLoading = false;
    })
    .addCases([updateUser.request, updateUser.success, resetUpdateUserFailure], (state) => {
      state.error = null;
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectEditProfileScreenIsLoading = (state: RootState) => state.editProfileScreen.isLoading;

/** Why the service has refused the new phone number. */
export const selectPhoneError = ({ editProfileScreen: { error } }: RootState) => error && extractAuthError(error).phoneError;
