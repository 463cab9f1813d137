/*
 * Runs one table of moments through the three questions about a branch: is it closed, which slot
 * counts for today, and when does it open next.
 */
import { expect, test } from 'vitest';
import type { OpeningSlot } from '@/model/merchant/merchant';
import { type Branch, getNextOpening, getTodaySlot, isBranchClosed } from './branch';

const everyDay = (slots: readonly OpeningSlot[]) => Object.fromEntries([0, 1, 2, 3, 4, 5, 6].map((day) => [day, slots]));
/**
 * Minutes since midnight: 07:00 to 11:00, and below 17:00 to 22:00.
 */
const morning = { openAt: 420, closeAt: 660 };
const evening = { openAt: 1020, closeAt: 1320 };
const branch = (fields: object = {}) => ({ state: 'ACTIVE', openingHours: everyDay([morning, evening]), ...fields }) as unknown as Branch;
/** A Tuesday in Vietnam. */
const at = (time: string) => new Date(`2026-12-22T${time}:00+07:00`);

// At 23:00 no slot is left, so today's last one is given and the next opening is tomorrow's 420.
// Key 2 is Tuesday, so the day off has no slot and the next opening is Wednesday's 1020. The last
// two rows expect the same slot and opening as "in the later hours": state and pause change only
// whether the branch is closed.
test.each([
  ['in the first hours', branch(), '08:00', false, morning, 1020],
  ['at noon', branch(), '12:00', true, evening, 1020],
  ['in the later hours', branch(), '18:00', false, evening, 420],
  ['at night', branch(), '23:00', true, evening, 420],
  ['on a day off', branch({ openingHours: { ...everyDay([evening]), 2: [] } }), '18:00', true, undefined, 1020],
  ['when it has given up', branch({ state: 'CLOSED' }), '18:00', true, evening, 420],
  ['while it takes no orders', branch({ checkAvailability: 3, pauseCanOrderTime: at('19:00').getTime() }), '18:00', true, evening, 420],
] as const)('a branch %s', (_, one, time, isClosed, slot, next) => {
  expect(isBranchClosed(one, at(time))).toBe(isClosed);
  expect(getTodaySlot(one, at(time))).toEqual(slot);
  expect(getNextOpening(one, at(time))).toBe(next);
});
