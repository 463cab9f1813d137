import { put, select } from 'typed-redux-saga';
import { verifyPhoneNumber } from '@/effects/account/codes';
import { hasAccount } from '@/effects/account/hasAccount';
import { answerTo } from '@/effects/answerTo';
import { translate } from '@/i18n/translate';
import { VerificationType } from '@/model/account/verification';
import { NavigationService } from '@/navigation/NavigationService';
import { checkPhoneNumber, type PhoneNumberCheck, setOtpVerificationType, setPhoneNumberError } from '@/store/account/actions';
import { selectOtpVerificationType } from '@/store/account/otpScreenState';
import { selectEditingCountryCode, selectEditingFullPhoneNumber, selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { isPhoneNumberValid } from '@/utils/phoneNumber';

/** A customer with an account goes on to the password, a new one to the code. */
export function* startWithPhoneNumber(verificationType: VerificationType) {
  const phoneNumber = yield* select(selectEditingPhoneNumber);
  if (!phoneNumber) return;
  if (!isPhoneNumberValid(phoneNumber, yield* select(selectEditingCountryCode))) {
    yield* put(setPhoneNumberError(translate('verify_error.invalid_phone_number')));
    return;
  }
  const isStillThere = NavigationService.markScreen();
  yield* answerTo(checkPhoneNumber, { phoneNumber, verificationType });
  if (!isStillThere()) return;
  if ((yield* select(selectOtpVerificationType)) === VerificationType.Login) NavigationService.navigate('Password');
  else yield* verifyPhoneNumber();
}

export function* askForAccount({ phoneNumber, verificationType }: PhoneNumberCheck) {
  const isChange = verificationType === VerificationType.ChangePhone;
  const isTaken = yield* hasAccount({ phone: yield* select(selectEditingFullPhoneNumber) });
  if (isTaken && isChange) throw translate('phone_already_use_error');
  const newPurpose = isChange ? VerificationType.ChangePhone : VerificationType.SignUp;
  yield* put(setOtpVerificationType(isTaken ? VerificationType.Login : newPurpose));
  return phoneNumber;
}
