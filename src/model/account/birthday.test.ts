import { afterEach, expect, test, vi } from 'vitest';
import { toBirthday, toDay } from '@/model/account/birthday';

afterEach(() => void vi.unstubAllEnvs());

test.each(['Asia/Ho_Chi_Minh', 'America/Los_Angeles', 'Pacific/Auckland'])('a birthday is the same day in %s as in Vietnam', (timeZone) => {
  vi.stubEnv('TZ', timeZone);
  expect(toBirthday('1996-04-30')).toBe('1996-04-30T05:00:00.000Z');
  const moments = ['1996-04-29T17:00:00.000Z', '1996-04-30T05:00:00.000Z', '1996-04-30T16:59:00.000Z'];
  expect(moments.map(toDay)).toEqual(Array(3).fill('1996-04-30'));
  expect(toDay()).toBe('');
});
