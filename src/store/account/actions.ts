import { createAction } from '@reduxjs/toolkit';
import type { AppleIdentity, AuthSession, Checked, Credentials, FacebookIdentity } from '@/model/account/session';
import type { SharingChoices, User, UserChanges } from '@/model/account/user';
import type { OtpRequest, OtpVerification, VerificationType } from '@/model/account/verification';
import type { Failure } from '@/model/errors';
import { asyncAction } from '@/store/asyncAction';
import type { CountryCode } from '@/utils/phoneNumber';

export type PhoneNumberCheck = { readonly phoneNumber: string; readonly verificationType: VerificationType };
/** Asks whether a phone number has an account. */
export const checkPhoneNumber = asyncAction<PhoneNumberCheck, string>('[AUTH] CHECK_PHONE_NUMBER');

export const setPhoneNumber = createAction<string>('[PHONE_NUMBER_SCREEN] SET_PHONE_NUMBER');
export const setCountryCode = createAction<CountryCode>('[PHONE_NUMBER_SCREEN] SET_C0UNTRY_CODE');
export const setPhoneNumberError = createAction<Failure | null>('[PHONE_NUMBER_SCREEN] SET_ERROR');
export const startPhoneNumberChecking = createAction<VerificationType>('[PHONE_NUMBER_SCREEN] START_PHONE_NUMBER_CHECKING');

export const editPassword = createAction<string>('[PASSWORD_SCREEN] EDIT_PASSWORD');
export const togglePasswordVisibility = createAction('[PASSWORD_SCREEN] TOGGLE_PASSWORD_VISIBILITY');

/** Signs in with the phone number and the password that were typed. */
export const login = asyncAction<void, AuthSession>('[AUTH] LOGIN');
export const resetLoginFailure = createAction('[AUTH] RESET_LOGIN_FAILURE');

export const editName = createAction<string>('[NAME_SCREEN_ACTIONS] EDIT_NAME');
export const editEmail = createAction<string>('[EMAIL_SCREEN_ACTIONS] EDIT_EMAIL');
export const checkName = asyncAction<string>('[SIGN_UP] CHECK_NAME');
/** Asks whether the typed password will do. */
export const checkPassword = asyncAction('[SIGN_UP] CHECK_PASSWORD', { request: '[SIGN_UP] SET_SIGNUP_PASSWORD' });
/** Opens an account with what the sign-up steps have gathered. */
export const signup = asyncAction<void, AuthSession>('[SIGN_UP] SIGN_UP');

/** Facebook or Apple says who the customer is, and our service whether that identity has an account. */
export const checkWithFacebook = asyncAction<void, Checked<FacebookIdentity>>('[AUTH] CHECK_WITH_FACEBOOK');
export const checkWithApple = asyncAction<void, Checked<AppleIdentity>>('[AUTH] CHECK_WITH_APPLE');
export const loginWithFacebook = asyncAction<FacebookIdentity, AuthSession>('[AUTH] LOGIN_WITH_FACEBOOK');
/** Takes Apple's authorization code. */
export const loginWithApple = asyncAction<string, AuthSession>('[AUTH] LOGIN_WITH_APPLE');
/** The customer signs in another way: the Facebook identity is forgotten. */
export const logoutFacebook = createAction('[AUTH] LOGOUT_FACEBOOK');
export const logoutApple = createAction('[AUTH] LOGOUT_APPLE');

/** Asks first, unless told otherwise. */
export const logout = createAction<{ readonly showAlert: boolean } | undefined>('[AUTH] LOGOUT');
export const logoutSuccess = createAction('[AUTH] LOGOUT_SUCCESS');
export const logoutFailure = createAction('[AUTH] LOGOUT_FAILURE');

/** Every sign-in and every refresh ends with this, and the session is stored. */
export const getCredentialsSuccess = createAction<AuthSession>('[AUTH] GET_CREDENTIALS_SUCCESS');
export const setCredentials = createAction<AuthSession>('[AUTH] SET_CREDENTIALS');
export const clearCredentials = createAction('[AUTH] CLEAR_CREDENTIALS');

export const refreshToken = createAction('[AUTH] REFRESH_TOKEN');
export const refreshTokenSuccess = createAction<AuthSession>('[AUTH] REFRESH_TOKEN_SUCCESS');
export const expireRefreshToken = createAction<{ readonly shouldSendLog: boolean } | undefined>('[AUTH] EXPIRE_REFRESH_TOKEN');
export const expireRefreshTokenSuccess = createAction('[AUTH] EXPIRE_REFRESH_TOKEN_SUCCESS');

export const readKeychain = asyncAction<void, Credentials>('[AUTH] READ_KEYCHAIN');
export const setKeychain = createAction<Credentials>('[AUTH] SET_KEYCHAIN');
export const clearKeychain = createAction('[AUTH] CLEAR_KEYCHAIN');

/** Loads the customer's user record again. */
export const getMe = asyncAction<void, User>('[AUTH] GET_ME');
/** Replaces the user record; null when the customer isn't signed in. */
export const setMe = createAction<User | null>('[AUTH] SET_ME');

export const updateUser = asyncAction<UserChanges, User>('[AUTH] UPDATE_USER');
export const resetUpdateUserFailure = createAction('[AUTH] RESET_UPDATE_USER_FAILURE');
/** Takes only the switches that the customer has changed. */
export const updateInformationSharingSettings = asyncAction<SharingChoices>('[AUTH] UPDATE_INFORMATION_SHARING_SETTINGS');

/** Saves the verified number. The profile form shows the result. */
export const changePhone = asyncAction<string, string>('[AUTH] CHANGE_PHONE');

/** Loads the customer's ongoing orders and parcels, and requests for a review. */
export const getMyStatus = createAction('[AUTH] GET_MY_STATUS');
export const setOngoingOrderCount = createAction<number | undefined>('[AUTH] SET_ONGOING_ORDER_COUNT');
export const setOngoingBookingCount = createAction<number | undefined>('[AUTH] SET_ONGOING_BOOKING_COUNT');

export const verifyEmail = asyncAction('[AUTH] VERIFY_EMAIL');
export const deleteAccount = asyncAction('[AUTH] DELETE_ACCOUNT');

export type ResetRequest = { readonly phoneNumber: string; readonly isRepeated?: boolean };
/** Has a link mailed to the account with this phone number; answers with the masked e-mail address. */
export const requestPasswordReset = asyncAction<ResetRequest, string>('[AUTH] REQUEST_PASSWORD_RESET');
/** Sends a code in place of the link. */
export const sendOtpForRecover = asyncAction('[AUTH] SEND_OTP_FOR_RECOVER');
/** Replaces the forgotten password by the typed one, and signs in. */
export const recoverPassword = asyncAction<void, AuthSession>('[AUTH] RECOVER_PASSWORD');

/** Sends a one-time code to a phone number. */
export const requestOtp = asyncAction<string, OtpRequest>('[AUTH] REQUEST_OTP');
export const resendOtp = createAction('[AUTH] RESEND_OTP');
export const countDownOtp = createAction<number>('[AUTH] COUNT_DOWN_OTP');
export const setOtp = createAction<string>('[AUTH] SET_OTP');
export const setOtpVerificationType = createAction<VerificationType>('[AUTH] SET_OTP_VERIFICATION_TYPE');
export const verifyOtp = asyncAction<void, OtpVerification>('[AUTH] VERIFY_OTP');
/** Verifies the typed code, and goes on with what the number was verified for. */
export const confirmVerificationCode = createAction('[AUTH] CONFIRM_VERIFICATION_CODE');
/** The service has accepted the proof for a number, which can't be used a second time. */
export const consumeOtpVerificationToken = createAction('[AUTH] CONSUME_OTP_VERIFICATION_TOKEN');

export const signIns = [login.success, loginWithApple.success, loginWithFacebook.success, recoverPassword.success, signup.success] as const;

/** The customer is signed out by each of these. All data of the account is removed with them. */
export const sessionEnds = [logoutSuccess, logoutFailure, expireRefreshTokenSuccess] as const;

/** After a sign-in or a sign-out, all that was typed and verified on the way is forgotten. */
export const sessionChanges = [...signIns, ...sessionEnds] as const;
