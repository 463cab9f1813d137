import type { en } from './en';
import type { Placeholders, TextKey } from './translate';
import type { vi } from './vi';

/** Keys that are missing in one language, or whose texts have different placeholders. */
type Mismatch =
  | Exclude<TextKey, keyof typeof vi>
  | Exclude<keyof typeof vi, TextKey>
  | { [Key in TextKey]: Key extends keyof typeof vi ? Differing<Key> : never }[TextKey];

type Differing<Key extends TextKey & keyof typeof vi> = [Placeholders<(typeof en)[Key]>, Placeholders<(typeof vi)[Key]>] extends [
  Placeholders<(typeof vi)[Key]>,
  Placeholders<(typeof en)[Key]>,
]
  ? never
  : Key;

/** Fails to compile, naming the keys, when the tables differ. */
export const mismatch: Record<Mismatch, true> = {};
