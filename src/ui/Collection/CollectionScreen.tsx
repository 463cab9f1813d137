import { useEffect, useEffectEvent } from 'react';
import { getDefaultFilters, getDefaultSorts } from '@/model/search/defaultSelection';
import { SearchTargetType } from '@/model/search/searchTarget';
import type { RouteParams } from '@/navigation/routes';
import { selectPosition } from '@/store/address/address';
import { useSelector, useStore } from '@/store/hooks';
import { getCollection, resetCollection, resetSortsFilters, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';
import { selectCollection } from '@/store/search/collection';
import { selectHasSortOrFilter, selectSortingFiltering } from '@/store/search/merchantSearchState';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MarketShelf } from '@/ui/Market/MarketShelf';
import { SortFilterBar } from '@/ui/Search/filter/SortFilterBar';
import { readList } from '@/utils/text';
import { EntryList } from './EntryList';

const section = SearchTargetType.COLLECTION;

export function CollectionScreen() {
  const params = useRouteParams<'CollectionScreen'>();
  if (params.menuSectionId) return <MarketShelf key={params.menuSectionId} menuSectionId={params.menuSectionId} />;
  // A link to another collection opens that one.
  return <Collection key={JSON.stringify(params)} {...params} />;
}

/** Merchants or dishes that the service has gathered under a name. */
function Collection({ uri = '', extraQuery, from, sorts, filters }: RouteParams['CollectionScreen']) {
  const { getState, dispatch } = useStore();
  const position = useSelector(selectPosition);
  const { name, entries, isLoading, error } = useSelector(selectCollection);
  const isFiltered = useSelector((state) => selectHasSortOrFilter(state, section));
  const load = () => void dispatch(getCollection.request({ collectionId: uri, extraQuery }));

  const chooseFirst = useEffectEvent(() => {
    const offered = selectSortingFiltering(getState(), section);
    if (sorts) dispatch(setSelectedSorts({ section, sorts: getDefaultSorts(offered?.sorts?.data, readList(sorts)) }));
    if (filters) dispatch(setSelectedFilters({ section, filters: getDefaultFilters(offered?.filters?.data, readList(filters)) }));
  });
  useEffect(() => {
    chooseFirst();
    return () => void dispatch(resetSortsFilters(section));
  }, [dispatch]);

  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: elsewhere other merchants deliver.
  useEffect(() => {
    begin();
    return () => void dispatch(resetCollection());
  }, [dispatch, position]);

  return (
    <Screen title={name} isLoading={isLoading} dim={entries.length > 0} error={error} onRetry={load}>
      <EntryList
        entries={entries}
        isLoading={isLoading}
        isFiltered={isFiltered}
        from={from}
        bar={<SortFilterBar section={section} onSortFilterChange={load} />}
      />
    </Screen>
  );
}
