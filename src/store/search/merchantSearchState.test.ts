import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { findInHistory } from '@/model/search/suggestions';
import { addSearchMerchantHistory, clearAllSearchMerchantHistory, removeSearchMerchantHistory } from '@/store/search/actions';

test('the history keeps each keyword once, the newest first, and ten of them after a restart', async () => {
  const app = await startApp();
  const getHistory = () => app.getState().merchantSearchState.searchHistory.DEFAULT;
  const add = (keyword: string) => app.dispatch(addSearchMerchantHistory({ keyword, subHomeType: 'DEFAULT' }));
  for (const keyword of ['com', 'pho', 'bun', 'pho']) add(keyword);
  expect(getHistory()).toEqual(['pho', 'bun', 'com']);

  app.dispatch(removeSearchMerchantHistory({ keyword: 'bun', subHomeType: 'DEFAULT' }));
  app.dispatch(clearAllSearchMerchantHistory('ZRM'));
  for (let count = 1; count <= 10; count += 1) add(`tra ${count}`);
  expect(getHistory()).toHaveLength(12);
  await app.skip(3000);
  await app.restart();
  expect(getHistory()?.at(0)).toBe('tra 10');
  expect(getHistory()).toHaveLength(10);
});

test.each([
  ['pho', [0, -1]],
  ['PHỞ B', [0]],
  ['', []],
])('of the history, "%s" finds the entries %j', (typed, ids) => {
  expect(findInHistory(['Phở bò', 'Bún chả', 'pho ga'], typed).map(({ id }) => id)).toEqual(ids);
});
