import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { resetSortsFilters } from '@/store/search/actions';
import { useOnLeave } from '@/ui/commons/useOnLeave';

/** Loads a list when its screen opens and when the address changes. When the screen closes, the list and its filters are reset. */
export function useLoadAtPlace(load: () => void, reset: () => Action) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    begin();
    return () => void dispatch(reset());
  }, [dispatch, reset, position]);
  useOnLeave(() => dispatch(resetSortsFilters(SearchTargetType.COLLECTION)));
}
