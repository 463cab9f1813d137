import { expect, test } from 'vitest';
import { formatTime, getFormattedDateString, timestampToTime, toHourText } from '@/utils/date';
import { getDistanceText, kFormatter, metersToKilometers, numberWithDot } from '@/utils/number';

test.each([
  [numberWithDot, 1234567, '1.234.567'],
  [numberWithDot, 999, '999'],
  [kFormatter, 15000, '15K'],
  [kFormatter, 12345, '12.3K'],
  [kFormatter, 999, '1.0K'],
  [metersToKilometers, 1234, '1.24km'],
  [metersToKilometers, 1000, '1km'],
  [getDistanceText, 1299, '1.2km'],
  [getDistanceText, 20000, '20km'],
  [getDistanceText, 40, '0.1km'],
  [toHourText, 510, '08:30 AM'],
  [toHourText, 1230, '08:30 PM'],
  [toHourText, 0, '12:00 AM'],
  [timestampToTime, 1439, '23:59'],
] as const)('%o of %d is %s', (format, number, text) => {
  expect(format(number)).toBe(text);
});

test('what isn’t known says nothing', () => {
  expect([numberWithDot(), getFormattedDateString('soon', 'HH:mm'), getFormattedDateString(null, 'HH:mm')]).toEqual(['', '', '']);
});

test('times are written by a pattern, or within a recording', () => {
  expect(timestampToTime(570, '[hh]h[mm]')).toBe('09h30');
  expect(formatTime(75, 200)).toBe('01:15');
  expect(formatTime(300, 200)).toBe('03:20');
});
