import { useEffect, useEffectEvent } from 'react';
import { convertItemToFullTypeOfAutoSuggestion } from '@/model/search/suggestions';
import { useDispatch } from '@/store/hooks';
import { type SuggestionSearch, searchAutoMerchant } from '@/store/merchant/actions';
import { useSearchAutoSuggestion } from '@/store/merchant/merchantScreen';

/** What the service would complete the typed keyword to; asked for with each new one. */
export function useSearchAutoSuggestionMerchant({ keyword, subHomeType, type }: SuggestionSearch) {
  const dispatch = useDispatch();
  const suggestions = useSearchAutoSuggestion();
  const ask = useEffectEvent((typed: string) => dispatch(searchAutoMerchant.request({ keyword: typed, subHomeType, type })));
  useEffect(() => {
    if (keyword) ask(keyword);
  }, [keyword]);
  return convertItemToFullTypeOfAutoSuggestion(suggestions, 'suggestion');
}
