import type { FastifyRequest } from 'fastify';

/** A text of which the app gets the one in its own language. */
export type InLanguage = { readonly $vi: string; readonly $en: string };

export const inLanguage = ($vi: string, $en: string): InLanguage => ({ $vi, $en });

/** The same, typed as the one text that leaves the service, for fields of the app's records. */
export const bilingual = (vi: string, en: string) => inLanguage(vi, en) as unknown as string;

/** Reads "Ít đá / Less ice", where seed data has both in a line; what stands alone is the same in both languages. */
export function readBilingual(text: string) {
  const [vi = '', en] = text.split(/^\/ | \/ /);
  return en === undefined ? text : bilingual(vi, en);
}

/** A text in each of its languages. */
export const readAll = (text: string | InLanguage): readonly string[] => (typeof text === 'string' ? [text] : Object.values(text));

/** Changes a text in each of its languages. */
export const changeText = (text: string | InLanguage, change: (text: string) => string) =>
  typeof text === 'string' ? change(text) : bilingual(change(text.$vi), change(text.$en));

/** The record as an app gets it: of a text in both languages only the one that it reads. */
export function translateFor({ headers }: Pick<FastifyRequest, 'headers'>, record: unknown, asked = headers['accept-language']): unknown {
  const language = asked?.startsWith('vi') ? '$vi' : '$en';
  const translate = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(translate);
    if (typeof value !== 'object' || value === null) return value;
    if (language in value) return (value as InLanguage)[language];
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, translate(inner)]));
  };
  return translate(record);
}
