import { expect, test } from 'vitest';
import { getFileKind, getSafeFileName } from './file';
import { type ChatMessage, isGrouped } from './message';
import { splitText } from './textParts';

const message: ChatMessage = { id: '1', type: 'user', createdAt: 0 };

test.each([
  ['Em ở cổng (093) 111-2223 nhé', ['Em ở cổng ', 'phone:(093) 111-2223', ' nhé']],
  ['Gọi +84931112223, hoặc 093.111.2223.', ['Gọi ', 'phone:+84931112223', ', hoặc ', 'phone:093.111.2223', '.']],
  ['Xem https://zorbin.example/o/0931112223?x=1. Rồi gọi', ['Xem ', 'link:https://zorbin.example/o/0931112223?x=1', '. Rồi gọi']],
  ['javascript:alert(1) @{lan}', ['javascript:alert(1) @{lan}']],
])('%s', (text, parts) => {
  expect(splitText({ ...message, text }).map(({ kind, text }) => (kind === 'plain' ? text : `${kind}:${text}`))).toEqual(parts);
});

test('only the ids of mentioned users become names', () => {
  const mentionTemplate = '@{lan} và @{minh} ơi';
  const parts = splitText({ ...message, text: '', mentionTemplate, mentionedUsers: [{ userId: 'lan', nickname: 'Lan' }] });
  expect(parts).toEqual([
    { kind: 'mention', text: '@Lan', userId: 'lan' },
    { kind: 'plain', text: ' và @{minh} ơi' },
  ]);
});

test.each([
  ['../../.bashrc', 'image/jpeg', 'bashrc.jpg'],
  ['C:\\photos\\me.exe', 'image/png', 'me.png'],
  ['..\u0000a"b?.html', 'video/mp4', 'ab.mp4'],
  ['', 'text/html', 'zorbin.bin'],
  ['film.MOV', '', 'film.mov'],
])('a file called %j of type %j is saved as %s', (name, type, saved) => {
  expect(getSafeFileName({ name, type, url: '', size: 1 })).toBe(saved);
});

test('a file without a type is known by its end', () => {
  const file = { name: 'x', type: '', size: 1 };
  expect(getFileKind({ ...file, url: 'https://zorbin.example/a.webm?size=1' })).toBe('video');
  expect(getFileKind({ ...file, url: 'https://zorbin.example/a.pdf' })).toBe('file');
});

test('messages of one minute and one person stand together', () => {
  const from = (userId: string, createdAt: number) => ({ ...message, createdAt, sender: { userId } });
  expect(isGrouped(from('lan', 1000), from('lan', 59_000))).toBe(true);
  expect(isGrouped(from('lan', 1000), from('lan', 61_000))).toBe(false);
  expect(isGrouped(from('lan', 1000), from('hung', 2000))).toBe(false);
  expect(isGrouped(from('lan', 1000), undefined)).toBe(false);
});
