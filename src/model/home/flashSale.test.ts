import { expect, test } from 'vitest';
import { getCountDownTime } from './flashSale';

const sale = { metadata: { time: [{ start: 540, end: 600 }] } };

test.each([
  ['to the end of a sale that is on', true, '2026-12-22T09:30:15+07:00', 29 * 60 + 45],
  ['to the next one', false, '2026-12-22T08:59:00+07:00', 60],
  ['to nothing when the last one of the day is over', false, '2026-12-22T10:00:00+07:00', -36_000],
])('the clock counts %s', (_, isOn, now, seconds) => {
  expect(getCountDownTime(isOn, sale, new Date(now))).toBe(seconds);
});
