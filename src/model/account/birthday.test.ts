import { expect, test, vi } from 'vitest';
import { toBirthday, toDay } from '@/model/account/birthday';

test.each(['Asia/Ho_Chi_Minh', 'America/Los_Angeles'])('a birthday is the day that was chosen in %s, there and in UTC', (timeZone) => {
  vi.stubEnv('TZ', timeZone);
  const birthday = toBirthday('1996-04-30');
  expect(birthday).toMatch(/^1996-04-30T\d\d:00:00.000Z$/);
  expect(toDay(birthday)).toBe('1996-04-30');
  vi.unstubAllEnvs();
});
