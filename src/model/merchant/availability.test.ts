/*
 * Checks the two texts about opening hours: the short one on a merchant's picture and the longer
 * note on its page. Both tables use the same hours and pass the current time in as an argument, so
 * the results do not depend on the clock.
 */
import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { getClosedText, getOpeningNote } from './availability';
import { IMerchantAvailableType, type MerchantRecord } from './merchant';

beforeAll(() => setLanguage('en'));

/**
 * Open from 06:00 to 14:00 on every day of the week, with 0 for Sunday.
 */
const morning = Object.fromEntries([0, 1, 2, 3, 4, 5, 6].map((day) => [day, [{ openAt: 6 * 60, closeAt: 14 * 60 }]]));

// The picture stays without text at 13:45, though the shop closes in 15 minutes. Being out of
// reach is tested before the hours, so it wins even while the shop is open.
test.each([
  ['open', '10:00', IMerchantAvailableType.AVAILABLE, ''],
  ['closing soon', '13:45', IMerchantAvailableType.AVAILABLE, ''],
  ['opening soon', '05:45', IMerchantAvailableType.MERCHANT_CLOSED, 'Open at\n06:00 AM'],
  ['closed', '20:00', IMerchantAvailableType.MERCHANT_CLOSED, 'Closed'],
  ['paused', '10:00', IMerchantAvailableType.MERCHANT_UNAVAILABLE, 'Closed'],
  ['open but out of reach', '10:00', IMerchantAvailableType.MERCHANT_TOO_FAR, 'Unreachable'],
])('the picture of a merchant that is %s', (_, time, checkAvailability, text) => {
  const isAvailable = checkAvailability === IMerchantAvailableType.AVAILABLE;
  expect(getClosedText({ openingHours: morning, checkAvailability, isAvailable }, new Date(`2026-12-22T${time}+07:00`))).toBe(text);
});

// At 04:00 an opening is still to come today and is named; at 20:00 there is none, so "Closed"
// stands alone.
test.each([
  ['open', '10:00', IMerchantAvailableType.AVAILABLE, undefined],
  ['about to close', '13:40', IMerchantAvailableType.AVAILABLE, 'Closing soon ∙ Order before 02:00 PM'],
  ['about to open', '05:40', IMerchantAvailableType.MERCHANT_CLOSED, 'Opening soon ∙ 06:00 AM'],
  ['closed until later', '04:00', IMerchantAvailableType.MERCHANT_CLOSED, 'Closed ∙ Open 06:00 AM'],
  ['closed for today', '20:00', IMerchantAvailableType.MERCHANT_CLOSED, 'Closed'],
  ['paused', '10:00', IMerchantAvailableType.MERCHANT_UNAVAILABLE, 'Temporarily closed till 12:05'],
])('the page of a merchant that is %s', (_, time, checkAvailability, text) => {
  // The pause time is set in every row, yet the open row at 10:00 expects no note: a later pause
  // time alone does not close a merchant.
  const merchant = { weeklySchedule: morning, checkAvailability, pauseCanOrderTime: Date.parse('2026-12-22T12:05+07:00') } as Partial<MerchantRecord>;
  const note = getOpeningNote(merchant as MerchantRecord, new Date(`2026-12-22T${time}+07:00`));
  // Text and time are joined with nothing between them, so the separators are checked as well. An
  // open merchant has a null note, which the undefined of its row is turned into.
  expect(note && note.text + note.time).toBe(text ?? null);
});
