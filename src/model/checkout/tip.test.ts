import { expect, test } from 'vitest';
import { suggestTips } from './tip';

test.each([
  [0, 1, 500, []],
  [5, 5, 50, [50]],
  [7, 5, 50, []],
  [2, 1, 500, [20, 200]],
  [50, 1, 500, [5, 500]],
  [100, 1, 500, [1, 10]],
  [25, 1, 5000, [250, 2500]],
  [3, 1, 3000, [30, 300, 3000]],
])('a customer who types %i, between %i and %i, is offered %j', (amount, minimum, maximum, offered) => {
  expect(suggestTips(amount, { minimum, maximum })).toEqual(offered);
});
