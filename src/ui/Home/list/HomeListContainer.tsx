import { type Ref, useState } from 'react';
import type { Coordinates } from '@/model/coordinates';
import { withTopBanners } from '@/model/home/withTopBanners';
import { requestNewArea } from '@/store/app/actions';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import type { LongListRef } from '@/ui/commons/list/longListProps';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { useHomeData } from '@/ui/Home/useHomeData';
import { dropClosedItems } from './dropClosedItems';
import { HomeSection } from './HomeSection';
import { ListEnd } from './ListEnd';
import { SectionList } from './SectionList';

type Props = { readonly ref?: Ref<LongListRef>; readonly position: Coordinates; readonly onScroll: (y: number) => void };

/** What the service offers at a place, or that it offers nothing there. */
export function HomeListContainer({ ref, position, onScroll }: Props) {
  const dispatch = useDispatch();
  const isServed = useSelector(selectIsServiceAvailable);
  const { dynamicSections, topBanners, search, error, moreError, isRefreshing, currentPage, maxPage, ...ask } = useHomeData();
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isRefreshing) setIsPulled(false);

  return (
    <HomeLoadingView
      isLoading={!dynamicSections && !error}
      error={dynamicSections ? null : error}
      onErrorPress={ask.getHome}
      locationAvailable={{
        isNotLocationAvailable: dynamicSections?.length === 0 && !isServed,
        address: { lat: position.latitude, lng: position.longitude },
        requestNewArea: (lat, lng) => dispatch(requestNewArea.request({ lat, lng })),
      }}
    >
      {dynamicSections?.length ? (
        <SectionList
          ref={ref}
          rows={withTopBanners(dynamicSections, topBanners).map(dropClosedItems)}
          getKey={({ globalId }, index) => globalId ?? `item_${index}`}
          getType={({ appearance = '' }) => appearance}
          renderRow={(section) => <HomeSection section={section} />}
          footer={<ListEnd hasMore={currentPage < maxPage} hasFailed={moreError !== null} onRetry={ask.getMoreHome} />}
          searchParams={search}
          isRefreshing={isPulled}
          onRefresh={() => {
            setIsPulled(true);
            ask.refreshHome();
          }}
          onLoadMore={moreError ? undefined : ask.getMoreHome}
          onScroll={onScroll}
        />
      ) : (
        <AddressWanted titleKey="empty.title.no_merchant_nearby" />
      )}
    </HomeLoadingView>
  );
}
