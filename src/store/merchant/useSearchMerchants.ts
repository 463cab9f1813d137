import { useEffect } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { usePosition } from '@/store/address/address';
import { selectMinimumSearchLength } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { clearSearchMerchantResultOfKeyword, type MerchantSearch, resetSearchMerchant, searchMerchant } from '@/store/merchant/actions';
import { selectSearchMerchantResult } from '@/store/merchant/merchantState';
import { resetSortsFilters } from '@/store/search/actions';

type Options = Pick<MerchantSearch, 'target' | 'subHomeType' | 'extraQuery'> & { readonly keyword: string };

/**
 * The merchants that the service finds, asked for as soon as the keyword is long enough,
 * or at once when `extraQuery` says what is wanted.
 */
export function useSearchMerchants({ keyword: typed, target, subHomeType, extraQuery }: Options) {
  const dispatch = useDispatch();
  const position = usePosition();
  const minimumLength = useSelector(selectMinimumSearchLength);
  const keyword = typed.length >= minimumLength ? typed : null;
  const result = useSelector((state) => selectSearchMerchantResult(state, { target, keyword }));
  const { search, page, loading, canLoadMore } = result;

  useEffect(() => {
    if (typed === '') dispatch(resetSearchMerchant());
  }, [dispatch, typed]);

  const isNeeded = search === null && (keyword !== null || Object.keys(extraQuery ?? {}).length > 0);
  useEffect(() => {
    if (isNeeded) dispatch(searchMerchant.request({ keyword, target, subHomeType, extraQuery }));
  }, [dispatch, isNeeded, keyword, target, subHomeType, extraQuery]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was found in one part of the service, or around one address, is nothing to another.
  useEffect(() => () => void dispatch(resetSearchMerchant()), [dispatch, subHomeType, position]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each part of the service begins with its own.
  useEffect(() => () => void dispatch(resetSortsFilters(SearchTargetType.SEARCH)), [dispatch, subHomeType]);

  return {
    ...result,
    loadMore() {
      if (search && page > 0 && canLoadMore && !loading) dispatch(searchMerchant.request({ ...search }));
    },
    /** Begins anew, with the sorts and filters of the moment. */
    reload() {
      dispatch(clearSearchMerchantResultOfKeyword({ target, keyword }));
    },
    /** Begins anew with the keyword as typed, after the service has corrected it. */
    reloadExactKeyword() {
      dispatch(clearSearchMerchantResultOfKeyword({ target, keyword }));
      dispatch(searchMerchant.request({ keyword, target, subHomeType, extraQuery, isExact: true }));
    },
  };
}
