import { useEffect, useEffectEvent } from 'react';
import type { Coordinates } from '@/model/coordinates';
import { usePosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantGroup } from '@/store/merchant/actions';
import { selectMerchantGroup } from '@/store/merchant/merchantState';

/** The branches of one brand, page after page. */
export function useMerchantGroup(merchantGroupId: string) {
  const dispatch = useDispatch();
  const { merchants, loading, page, pages } = useSelector((state) => selectMerchantGroup(state, merchantGroupId));
  const isEmpty = merchants.length === 0;

  const position = usePosition();

  // Not again after a failure: whoever comes back to the list, or moves, asks anew.
  const loadFirst = useEffectEvent((id: string, _position?: Coordinates) => {
    if (!loading) dispatch(getMerchantGroup.request(id));
  });
  useEffect(() => {
    if (isEmpty && merchantGroupId) loadFirst(merchantGroupId, position);
  }, [isEmpty, merchantGroupId, position]);

  return {
    merchants,
    isLoading: loading,
    onLoadMore() {
      if (page > 0 && page < pages && !loading) dispatch(getMerchantGroup.request(merchantGroupId));
    },
  };
}
