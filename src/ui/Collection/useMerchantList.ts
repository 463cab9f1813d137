import { useEffect, useEffectEvent } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantList, getMoreMerchantList, type MerchantListQuestion, resetMerchantList, resetSortsFilters } from '@/store/search/actions';
import { selectMerchantListScreen } from '@/store/search/merchantListScreen';

/** A list that the service describes by a path, for as long as its screen is open. */
export function useMerchantList(question: MerchantListQuestion) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const list = useSelector(selectMerchantListScreen);
  const { items, currentPage, maxPage, isLoading, isMoreLoading, error } = list;
  const load = () => void dispatch(getMerchantList.request(question));
  const loadMore = () => void dispatch(getMoreMerchantList.request());

  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: elsewhere other merchants deliver.
  useEffect(() => {
    begin();
    return () => void dispatch(resetMerchantList());
  }, [dispatch, position]);
  useEffect(() => () => void dispatch(resetSortsFilters(SearchTargetType.COLLECTION)), [dispatch]);

  const hasFailedMore = error !== null && items.length > 0;
  return {
    ...list,
    // A further page that fails leaves the list as it is.
    error: items.length === 0 ? error : null,
    hasFailedMore,
    load,
    retryMore: loadMore,
    loadMore() {
      if (!isLoading && !isMoreLoading && !hasFailedMore && currentPage < maxPage) loadMore();
    },
  };
}
