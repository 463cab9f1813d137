import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import {
  checkPhoneNumber,
  consumeOtpVerificationToken,
  requestOtp,
  sessionChanges,
  setCountryCode,
  setPhoneNumber,
  setPhoneNumberError,
} from '@/store/account/actions';
import { addLoading } from '@/store/addLoading';
import { createReducer, set } from '@/store/createReducer';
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
  addLoading(builder, checkPhoneNumber, requestOtp)
    .addCase(setPhoneNumber, (state, { payload }) => {
      state.phoneNumber = readPhoneNumber(payload, state.countryCode);
      state.error = null;
    })
    .addCase(setCountryCode, set('countryCode'))
    .addCase(setPhoneNumberError, set('error'))
    .addCases([...sessionChanges, consumeOtpVerificationToken], () => initialState);
});

export const selectPhoneNumberScreenIsLoading = (state: RootState) => state.phoneNumberScreen.isLoading;
export const selectPhoneNumberScreenError = (state: RootState) => state.phoneNumberScreen.error;
export const selectEditingPhoneNumber = (state: RootState) => state.phoneNumberScreen.phoneNumber;
export const selectEditingCountryCode = (state: RootState) => state.phoneNumberScreen.countryCode;

/** In the form that the service takes. */
export const selectEditingFullPhoneNumber = (state: RootState) =>
  getFullPhoneNumber(selectEditingPhoneNumber(state), selectEditingCountryCode(state));
