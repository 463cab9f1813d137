import type { AppleIdentity, FacebookIdentity } from '@/model/account/session';
import type { RootState } from '@/store';
import {
  checkWithApple,
  checkWithFacebook,
  loginWithApple,
  loginWithFacebook,
  logoutApple,
  logoutFacebook,
  sessionChanges,
} from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';

/** Signing in with Facebook or Apple. */
type LoginScreenState = {
  readonly isFBLoading: boolean;
  readonly isAppleLoading: boolean;
  /** Identities without an account yet: they are added to the account in which this sign-in ends. */
  readonly fbLoginInfo: FacebookIdentity | null;
  readonly appleLoginInfo: AppleIdentity | null;
};

const initialState: LoginScreenState = { isFBLoading: false, isAppleLoading: false, fbLoginInfo: null, appleLoginInfo: null };

export const loginScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(checkWithFacebook.success, (state, { payload }) => {
      state.isFBLoading = false;
      state.fbLoginInfo = payload.hasAccount ? null : payload.identity;
    })
    .addCase(checkWithApple.success, (state, { payload }) => {
      state.isAppleLoading = false;
      state.appleLoginInfo = payload.hasAccount ? null : payload.identity;
    })
    .addCase(logoutFacebook, (state) => {
      state.fbLoginInfo = null;
    })
    .addCase(logoutApple, (state) => {
      state.appleLoginInfo = null;
    })
    .addCases([checkWithFacebook.request, loginWithFacebook.request], (state) => {
      state.isFBLoading = true;
    })
    .addCases([checkWithFacebook.failure, loginWithFacebook.failure], (state) => {
      state.isFBLoading = false;
    })
    .addCases([checkWithApple.request, loginWithApple.request], (state) => {
      state.isAppleLoading = true;
    })
    .addCases([checkWithApple.failure, loginWithApple.failure], (state) => {
      state.isAppleLoading = false;
    })
    .addCases(sessionChanges, () => initialState);
});

export const selectFbLoginInfo = (state: RootState) => state.loginScreen.fbLoginInfo;
export const selectAppleLoginInfo = (state: RootState) => state.loginScreen.appleLoginInfo;
export const selectIsFbLoading = (state: RootState) => state.loginScreen.isFBLoading;
export const selectIsAppleLoading = (state: RootState) => state.loginScreen.isAppleLoading;
