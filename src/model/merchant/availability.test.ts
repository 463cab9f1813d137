import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { getClosedText } from './availability';
import { IMerchantAvailableType } from './merchant';

beforeAll(() => setLanguage('en'));

const morning = Object.fromEntries([0, 1, 2, 3, 4, 5, 6].map((day) => [day, [{ openAt: 6 * 60, closeAt: 14 * 60 }]]));

test.each([
  ['open', '10:00', IMerchantAvailableType.AVAILABLE, ''],
  ['closing soon', '13:45', IMerchantAvailableType.AVAILABLE, ''],
  ['opening soon', '05:45', IMerchantAvailableType.MERCHANT_CLOSED, 'Open at\n06:00 AM'],
  ['closed', '20:00', IMerchantAvailableType.MERCHANT_CLOSED, 'Closed'],
  ['paused', '10:00', IMerchantAvailableType.MERCHANT_UNAVAILABLE, 'Closed'],
  ['open but out of reach', '10:00', IMerchantAvailableType.MERCHANT_TOO_FAR, 'Unreachable'],
])('the picture of a merchant that is %s', (_, time, checkAvailability, text) => {
  const isAvailable = checkAvailability === IMerchantAvailableType.AVAILABLE;
  expect(getClosedText({ openingHours: morning, checkAvailability, isAvailable }, new Date(`2026-12-22T${time}`))).toBe(text);
});
