import { isAnyOf } from '@reduxjs/toolkit';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import {
  changePhoneFailure,
  changePhoneSuccess,
  checkPhoneNumber,
  consumeOtpVerificationToken,
  isSessionChange,
  requestOtp,
  setCountryCode,
  setPhoneNumber,
  setPhoneNumberError,
} from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import { type CountryCode, getFullPhoneNumber, readPhoneNumber } from '@/utils/phoneNumber';

/** The phone number that a customer is signing in, signing up or changing to. */
type PhoneNumberScreenState = {
  readonly isLoading: boolean;
  readonly countryCode: CountryCode;
  /** As typed, without the national code. */
  readonly phoneNumber: string;
  readonly error: Failure | null;
};

const initialState: PhoneNumberScreenState = { isLoading: false, countryCode: 'VN', phoneNumber: '', error: null };

export const phoneNumberScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setPhoneNumber, (state, { payload }) => {
      state.phoneNumber = readPhoneNumber(payload, state.countryCode);
      state.error = null;
    })
    .addCase(setCountryCode, (state, { payload }) => {
      state.countryCode = payload;
    })
    .addCase(setPhoneNumberError, (state, { payload }) => {
      state.error = payload;
    })
    .addMatcher(isAnyOf(checkPhoneNumber.request, requestOtp.request), (state) => {
      state.isLoading = true;
      state.error = null;
    })
    .addMatcher(isAnyOf(checkPhoneNumber.success, changePhoneSuccess, requestOtp.success), (state) => {
      state.isLoading = false;
      state.error = null;
    })
    .addMatcher(isAnyOf(checkPhoneNumber.failure, changePhoneFailure, requestOtp.failure), (state, { payload }) => {
      state.isLoading = false;
      state.error = payload;
    })
    .addMatcher(isAnyOf(isSessionChange, consumeOtpVerificationToken), () => initialState);
});

export const selectPhoneNumberScreenIsLoading = (state: RootState) => state.phoneNumberScreen.isLoading;
export const selectPhoneNumberScreenError = (state: RootState) => state.phoneNumberScreen.error;
export const selectEditingPhoneNumber = (state: RootState) => state.phoneNumberScreen.phoneNumber;
export const selectEditingCountryCode = (state: RootState) => state.phoneNumberScreen.countryCode;

/** In the form that the service takes. */
export const selectEditingFullPhoneNumber = (state: RootState) =>
  getFullPhoneNumber(selectEditingPhoneNumber(state), selectEditingCountryCode(state));
