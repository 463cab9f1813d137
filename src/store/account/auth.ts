import { getCurrentLocale } from '@/i18n/translate';
import type { ChatSession } from '@/model/account/session';
import { ExpressStatus, type User } from '@/model/account/user';
import { isRefusal } from '@/model/errors';
import type { RootState } from '@/store';
import {
  checkPhoneNumber,
  clearCredentials,
  editPassword,
  getMe,
  login,
  loginWithApple,
  loginWithFacebook,
  refreshTokenSuccess,
  resetLoginFailure,
  sessionEnds,
  setCredentials,
  setMe,
  setOngoingBookingCount,
  setOngoingOrderCount,
  signIns,
  signup,
  updateUser,
} from '@/store/account/actions';
import { addUserAddress, deleteUserAddress, updateUserAddress } from '@/store/address/actions';
import { endsOf, requestsOf } from '@/store/asyncAction';
import { getSessionToken, refuseSessionToken } from '@/store/chat/actions';
import { createReducer, set } from '@/store/createReducer';

/** Who is signed in. */
type AuthState = {
  /** A phone check, a sign-in, a sign-up, or a change of the saved addresses is under way. */
  readonly isLoading: boolean;
  /** The service has refused the typed password. */
  readonly loginFailed: boolean;
  readonly user: User | null;
  /** The access token, in memory only. */
  readonly token: string | null;
  readonly ongoingOrderCount: number;
  readonly ongoingBookingCount: number;
  readonly chat: ChatSession | null;
};

const initialState: AuthState = {
  isLoading: false,
  loginFailed: false,
  user: null,
  token: null,
  ongoingOrderCount: 0,
  ongoingBookingCount: 0,
  chat: null,
};

/** Requests that show the loading state of these screens. */
const awaitedRequests = [checkPhoneNumber, login, loginWithFacebook, loginWithApple, signup, addUserAddress, deleteUserAddress];

export const authReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(login.failure, (state, { payload }) => {
      state.loginFailed = isRefusal(payload);
    })
    .addCase(setCredentials, (state, { payload }) => {
      state.user = payload.user;
      state.token = payload.token;
    })
    .addCase(clearCredentials, (state) => {
      state.user = null;
      state.token = null;
    })
    .addCase(setOngoingOrderCount, (state, { payload = 0 }) => {
      state.ongoingOrderCount = payload;
    })
    .addCase(setOngoingBookingCount, (state, { payload = 0 }) => {
      state.ongoingBookingCount = payload;
    })
    .addCase(getSessionToken.request, (state, { payload: ownerId }) => {
      state.chat = { ...(state.chat?.ownerId === ownerId && state.chat), ownerId, error: null };
    })
    .addCase(getSessionToken.success, (state, { payload, meta: { question: ownerId } }) => {
      state.chat = { ...payload, ownerId, error: null };
    })
    .addCase(getSessionToken.failure, (state, { payload, meta: { question: ownerId } }) => {
      state.chat = { ...(state.chat?.ownerId === ownerId && state.chat), ownerId, error: payload };
    })
    .addCase(refuseSessionToken, (state) => {
      state.chat = null;
    })
    .addCases([login.request, loginWithFacebook.request, loginWithApple.request, editPassword, resetLoginFailure], (state) => {
      state.loginFailed = false;
    })
    .addCases(requestsOf(awaitedRequests), (state) => {
      state.isLoading = true;
    })
    .addCases([...endsOf(awaitedRequests), ...signIns, refreshTokenSuccess, resetLoginFailure, updateUserAddress.success], (state) => {
      state.isLoading = false;
    })
    .addCases([...signIns, refreshTokenSuccess], (state, { payload }) => {
      state.user = payload.user;
      state.token = payload.token;
    })
    .addCases([getMe.success, setMe, updateUser.success], set('user'))
    .addCases([addUserAddress.success, updateUserAddress.success, deleteUserAddress.success], (state, { payload }) => {
      if (state.user) state.user = { ...state.user, savedAddresses: payload };
    })
    .addCases(sessionEnds, () => initialState);
});

/** What survives a restart: never a token. */
export const toPersist = ({ user }: AuthState) => ({ user });

export const fromPersist = ({ user }: Partial<ReturnType<typeof toPersist>>): AuthState => ({ ...initialState, user: user?.id ? user : null });

export const selectUser = (state: RootState) => state.auth.user;
export const selectUserId = (state: RootState) => state.auth.user?.id;
export const selectUserToken = (state: RootState) => state.auth.token ?? undefined;
export const selectUserPhoneNumber = (state: RootState) => state.auth.user?.phone;
/** After a restart the user record is there before the token; until the token has come, the customer isn't signed in. */
export const selectIsLoggedIn = (state: RootState) => Boolean(state.auth.user?.id && state.auth.token);
export const selectAuthIsLoading = (state: RootState) => state.auth.isLoading;
export const selectLoginFailed = (state: RootState) => state.auth.loginFailed;
export const selectOngoingOrderCount = (state: RootState) => state.auth.ongoingOrderCount;
export const selectOngoingBookingCount = (state: RootState) => state.auth.ongoingBookingCount;
/** Orders and parcels. */
export const selectUnderWayCount = (state: RootState) => selectOngoingOrderCount(state) + selectOngoingBookingCount(state);
export const selectIsUnderWay = (state: RootState) => selectUnderWayCount(state) > 0;
export const selectUserEmailVerified = (state: RootState) => state.auth.user?.emailVerified === true;
export const selectUserInfoSharing = (state: RootState) => state.auth.user?.settings?.infoSharing;
export const selectLanguageSetting = (state: RootState) => state.auth.user?.settings?.language || getCurrentLocale();
/** Null when the stored chat session belongs to another customer. */
export const selectChat = ({ auth }: RootState) => (auth.chat?.ownerId === auth.user?.id ? auth.chat : null);

const selectExpress = (state: RootState) => state.auth.user?.supportedServices?.express;
export const selectIsExpressUser = (state: RootState) => selectExpress(state)?.enabled ?? false;
export const selectAllowedPostPaidExpress = (state: RootState) => selectExpress(state)?.allowedPostPaid ?? false;
export const selectExpressFormRequestType = (state: RootState) => selectExpress(state)?.formRequestType ?? null;
export const selectIsExpressUserBlocked = (state: RootState) => (selectExpress(state)?.status ?? ExpressStatus.ACTIVE) !== ExpressStatus.ACTIVE;
