import type { FastifyRequest } from 'fastify';

/** A text of which the app gets the one in its own language. */
export type InLanguage = { readonly $vi: string; readonly $en: string };

export const inLanguage = ($vi: string, $en: string): InLanguage => ({ $vi, $en });

/** The same record with one text wherever there was one for each language. */
export function speakTo({ headers }: Pick<FastifyRequest, 'headers'>, record: unknown, asked = headers['accept-language']): unknown {
  const language = asked?.startsWith('vi') ? '$vi' : '$en';
  const speak = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(speak);
    if (typeof value !== 'object' || value === null) return value;
    if (language in value) return (value as InLanguage)[language];
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, speak(inner)]));
  };
  return speak(record);
}
