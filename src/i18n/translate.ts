import type { en } from './en';

type Table = typeof en;
export type TextKey = keyof Table;
export type LanguageTag = 'en' | 'vi';

/** The names between double braces: "{{count}} items" holds "count". */
export type Placeholders<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : Text extends { one: infer One; other: infer Other }
    ? 'count' | Placeholders<One> | Placeholders<Other>
    : never;

type Value = string | number;
/** A misspelt key counts as `TextKey`. That may have any parameters or none, so that the compiler reports the key and not an argument. */
type Parameters<Key extends TextKey> = TextKey extends Key
  ? [Readonly<Record<string, Value>>?]
  : [Exclude<Placeholders<Table[Key]>, SettingName>] extends [never]
    ? []
    : [Readonly<Record<Exclude<Placeholders<Table[Key]>, SettingName>, Value>>];

/** The texts that need nothing filled in. */
export type PlainTextKey = { [Key in TextKey]: Parameters<Key> extends [] ? Key : never }[TextKey];

/** Contacts of the service inside texts. */
export const settings = {
  supportEmail: 'support@zorbin.example',
  supportPhone: '1900 0000',
  voucherGuideUrl: 'https://zorbin.example/vouchers',
};
type SettingName = keyof typeof settings;

const load = {
  en: () => import('./en').then((module) => module.en as Loaded),
  vi: () => import('./vi').then((module) => module.vi as Loaded),
};

type Loaded = Readonly<Record<string, string | { readonly one: string; readonly other: string }>>;

let language: LanguageTag = 'en';
const noTexts: Loaded = {};
let table = noTexts;
const cache = new Map<string, string>();

const listeners = new Set<() => void>();

export const getCurrentLocale = () => language;

/** Calls the listener after a change of the language, so that views can draw their texts again. */
export function onLanguageChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The first of the customer's languages that the app supports, or else English. */
export const findBestAvailableLanguage = (languages: readonly string[]) => languages.find((tag): tag is LanguageTag => tag in load) ?? 'en';

/** Loads the texts of a language, which replace the old ones. */
export async function setLanguage(tag: LanguageTag) {
  // Before the first texts have loaded, requests already use their language.
  if (table === noTexts) language = tag;
  const next = await load[tag]();
  if (next === table) return;
  table = next;
  language = tag;
  cache.clear();
  for (const listener of listeners) listener();
}

/** The text in the current language. A key without a text is returned itself; a value for which the app has no key reads as nothing. */
export function translate<Key extends TextKey>(key: Key, ...[parameters]: Parameters<Key>): string {
  const cacheKey = parameters ? key + JSON.stringify(parameters) : key;
  const known = cache.get(cacheKey);
  if (known !== undefined) return known;

  const values: Readonly<Record<string, Value>> = { ...settings, ...parameters };
  const entry = table[key] ?? key ?? '';
  const text = typeof entry === 'string' ? entry : values.count === 1 ? entry.one : entry.other;
  const filled = text.replace(/{{(\w+)}}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
  cache.set(cacheKey, filled);
  return filled;
}
