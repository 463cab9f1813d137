import { expect, test } from 'vitest';
import { markEmphasis, markWords, type TextPart } from './highlight';

const show = (parts: readonly TextPart[]) => parts.map(({ text, isMarked }) => (isMarked ? `[${text}]` : text)).join('');

test.each([
  ['Phở Bò', 'pho', '[Phở] Bò'],
  ['Bún đậu Đỏ, bún bò', 'BUN', '[Bún] đậu Đỏ, [bún] bò'],
  ['Đá đá', 'da', '[Đá] [đá]'],
  ['Phở tái'.normalize('NFD'), 'tai', 'Phở [tái]'],
  ['한우 🍜 Phở', 'phở', '한우 🍜 [Phở]'],
  ['Sale (50%) a.b', '(50%)', 'Sale [(50%)] a.b'],
  ['aXb', '.', 'aXb'],
  ['Phở', '', 'Phở'],
])('%s, searched for "%s"', (text, word, marked) => {
  expect(show(markWords(text, [word]))).toBe(marked);
});

test.each([
  ['Phở <em>Hà</em> Nội', 'Phở [Hà] Nội'],
  ['<em>Phở</em> <em>bò</em>', '[Phở] [bò]'],
  ['Phở <em>Hà Nội', 'Phở <em>Hà Nội'],
  ['<em></em>Phở', '<em></em>Phở'],
])('the service’s marks in %s', (text, marked) => {
  expect(show(markEmphasis(text))).toBe(marked);
});
