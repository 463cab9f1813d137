export const NATIONAL_CODE_VN = '+84';
export const NATIONAL_CODE_KR = '+82';
const NATIONALS = { VN: NATIONAL_CODE_VN, KR: NATIONAL_CODE_KR } as const;

/** The countries whose phone numbers are supported. */
export type CountryCode = keyof typeof NATIONALS;

/** Removes everything but the digits. */
export const normalizePhoneNumber = (text = '') => text.replace(/\D/g, '');

/** Digits only and of the country's length, with or without the leading "0". */
export function isPhoneNumberValid(number: string, country: CountryCode) {
  const length = (country === 'VN' ? 9 : 10) + (number.startsWith('0') ? 1 : 0);
  return /^\d+$/.test(number) && number.length === length;
}

/** The national number from a typed or pasted text, in any of the country's usual forms. */
export function readPhoneNumber(text: string, country: CountryCode) {
  const digits = normalizePhoneNumber(text);
  const code = normalizePhoneNumber(NATIONALS[country]);
  const national = digits.replace(new RegExp(`^(00)?${code}`), '');
  const hasCode = text.trim().startsWith('+') || (!isPhoneNumberValid(digits, country) && isPhoneNumberValid(national, country));
  return hasCode ? national : digits;
}

/** The form that the service takes: the calling code instead of the leading "0". */
export function getFullPhoneNumber(number: string, country: CountryCode) {
  const code = NATIONALS[country];
  return number === '' || number.startsWith(code) ? number : code + number.replace(/^0/, '');
}

export const isValidVNPhoneNumber = (text: string) => /^(?:0|\+?84)[1-9]\d{8}$/.test(text);

/**
 * A typed or pasted Vietnamese number as digits, after at most one "+". A "0" after the country's code goes only once the number
 * is complete: while its first digit is being changed, the next one can be a "0" too.
 */
export const tidyVNPhoneNumber = (text: string) =>
  ((/^\D*\+/.test(text) ? '+' : '') + normalizePhoneNumber(text)).replace(/^00(?=840?\d{9}$)/, '+').replace(/^(\+?84)0(?=\d{9}$)/, '$1');

/** A Vietnamese number in its usual national form. */
export const reduceNationalCode = (number = '') => number.replace(NATIONAL_CODE_VN, '0');

/** A number that is safe to dial: digits, after at most one "+". On some phones other characters are commands. */
export function toDialable(number = '') {
  const digits = normalizePhoneNumber(number);
  return digits && number.trim().startsWith('+') ? `+${digits}` : digits;
}
