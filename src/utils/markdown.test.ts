import { expect, test } from 'vitest';
import { isOpenableLink, readMarkdown } from './markdown';

test('line breaks that are spelt out break the line, once each', () => {
  const [paragraph] = readMarkdown('one\\ntwo\\R\\Nthree\\rfour');
  const parts = paragraph && 'tokens' in paragraph ? (paragraph.tokens ?? []) : [];
  expect(parts.map((part) => (part.type === 'br' ? '/' : part.raw)).join('')).toBe('one/two/three/four');
});

test.each([
  ['https://zorbin.example/vouchers', true],
  ['tel:19000000', true],
  ['mailto:support@zorbin.example', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['data:text/html,x', false],
  ['intent://x', false],
  ['/order', false],
])('a link to %s opens: %s', (address, opens) => {
  expect(isOpenableLink(address)).toBe(opens);
});
