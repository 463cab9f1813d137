import { expect, test } from 'vitest';
import { readMarkdown } from './markdown';

test('line breaks that are spelt out break the line, once each', () => {
  const [paragraph] = readMarkdown('one\\ntwo\\R\\Nthree\\rfour');
  const parts = paragraph && 'tokens' in paragraph ? (paragraph.tokens ?? []) : [];
  expect(parts.map((part) => (part.type === 'br' ? '/' : part.raw)).join('')).toBe('one/two/three/four');
});
