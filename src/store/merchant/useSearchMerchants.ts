import { useEffect, useEffectEvent } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { selectPosition } from '@/store/address/address';
import { selectMinimumSearchLength } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { clearSearchMerchantResultOfKeyword, resetSearchMerchant, type SearchList, searchMerchant } from '@/store/merchant/actions';
import { getSearchKey, selectSearchMerchantResult } from '@/store/merchant/merchantState';
import { resetSortsFilters } from '@/store/search/actions';

type Options = SearchList & {
  readonly keyword: string;
  /** Also searches without a keyword, by `extraQuery` alone. */
  readonly isListed?: boolean;
};

/** How many search lists are open. They share the sorts and filters, which are reset when the last one closes. */
let openLists = 0;

/** The merchants that the service finds, asked for as soon as the keyword is long enough. */
export function useSearchMerchants({ keyword: typed, target, subHomeType, extraQuery, isListed = false }: Options) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const isLongEnough = typed.length >= useSelector(selectMinimumSearchLength);
  const question = { keyword: isLongEnough ? typed : null, target, subHomeType, extraQuery };
  const key = getSearchKey(question);
  const list = useSelector((state) => selectSearchMerchantResult(state, question));
  const { asked, currentPage, isLoading, error } = list;

  const ask = (isExact?: boolean) => dispatch(searchMerchant.request({ ...question, isExact }));
  const reload = () => dispatch(clearSearchMerchantResultOfKeyword(question));
  const reset = useEffectEvent(() => dispatch(resetSearchMerchant(question)));
  const begin = useEffectEvent(() => {
    if (typed === '') reset();
    // Typing a keyword again after its search has failed is a new try.
    else if (error && currentPage === 0) reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each question.
  useEffect(() => begin(), [key]);

  const isNeeded = !asked && (isLongEnough || isListed);
  const askFirst = useEffectEvent(() => ask());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question is asked once, when it has no result yet.
  useEffect(() => {
    if (isNeeded) askFirst();
  }, [isNeeded, key]);

  // Results are for one delivery address.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => () => void reset(), [position]);
  useEffect(() => {
    openLists += 1;
    return () => {
      openLists -= 1;
      if (openLists === 0) dispatch(resetSortsFilters(SearchTargetType.SEARCH));
    };
  }, [dispatch]);

  return {
    ...list,
    isLoading: isLoading && (asked !== null || isNeeded),
    isLongEnough,
    getMore: () => searchMerchant.request({ ...question, ...asked?.question }),
    /** Searches again, with the current sorts and filters. */
    reload,
    /** Searches for the keyword as typed, after the service has corrected it. */
    reloadExactKeyword() {
      reload();
      ask(true);
    },
  };
}
