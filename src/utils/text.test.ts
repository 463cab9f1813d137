import { expect, test } from 'vitest';
import { capitalizeWords, getShortName, isEmailValid, normalize, readList, reduceSpace, removeLastWord, shortenInMiddle } from '@/utils/text';

test('texts are cleaned for search and display', () => {
  expect(normalize('Phở bò Đặc biệt, đậu đỏ')).toBe('Pho bo Dac biet, dau do');
  expect(capitalizeWords('12  đường nguyễn huệ')).toBe('12  Đường Nguyễn Huệ');
  expect(reduceSpace('Bún bò\\nHuế   ngon', '\n')).toBe('Bún bò\nHuế\nngon');
  expect(readList('rating,b%C3%BAn b%C3%B2,,50%')).toEqual(['rating', 'bún bò', '50%']);
  expect(shortenInMiddle('Nguyễn Hoàng Phương Anh Thư', 18)).toBe('Nguyễn Ho… Anh Thư');
  expect(shortenInMiddle('Nguyễn Văn Hùng', 18)).toBe('Nguyễn Văn Hùng');
  expect(removeLastWord('  12 Nguyễn   Huệ ')).toBe('12 Nguyễn');
});

test.each([
  ['Nguyễn Thị Lan', 'Nguyễn'],
  ['VIDOROZAZOZ Rud', 'Vidoroza'],
  ['  đỗ-An', 'Đỗ'],
  ['O’Brien', 'O'],
  ['jiWoo', 'Ji'],
  ['', ''],
  [undefined, ''],
])('“%s” is greeted as “%s”', (name, short) => expect(getShortName(name)).toBe(short));

test('e-mail addresses are told from other texts', () => {
  for (const valid of ['lan@zorbin.example', 'lan.nguyen+pho@mail.zorbin.example', '"lan @ home"@zorbin.example', 'lan@10.0.0.1']) {
    expect(isEmailValid(valid), valid).toBe(true);
  }
  for (const invalid of [
    '',
    'lan',
    'lan@',
    '@zorbin.example',
    'lan nguyen@zorbin.example',
    'lan..n@zorbin.example',
    'lan@zorbin..example',
    `lan@${'a'.repeat(1_000_000)}:`,
  ]) {
    expect(isEmailValid(invalid), invalid).toBe(false);
  }
});
