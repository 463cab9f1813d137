import { useEffect, useEffectEvent } from 'react';
import { noSuchRecord } from '@/model/errors';
import { getDefaultFilters, getDefaultSorts } from '@/model/search/defaultSelection';
import { SearchTargetType } from '@/model/search/searchTarget';
import type { RouteParams } from '@/navigation/routes';
import { useSelector, useStore } from '@/store/hooks';
import { getCollection, getMoreCollection, resetCollection, setSelectedFilters, setSelectedSorts } from '@/store/search/actions';
import { selectCollection } from '@/store/search/collection';
import { selectHasSortOrFilter, selectSortingFiltering } from '@/store/search/merchantSearchState';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MarketShelf } from '@/ui/Market/MarketShelf';
import { SortFilterBar } from '@/ui/Search/filter/SortFilterBar';
import { readList } from '@/utils/text';
import { EntryList } from './EntryList';
import { useLoadAtPlace } from './useLoadAtPlace';
import { useOwnSelection } from './useOwnSelection';

const section = SearchTargetType.COLLECTION;

export function CollectionScreen() {
  const params = useRouteParams<'CollectionScreen'>();
  if (params.menuSectionId) return <MarketShelf key={params.menuSectionId} menuSectionId={params.menuSectionId} />;
  if (!params.uri) return <Screen error={noSuchRecord} />;
  // A link to another collection replaces this one.
  return <Collection key={JSON.stringify(params)} {...params} />;
}

/** A collection of merchants or dishes. */
function Collection({ uri = '', extraQuery, from, sorts, filters }: RouteParams['CollectionScreen']) {
  const { getState, dispatch } = useStore();
  const list = useSelector(selectCollection);
  const isFiltered = useSelector((state) => selectHasSortOrFilter(state, section));
  const load = () => void dispatch(getCollection.request({ collectionId: uri, extraQuery }));

  useOwnSelection();
  const chooseFirst = useEffectEvent(() => {
    const offered = selectSortingFiltering(getState(), section);
    if (sorts) dispatch(setSelectedSorts({ section, sorts: getDefaultSorts(offered?.sorts?.data, readList(sorts)) }));
    if (filters) dispatch(setSelectedFilters({ section, filters: getDefaultFilters(offered?.filters?.data, readList(filters)) }));
  });
  useEffect(() => chooseFirst(), []);
  useLoadAtPlace(uri, load, resetCollection);

  return (
    <Screen title={list.about.info?.name}>
      <EntryList
        list={list}
        load={load}
        getMore={getMoreCollection.request}
        isFiltered={isFiltered}
        from={from}
        bar={<SortFilterBar section={section} onSortFilterChange={load} />}
      />
    </Screen>
  );
}
