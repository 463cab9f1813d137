/** Vietnamese without its accents, so that "pho" finds "phở". */
export const normalize = (text = '') =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D');

/** For comparing: neither accents nor letter case count. */
export const fold = (text: string) => normalize(text).toLowerCase();

export const capitalizeFirstLetter = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalizeWords = (text = '') => text.split(' ').map(capitalizeFirstLetter).join(' ');

/** A name for a greeting: its first word, as far as it fits. */
export function getShortName(name = '') {
  const [word = ''] = name.replace(/['’]/g, '').match(/\p{Lu}?[\p{Ll}\p{M}\p{Lo}\d]+|\p{Lu}+(?!\p{Ll})/u) ?? [];
  return capitalizeFirstLetter(word.toLowerCase()).slice(0, 8);
}

/** Puts `replacement` for line breaks written as "\n" and for gaps of two blanks or more. */
export const reduceSpace = (text = '', replacement = '') => text.replaceAll('\\n', replacement).replace(/\s{2,}/g, replacement);

/** "a,b%20c" is "a" and "b c"; what can't be decoded stays as it came. */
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

/** Of a text that is too long only its two ends are left. */
export const shortenInMiddle = (text: string, longest: number) =>
  text.length > longest ? `${text.slice(0, Math.ceil((longest - 1) / 2))}…${text.slice(-Math.floor((longest - 1) / 2))}` : text;

export const removeLastWord = (text: string) => text.trim().split(/\s+/).slice(0, -1).join(' ');

/** One word less, and a sign that some are missing: "An Bình Minh" gives "An Bình...", and a single word "...". */
export const shorten = (text: string) => `${removeLastWord(text)}...`;

const EMAIL = /^(?:[^<>()[\].,;:\s@"]+(?:\.[^<>()[\].,;:\s@"]+)*|".+")@[^<>().,;\s@"](?:\.?[^<>().,;\s@"])*\.?(?:[^<>().,;:\s@"]{2,}|[\d.]+)$/;

/** No address is longer, and the pattern takes its time over long texts. */
const LONGEST_EMAIL = 254;

export const isEmailValid = (text: string) => text.length <= LONGEST_EMAIL && EMAIL.test(text);

export const isValidUrl = (text: string) => /^https?:\/\//i.test(text);
