import { type InLanguage, inLanguage } from '../language';
import { emoji } from '../pictures/pictures';

export type Page = { readonly picture: string; readonly title: InLanguage; readonly body: InLanguage };

export const page = (picture: string, title: InLanguage, body: InLanguage): Page => ({ picture: emoji(picture), title, body });

/** A question with its answer, or a headline with a text: in Vietnamese, then in English. */
type Section = readonly [readonly [title: string, text: string], readonly [title: string, text: string]];

const list = (draw: (title: string, text: string) => string) => (sections: readonly Section[]) =>
  inLanguage(sections.map(([vi]) => draw(...vi)).join(''), sections.map(([, en]) => draw(...en)).join(''));

export const chapters = list((title, text) => `<h2>${title}</h2><p>${text}</p>`);
export const questions = list((title, text) => `<details><summary>${title}</summary><p>${text}</p></details>`);
