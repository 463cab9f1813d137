import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { SearchTargetType } from '@/model/search/searchTarget';
import { useDispatch, useSelector } from '@/store/hooks';
import { resetSortsFilters, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';
import { selectAllSelectedSearchFilters, selectSelectedSearchSorts } from '@/store/search/merchantSearchState';
import { useOnOpen } from '@/ui/commons/useOnLeave';

const section = SearchTargetType.COLLECTION;

/** All lists share one choice of sorts and filters. A new one begins without it, and the list below has its own again when it comes back. */
export function useOwnSelection() {
  const dispatch = useDispatch();
  useOnOpen(() => dispatch(resetSortsFilters(section)));

  const { key } = useRoute();
  // The page on which a sort or filter is chosen doesn't cover its list.
  const isInFront = useNavigationState(({ routes }) => routes.findLast(({ name }) => name !== 'SortFilterOptionScreen')?.key === key);
  const sorts = useSelector((state) => selectSelectedSearchSorts(state, section));
  const filters = useSelector((state) => selectAllSelectedSearchFilters(state, section));
  const own = useRef({ sorts, filters });
  const wasCovered = useRef(false);
  const follow = useEffectEvent(() => {
    if (isInFront && !wasCovered.current) own.current = { sorts, filters };
    else if (isInFront) {
      if (own.current.sorts) dispatch(setSelectedSorts({ section, sorts: own.current.sorts }));
      if (own.current.filters) dispatch(setSelectedFilters({ section, filters: own.current.filters }));
    }
    wasCovered.current = !isInFront;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of these matters.
  useEffect(() => follow(), [isInFront, sorts, filters]);
}
