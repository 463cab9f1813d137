import { useRef, useState } from 'react';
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
import { useBackPress } from '@/ui/commons/useBackPress';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { useHomeData } from '@/ui/Home/useHomeData';
import { estimateHeight } from './estimateHeight';
import { HomeSection } from './HomeSection';
import { SEARCH_BAR_HEIGHT, SectionList, type SectionListProps } from './SectionList';

type Props = { readonly position: Coordinates; readonly onScroll: () => void };

/** Below this scroll position the phone's back button first scrolls up. */
const NEAR_TOP = 20;

/** The sections of home for a place, or a message that there is no delivery. */
export function HomeListContainer({ position, onScroll }: Props) {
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
        <HomeList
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

/** The phone's back button first scrolls up. Whether it must is kept with the list, since the list of another address begins at the top. */
function HomeList<Row>({ onScroll, ...properties }: SectionListProps<Row>) {
  const list = useRef<LongListRef>(null);
  const [isFar, setIsFar] = useState(false);
  useBackPress(() => list.current?.scrollToRow(0, SEARCH_BAR_HEIGHT), isFar);
  return (
    <SectionList
      {...properties}
      ref={list}
      onScroll={(y) => {
        onScroll?.(y);
        setIsFar(y >= NEAR_TOP);
      }}
    />
  );
}
