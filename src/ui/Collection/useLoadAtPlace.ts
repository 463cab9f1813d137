import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { resetRecommendMerchant } from '@/store/merchant/actions';
import { resetSortsFilters } from '@/store/search/actions';
import { useOnLeave } from '@/ui/commons/useOnLeave';

/**
 * Loads a list when its screen opens and when the address changes. When the screen closes or opens another list, the list is reset,
 * with its filters and the merchants that it recommends. `id`: the route's parameter that names the list.
 */
export function useLoadAtPlace(id: string, load: () => void, reset: () => Action) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    begin();
    return () => void dispatch(reset());
  }, [dispatch, reset, position]);
  useOnLeave(() => {
    dispatch(resetSortsFilters(SearchTargetType.COLLECTION));
    dispatch(resetRecommendMerchant());
  }, id);
}
