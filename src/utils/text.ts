/** Removes Vietnamese accents, so that "pho" finds "phở". */
export const normalize = (text = '') =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D');

/** For comparing texts without accents and case. */
export const fold = (text: string) => normalize(text).toLowerCase();

export const capitalizeFirstLetter = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeWords = (text = '') => text.split(' ').map(capitalizeFirstLetter).join(' ');

/** A short name for a greeting: the first word, cut if it is too long. */
export function getShortName(name = '') {
  const [word = ''] = name.replace(/['’]/g, '').match(/\p{Lu}?[\p{Ll}\p{M}\p{Lo}\d]+|\p{Lu}+(?!\p{Ll})/u) ?? [];
  return capitalizeFirstLetter(word.toLowerCase()).slice(0, 8);
}

/** Replaces literal "\n" and gaps of two or more blanks. */
export const reduceSpace = (text = '', replacement = '') => text.replaceAll('\\n', replacement).replace(/\s{2,}/g, replacement);

/** Splits a list from a link: "a,b%20c" gives "a" and "b c". An entry that can't be decoded stays as it is. */
export const readList = (text = '') =>
  text
    .split(',')
    .filter(Boolean)
    .map((part) => {
      try {
        return decodeURIComponent(part);
      } catch {
        return part;
      }
    });

/** The entries of a list that are texts. */
export const keepTexts = (list: unknown): readonly string[] => (Array.isArray(list) ? list.filter((entry) => typeof entry === 'string') : []);

/** Keeps only the two ends of a text that is too long. */
export const shortenInMiddle = (text: string, longest: number) =>
  text.length > longest ? `${text.slice(0, Math.ceil((longest - 1) / 2))}…${text.slice(-Math.floor((longest - 1) / 2))}` : text;

export const removeLastWord = (text: string) => text.trim().split(/\s+/).slice(0, -1).join(' ');

/** Removes the last word and adds "...": "An Bình Minh" gives "An Bình...", a single word gives "...". */
export const shorten = (text: string) => `${removeLastWord(text)}...`;

const EMAIL = /^(?:[^<>()[\].,;:\s@"]+(?:\.[^<>()[\].,;:\s@"]+)*|".+")@[^<>().,;\s@"](?:\.?[^<>().,;\s@"])*\.?(?:[^<>().,;:\s@"]{2,}|[\d.]+)$/;

/** No e-mail address is longer, and the pattern is slow for long texts. */
const LONGEST_EMAIL = 254;

export const isEmailValid = (text: string) => text.length <= LONGEST_EMAIL && EMAIL.test(text);

export const isValidUrl = (text: string) => /^https?:\/\//i.test(text);
