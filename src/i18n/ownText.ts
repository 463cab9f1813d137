import { getCurrentLocale } from './translate';

/** A text of the service, in each language that it has it in. */
export type Localised = { readonly vi?: string; readonly en?: string };

/** The one in the language of the app, or nothing. Some texts are the same for all. */
export const getOwnText = (text?: string | Localised) => (typeof text === 'string' ? text : text?.[getCurrentLocale()]) ?? '';
