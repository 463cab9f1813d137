/*
 * Checks the countdown and the visibility of a flash sale at fixed moments, written with Vietnam's
 * offset so that they mean the same on any machine.
 */
import { expect, test } from 'vitest';
import { type FlashSaleData, getCountDownTime, isFlashSaleValid } from './flashSale';

const at = (time: string) => new Date(`2026-12-22T${time}+07:00`);
/**
 * Minutes of the day: 540 is 09:00 and 600 is 10:00, while `late` runs from 22:00 to midnight.
 */
const morning = { start: 540, end: 600 };
const late = { start: 1320, end: 1440 };

test.each([
  ['to the end of a sale that is on', true, [morning], '09:30:15', 29 * 60 + 45],
  ['to midnight', true, [morning, late], '23:59:00', 60],
  ['to the next one', false, [morning], '08:59:00', 60],
  ['to the first later one of the list', false, [late, morning], '08:00:00', 14 * 3600],
  ['to nothing when the last one of the day is over', false, [morning], '10:00:00', -36_000],
])('the clock counts %s', (_, isOn, time, now, seconds) => {
  // At 09:30:15 the minute is 570, so (600 - 570) * 60 - 15 gives 1785 seconds. With no slot left
  // the boundary is 0, hence the negative result at 10:00.
  expect(getCountDownTime(isOn, { metadata: { time } }, at(now))).toBe(seconds);
});

test('a flash sale is shown on its days, while a slot is still to come or to end', () => {
  const isValid = (now: string, dates: FlashSaleData = {}) =>
    isFlashSaleValid({ expiredAt: '2026-12-22T23:59:00+07:00', ...dates, metadata: { time: [morning] } }, at(now));
  expect([isValid('08:00'), isValid('09:59'), isValid('10:00')]).toEqual([true, true, false]);
  // An end 23 hours ago is less than a whole day past and still counts; 25 hours, as below, is too
  // long.
  expect(isValid('08:00', { expiredAt: '2026-12-21T09:00:00+07:00' })).toBe(true);
  expect(isValid('08:00', { expiredAt: '2026-12-21T07:00:00+07:00' })).toBe(false);
  expect(isValid('08:00', { expiredAt: undefined })).toBe(false);
  expect(isValid('08:00', { startedAt: '2026-12-24T08:00:00+07:00' })).toBe(false);
});
