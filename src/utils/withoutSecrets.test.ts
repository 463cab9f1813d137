import { expect, test } from 'vitest';
import { withoutSecrets } from './withoutSecrets';

test('an address is cut before its query, with any characters and at any length', () => {
  expect(withoutSecrets("see https://a.vn/b?name=O'Hara&code=7 there")).toBe('see https://a.vn/b there');
  expect(withoutSecrets('zorbin://search/phở bò#to?phone=0901 234 567&code=7')).toBe('zorbin://search/phở bò');
  const start = Date.now();
  withoutSecrets(`zorbin://${'a'.repeat(1_000_000)}`);
  expect(Date.now() - start).toBeLessThan(1000);
});
