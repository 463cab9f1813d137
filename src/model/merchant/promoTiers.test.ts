import { beforeAll, expect, test } from 'vitest';
import { setLanguage } from '@/i18n/translate';
import { getTierProgress, getTierText } from './promoTiers';

beforeAll(() => setLanguage('en'));

const tiers = [
  { name: 'A', code: 'A', discount: { type: 'PERCENT', value: 10 }, metadata: { minOrderAmount: 50_000 } },
  { name: 'B', code: 'B', discount: { type: 'AMOUNT', value: 15_000 }, metadata: { minOrderAmount: 100_000 } },
] as const;

test.each([
  [0, 'A', 0],
  [30_000, 'A', 0.3],
  [50_000, 'You just saved 10%! B', 0.5],
  [100_000, 'You just saved 15K! ', 1],
  [250_000, 'You just saved 15K! ', 1],
])('a basket of %i đồng', (price, text, progress) => {
  expect(getTierText(tiers, price)).toBe(text);
  expect(getTierProgress(tiers, price)).toBe(progress);
});

test('without tiers, or with one of an unknown kind, nothing is promised', () => {
  expect(getTierText([], 50_000)).toBe('');
  expect(getTierProgress([], 50_000)).toBe(0);
  expect(getTierText([{ ...tiers[0], discount: { type: 'GIFT' as never, value: 1 } }], 50_000)).toBe('');
});
