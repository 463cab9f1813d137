import { getCurrentLocale } from './translate';

/** A text of the service, in each language in which it exists. */
export type Localised = { readonly vi?: string; readonly en?: string };

/** The text in the app's language, or "". A plain string is used for all languages. */
export function getOwnText(text?: string | Localised) {
  const own: unknown = typeof text === 'object' ? text?.[getCurrentLocale()] : text;
  return typeof own === 'string' ? own : '';
}
