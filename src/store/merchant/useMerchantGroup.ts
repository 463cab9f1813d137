import { useEffect, useEffectEvent } from 'react';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantGroup } from '@/store/merchant/actions';
import { selectMerchantGroup } from '@/store/merchant/merchantState';

/** The branches of one brand, page after page. */
export function useMerchantGroup(merchantGroupId: string) {
  const dispatch = useDispatch();
  const { merchants, loading, error, page, pages } = useSelector((state) => selectMerchantGroup(state, merchantGroupId));
  const position = useSelector(selectPosition);
  const isEmpty = merchants.length === 0;

  const load = () => {
    if (merchantGroupId && !loading) dispatch(getMerchantGroup.request(merchantGroupId));
  };
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: not again after a failure: whoever comes back to the list, or moves, asks anew.
  useEffect(() => {
    if (isEmpty) loadFirst();
  }, [isEmpty, merchantGroupId, position]);

  return {
    merchants,
    isLoading: loading,
    error,
    load,
    onLoadMore() {
      if (page > 0 && page < pages) load();
    },
  };
}
