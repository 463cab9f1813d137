import { expect, test } from 'vitest';
import { getRoundProgress } from '@/model/loyalty/promotionEvent';

test.each([
  [0, 10, 0],
  [5, 10, 0.5],
  [10, 10, 1],
  [12, 10, 0.2],
  [20, 10, 1],
  [4, 0, 0],
])('%d orders of %d fill %d of the bar', (count, total, progress) => expect(getRoundProgress({ count, total })).toBe(progress));
