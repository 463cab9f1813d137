import { expect, test } from 'vitest';
import { withoutNulls } from './withoutNulls';

test('what is null goes, and nothing else', () => {
  const answer = { name: null, price: 0, note: '', dishes: [null, { id: 'pho', options: null }, [null, false]] };
  expect(withoutNulls(answer)).toStrictEqual({ price: 0, note: '', dishes: [{ id: 'pho' }, [false]] });
  expect(withoutNulls(null)).toBeNull();
});
