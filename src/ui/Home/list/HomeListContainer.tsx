import type { Ref } from 'react';
import { translate } from '@/i18n/translate';
import type { Coordinates } from '@/model/coordinates';
import { withTopBanners } from '@/model/home/withTopBanners';
import { requestNewArea } from '@/store/app/actions';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { getMoreHome } from '@/store/home/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import type { LongListRef } from '@/ui/commons/list/longListProps';
import { usePages } from '@/ui/commons/list/usePages';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { useHomeData } from '@/ui/Home/useHomeData';
import { estimateHeight } from './estimateHeight';
import { HomeSection } from './HomeSection';
import { SectionList } from './SectionList';

type Props = { readonly ref?: Ref<LongListRef>; readonly position: Coordinates; readonly onScroll: (y: number) => void };

/** The sections of home for a place, or a message that there is no delivery. */
export function HomeListContainer({ ref, position, onScroll }: Props) {
  const dispatch = useDispatch();
  const isServed = useSelector(selectIsServiceAvailable);
  const { home, getHome, refreshHome } = useHomeData();
  const { items, about, topBanners, maxPage, isLoading, error } = home;
  const { end, onEndNear } = usePages({
    list: home,
    load: getHome,
    getMore: getMoreHome.request,
    lastWords: translate('empty.text.empty_load_more'),
  });
  const pull = usePullToRefresh(isLoading, refreshHome);
  /** Home has loaded, even if it is empty. */
  const isKnown = maxPage > 0;

  return (
    <HomeLoadingView
      isLoading={!isKnown && !error}
      error={isKnown ? null : error}
      onErrorPress={getHome}
      locationAvailable={{
        isNotLocationAvailable: isKnown && items.length === 0 && !isServed,
        address: { lat: position.latitude, lng: position.longitude },
        requestNewArea: (lat, lng) => dispatch(requestNewArea.request({ lat, lng })),
      }}
    >
      {items.length > 0 ? (
        <SectionList
          ref={ref}
          rows={withTopBanners(items, topBanners)}
          getKey={({ globalId }, index) => globalId ?? `item_${index}`}
          getType={({ appearance = '' }) => appearance}
          estimateSize={estimateHeight}
          renderRow={(section) => <HomeSection section={section} />}
          footer={end}
          searchParams={about.search}
          isRefreshing={pull.refreshing}
          onRefresh={pull.onRefresh}
          onLoadMore={onEndNear}
          onScroll={onScroll}
        />
      ) : (
        <AddressWanted titleKey="empty.title.no_merchant_nearby" />
      )}
    </HomeLoadingView>
  );
}
