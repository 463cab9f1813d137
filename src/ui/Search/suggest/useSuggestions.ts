import { useEffect, useEffectEvent } from 'react';
import type { SubHomeType } from '@/model/search/searchTarget';
import { convertItemToFullTypeOfAutoSuggestion } from '@/model/search/suggestions';
import { useDispatch, useSelector } from '@/store/hooks';
import { searchAutoMerchant } from '@/store/merchant/actions';
import { selectAutoSuggestion } from '@/store/merchant/merchantScreen';
import { useSearchLocalHistoryMerchant } from '@/store/search/merchantSearchState';
import { fold } from '@/utils/text';

/** Suggestions for the typed text: first from the history, then from the service, which is asked once the customer pauses. */
export function useSuggestions(keyword: string, isPausing: boolean, subHomeType: SubHomeType, type?: string) {
  const dispatch = useDispatch();
  const search = { keyword, subHomeType, type };
  const ask = useEffectEvent(() => dispatch(searchAutoMerchant.request(search)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once for each keyword.
  useEffect(() => {
    if (isPausing) ask();
  }, [keyword, isPausing]);

  const history = useSearchLocalHistoryMerchant(subHomeType, keyword);
  const suggestions = useSelector((state) => selectAutoSuggestion(state, search));
  const known = new Set(history.map(({ title }) => fold(title)));
  const others = suggestions.filter((suggestion) => !known.has(fold(suggestion)));
  return [...history, ...convertItemToFullTypeOfAutoSuggestion(others, 'suggestion')];
}
