import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import type { ExpressBookingStatus } from '@/model/express/booking';
import { getBookingFacts } from '@/model/express/facts';
import { expressProgressSteps, getDateText, getExpressBookingProgressStep } from '@/model/express/progress';
import { bookingRefreshInterval, canCancelBooking, getCanceledFailedReason } from '@/model/express/status';

beforeAll(() => setLanguage('en'));

test.each<[ExpressBookingStatus, step: number, interval: number | undefined, canCancel: boolean]>([
  ['PROCESSING', -1, 3000, true],
  ['READY', 0, 10_000, true],
  ['ASSIGNED', 1, 5000, true],
  ['PICKED', 2, 5000, false],
  ['DELIVERED', 3, undefined, false],
  ['FAILED', -1, undefined, false],
  ['DELETED', -1, undefined, false],
])('%s: how far the parcel is, when it is read again, whether it can be cancelled', (status, step, interval, canCancel) => {
  expect(expressProgressSteps.indexOf(getExpressBookingProgressStep({ status }))).toBe(step);
  expect(bookingRefreshInterval(status)).toBe(interval);
  expect(canCancelBooking({ status })).toBe(canCancel);
});

test('a step that lies ahead keeps its place with a blank', () => {
  const booking = { id: 'b', userId: 'u', status: 'READY', readyAt: new Date(2026, 1, 1, 9, 5).toISOString() } as const;
  expect(expressProgressSteps.map((step) => getDateText(booking, step))).toEqual(['09:05', ' ', ' ', ' ']);
});

test('a reason is told in the language of the app; own words, and what has no text in it, as they are', () => {
  const reasons = [
    { id: 'LATE', message: { en: 'Too late', vi: 'Trễ quá' } },
    { id: 'RAIN', message: { vi: 'Mưa' } },
  ];
  expect(['LATE', 'RAIN', 'My dog ate it', undefined].map((reason) => getCanceledFailedReason(reason, reasons))).toEqual([
    'Too late',
    'RAIN',
    'My dog ate it',
    '',
  ]);
});

test('a parcel is described by what is known about it', () => {
  const booking = { id: 'b', userId: 'u', status: 'READY', totalPrice: 30_000 } as const;
  expect(getBookingFacts(booking)).toBe('30.000đ (Cash by sender)');
  expect(getBookingFacts({ ...booking, serviceTypeName: { en: 'Fast' } })).toBe('30.000đ (Cash by sender) • Fast');
});
