import { normalize } from '@/utils/text';

export type TextPart = { readonly text: string; readonly isMarked: boolean };

/** Keeps the length of the text, so that positions in both are the same. */
const foldInPlace = (text: string) =>
  text.replace(/./gsu, (character) => {
    const plain = normalize(character).toLowerCase();
    return plain.length === character.length ? plain : character;
  });

const escapeForPattern = (text: string) => text.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&');

/** Marks each occurrence of the words, ignoring accents. */
export function markWords(text: string, words: readonly string[]): readonly TextPart[] {
  const wanted = words.filter(Boolean).map((word) => escapeForPattern(foldInPlace(word.normalize())));
  if (wanted.length === 0) return [{ text, isMarked: false }];
  const written = text.normalize();
  const pieces = foldInPlace(written).split(new RegExp(`(${wanted.join('|')})`));
  let end = 0;
  return toParts(
    pieces.map(({ length }) => {
      end += length;
      return written.slice(end - length, end);
    }),
  );
}

/** Marks what the service has put between <em> and </em>. */
export const markEmphasis = (text: string) => toParts(text.split(/<em>((?!<\/em>).+?)<\/em>/s));

/** Every second piece is marked. */
const toParts = (pieces: readonly string[]): readonly TextPart[] =>
  pieces.map((text, index) => ({ text, isMarked: index % 2 === 1 })).filter(({ text }) => text !== '');
