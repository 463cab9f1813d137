import type { OtpProvider, PhoneProof, VerificationType } from '@/model/account/verification';
import { type Failure, isUnanswered } from '@/model/errors';
import type { RootState } from '@/store';
import {
  consumeOtpVerificationToken,
  countDownOtp,
  recoverPassword,
  requestOtp,
  sessionChanges,
  setOtp,
  setOtpVerificationType,
  signup,
  verifyOtp,
} from '@/store/account/actions';
import { selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { createReducer, set } from '@/store/createReducer';

/** The one-time code for a phone number, and the proof that the number is verified. */
type OtpScreenState = {
  /** As typed so far. */
  readonly otp: string;
  readonly error: Failure | null;
  /** A code is being verified. Asking for another code ends this, and the answer for the old one is ignored. */
  readonly isLoading: boolean;
  /** Seconds until another code may be asked for. */
  readonly countDown: number;
  /** The number that the code went to, as it was typed. */
  readonly verifyingPhoneNumber: string | null;
  /** The provider's name for the code that it has sent. */
  readonly verificationId: string | null;
  readonly otpProvider: OtpProvider | null;
  readonly otpRequestTimeMs: number;
  readonly verificationType: VerificationType | null;
  readonly verificationToken: string | null;
  readonly verificationTokenExpiredTimeMs: number;
  /** The answer to a sign-up or a new password was lost: the service may have done it, and then it takes the proof no second time. */
  readonly isAnswerLost: boolean;
};

const initialState: OtpScreenState = {
  otp: '',
  error: null,
  isLoading: false,
  countDown: 0,
  verifyingPhoneNumber: null,
  verificationId: null,
  otpProvider: null,
  otpRequestTimeMs: 0,
  verificationType: null,
  verificationToken: null,
  verificationTokenExpiredTimeMs: 0,
  isAnswerLost: false,
};

export const otpScreenStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setOtp, (state, { payload }) => {
      state.otp = payload;
      state.error = null;
    })
    .addCase(setOtpVerificationType, (state, { payload }) => {
      // A proof is valid only for the purpose that it was made for.
      if (payload !== state.verificationType) state.verificationToken = null;
      state.verificationType = payload;
    })
    .addCase(countDownOtp, (state, { payload }) => {
      state.countDown = Math.max(0, payload);
    })
    .addCase(requestOtp.request, (state) => {
      state.otp = '';
      state.error = null;
      state.isLoading = false;
      state.countDown = 0;
      state.verificationToken = null;
      state.isAnswerLost = false;
    })
    .addCase(requestOtp.success, (state, { payload, meta }) => {
      state.verifyingPhoneNumber = meta.question;
      state.verificationId = payload.verificationId;
      state.otpProvider = payload.otpProvider;
      state.otpRequestTimeMs = payload.timeMs;
    })
    .addCase(verifyOtp.request, (state) => {
      state.isLoading = true;
      state.error = null;
    })
    .addCase(verifyOtp.success, (state, { payload }) => {
      if (!state.isLoading) return;
      state.isLoading = false;
      state.countDown = 0;
      state.verificationToken = payload.verificationToken;
      state.verificationTokenExpiredTimeMs = payload.verificationTokenExpiredTimeMs;
    })
    .addCase(verifyOtp.failure, (state, { payload }) => {
      if (!state.isLoading) return;
      state.isLoading = false;
      state.error = payload;
    })
    .addCase(requestOtp.failure, set('error'))
    .addCases([signup.failure, recoverPassword.failure], (state, { payload }) => {
      state.isAnswerLost = isUnanswered(payload);
      // The service has refused the proof, so the next step sends a new code.
      if (typeof payload === 'object' && payload.status === 403) state.verificationToken = null;
    })
    .addCases([...sessionChanges, consumeOtpVerificationToken], () => initialState);
});

export const selectOtpScreenState = (state: RootState) => state.otpScreenState;
export const selectIsOtpScreenLoading = (state: RootState) => state.otpScreenState.isLoading;
export const selectOtpScreenError = (state: RootState) => state.otpScreenState.error;
export const selectOtp = (state: RootState) => state.otpScreenState.otp;
export const selectOtpCountDown = (state: RootState) => state.otpScreenState.countDown;
export const selectOtpVerificationType = (state: RootState) => state.otpScreenState.verificationType;

/** What the service takes as proof that a number is the customer's own. */
export const selectPhoneProof = ({ otpScreenState: { verificationToken, otpProvider } }: RootState): PhoneProof | undefined =>
  verificationToken && otpProvider ? { uid: verificationToken, provider: otpProvider } : undefined;

export const selectIsAnswerLost = (state: RootState) => state.otpScreenState.isAnswerLost;

const selectIsForTypedNumber = (state: RootState) => state.otpScreenState.verifyingPhoneNumber === selectEditingPhoneNumber(state);

/** A code has only just been sent to the typed number. */
export const selectIsOtpOnItsWay = (state: RootState) => selectIsForTypedNumber(state) && selectOtpCountDown(state) > 0;

/** The typed number is known to be the customer's own. */
export const selectIsPhoneNumberVerified = (state: RootState, now: number) =>
  selectIsForTypedNumber(state) && Boolean(state.otpScreenState.verificationToken) && now < state.otpScreenState.verificationTokenExpiredTimeMs;
