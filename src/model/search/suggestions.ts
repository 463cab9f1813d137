import { fold } from '@/utils/text';

/** A keyword offered while the customer types. */
export type SuggestionItem = { readonly id: number; readonly type: 'history' | 'suggestion'; readonly title: string };

/** Ids are negative for the history and positive for suggestions, because both are in one list. */
export const convertItemToFullTypeOfAutoSuggestion = (keywords: readonly string[], type: SuggestionItem['type']): readonly SuggestionItem[] =>
  keywords.flatMap((title, index) => (title ? [{ id: type === 'history' ? 0 - index : index + 1, type, title }] : []));

/** The keywords of a history that contain the typed text, ignoring accents and case. */
export function findInHistory(history: readonly string[], typed: string) {
  const folded = fold(typed);
  const found = folded ? history.filter((keyword) => fold(keyword).includes(folded)) : [];
  return convertItemToFullTypeOfAutoSuggestion(found, 'history');
}
