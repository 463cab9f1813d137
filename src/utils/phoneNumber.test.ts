import { expect, test } from 'vitest';
import {
  getFullPhoneNumber,
  isPhoneNumberValid,
  isValidVNPhoneNumber,
  normalizePhoneNumber,
  readPhoneNumber,
  reduceNationalCode,
  tidyVNPhoneNumber,
} from '@/utils/phoneNumber';

test.each([
  ['901234567', 'VN', true],
  ['0901234567', 'VN', true],
  ['90123456', 'VN', false],
  ['09012345678', 'VN', false],
  ['09012345a7', 'VN', false],
  ['1012345678', 'KR', true],
  ['01012345678', 'KR', true],
  ['901234567', 'KR', false],
] as const)('%s in %s: %s', (number, country, isValid) => {
  expect(isPhoneNumberValid(number, country)).toBe(isValid);
});

test.each(['0912345678', '0912 345 678', '0912.345.678', '+84 912-345-678', '84912345678', '+840912345678', '0084 912 345 678'])(
  '“%s” is understood',
  (text) => {
    expect(readPhoneNumber(text, 'VN').replace(/^0/, '')).toBe('912345678');
  },
);

test.each([
  ['0912 345 001', '0912345001'],
  ['\u202d+84 912.345-001\u202c', '+84912345001'],
  ['(+84) 0912 345 001', '+84912345001'],
  ['84 (0)912 345 001', '84912345001'],
  ['0084 912 345 001', '+84912345001'],
  ['0084 0912 345 001', '+84912345001'],
])('“%s” is pasted, or typed key by key', (text, number) => {
  expect(tidyVNPhoneNumber(text)).toBe(number);
  expect([...text].reduce((typed, key) => tidyVNPhoneNumber(typed + key), '')).toBe(number);
  expect(isValidVNPhoneNumber(number)).toBe(true);
});

test.each(['+', '+8490123456', '+8401234567', '0084123456', '+841681234567'])('“%s” stays as it is, and is no number yet', (text) => {
  expect(tidyVNPhoneNumber(text)).toBe(text);
  expect(isValidVNPhoneNumber(text)).toBe(false);
});

test('a number goes from one form to another', () => {
  expect(normalizePhoneNumber(' 0901 234-567')).toBe('0901234567');
  for (const form of ['0901234567', '901234567', '+84901234567']) expect(getFullPhoneNumber(form, 'VN')).toBe('+84901234567');
  expect(getFullPhoneNumber('', 'VN')).toBe('');
  expect(reduceNationalCode('+84901234567')).toBe('0901234567');
  for (const valid of ['0901234567', '84901234567', '+84901234567']) expect(isValidVNPhoneNumber(valid)).toBe(true);
  for (const invalid of ['', '901234567', '+8490123456', '+84090123456', '0901234567 ']) expect(isValidVNPhoneNumber(invalid)).toBe(false);
});
