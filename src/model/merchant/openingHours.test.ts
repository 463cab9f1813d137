import { expect, test } from 'vitest';
import { IMerchantAvailableType, type OpeningHours } from '@/model/merchant/merchant';
import { getMerchantOpeningHourInfo, getOpeningHoursInfoForDisplay, getOpeningStatus, getTodayPausingTime } from '@/model/merchant/openingHours';

const { AVAILABLE, MERCHANT_CLOSED, MERCHANT_TOO_FAR, MERCHANT_UNAVAILABLE, MERCHANT_INACTIVE } = IMerchantAvailableType;

/** A Tuesday, on the phone's clock. */
const at = (time: string) => new Date(`2026-12-22T${time}:00+07:00`);
const lunch: OpeningHours = { '2': [{ openAt: 600, closeAt: 840 }] };
const dayAndNight: OpeningHours = { '2': [{ openAt: 0, closeAt: 1440 }], '3': [{ openAt: 0, closeAt: 1440 }] };
const endOfDay = new Date(at('12:00')).setUTCHours(23, 59, 59, 999);

test.each([
  ['13:30', AVAILABLE, 'OPEN', null],
  ['13:31', AVAILABLE, 'CLOSING_SOON', 840],
  ['14:00', MERCHANT_TOO_FAR, 'CLOSING_SOON', 840],
  ['12:00', MERCHANT_CLOSED, 'OPEN', null],
  ['09:30', MERCHANT_CLOSED, 'CLOSED', 600],
  ['09:45', MERCHANT_CLOSED, 'OPENING_SOON', 600],
  ['15:00', MERCHANT_CLOSED, 'CLOSED', null],
  ['09:45', AVAILABLE, 'CLOSED', null],
  ['09:45', MERCHANT_INACTIVE, 'CLOSED', null],
  ['12:00', MERCHANT_UNAVAILABLE, 'TEMPORARY', null],
] as const)('its own page says at %s, with availability %i: %s', (time, checkAvailability, type, hour) => {
  expect(getOpeningStatus({ weeklySchedule: lunch, checkAvailability, isAvailable: true }, at(time))).toEqual({ type, hour });
});

test('a pause until the end of the day closes the merchant', () => {
  const merchant = { weeklySchedule: lunch, checkAvailability: MERCHANT_UNAVAILABLE, pauseCanOrderTime: endOfDay };
  expect(getOpeningStatus(merchant, at('12:00')).type).toBe('CLOSED');
});

test('a merchant that is open day and night never closes soon', () => {
  expect(getOpeningStatus({ weeklySchedule: dayAndNight }, at('23:45')).type).toBe('OPEN');
});

test.each([
  ['without any schedule', {}, 'OPEN'],
  ['without any schedule, not available', { isAvailable: false }, 'OPEN'],
  ['outside its hours, but available', { openingHours: lunch, isAvailable: true }, 'UNKNOWN'],
  ['outside its hours', { openingHours: lunch, isAvailable: false, checkAvailability: MERCHANT_CLOSED }, 'CLOSED'],
  ['with a day off in its regular hours', { openingHours: { '2': [] }, weeklySchedule: lunch }, 'CLOSED'],
  ['with this week’s hours alone', { weeklySchedule: { '2': [{ openAt: 900, closeAt: 1000 }] } }, 'OPEN'],
] as const)('a card in a list, %s', (_, merchant, type) => {
  expect(getMerchantOpeningHourInfo(merchant, at('15:00')).type).toBe(type);
});

test('a day without an entry moves no other day', () => {
  const week = getOpeningHoursInfoForDisplay({ weeklySchedule: lunch, openingHours: { ...lunch, '5': [{ openAt: 0, closeAt: 60 }] } }, at('12:00'));
  expect(week.map(({ hours }) => hours.length)).toEqual([0, 0, 1, 0, 0, 0, 0]);
  expect(week.findIndex(({ isToday }) => isToday)).toBe(2);
  expect(week.findIndex(({ isTemp }) => isTemp)).toBe(5);
  expect(getOpeningHoursInfoForDisplay({ weeklySchedule: {} }, at('12:00'))).toEqual([]);
});

test('hours that can’t be read are unknown, not closed', () => {
  const weeklySchedule = { ...lunch, '3': [{ openAt: 600 }] } as unknown as OpeningHours;
  const week = getOpeningHoursInfoForDisplay({ weeklySchedule }, at('12:00'));
  expect(week.map(({ hours, isUnknown }) => isUnknown || hours.length)).toEqual([0, 0, 1, true, 0, 0, 0]);
});

test('the end of a pause is told by Vietnam’s clock', () => {
  expect(getTodayPausingTime(at('07:05').getTime())).toBe('7:05');
  expect(getTodayPausingTime(null)).toBe('');
});
