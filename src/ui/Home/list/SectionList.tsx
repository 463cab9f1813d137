import { type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { SearchDescriptor } from '@/model/home/serverView';
import { bottomSpace, DeviceInitialHeight } from '@/ui/commons/layout';
import { LongList } from '@/ui/commons/list/LongList';
import type { LongListRef } from '@/ui/commons/list/longListProps';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { useScrollOffset } from '@/ui/commons/useScrollOffset';
import { View } from '@/ui/commons/View';
import { HomeSearchBar } from '@/ui/Home/sections/HomeSearchBar';
import { openSearch } from './openSearch';
import { useSlidingBar } from './useSlidingBar';

export type SectionListProps<Row> = {
  readonly ref?: Ref<LongListRef>;
  readonly rows: readonly Row[];
  readonly getKey: (row: Row, index: number) => string;
  readonly getType: (row: Row) => string;
  readonly estimateSize: (row: Row) => number;
  readonly renderRow: (row: Row) => ReactElement;
  /** Shown below the last section. */
  readonly footer: ReactElement;
  readonly searchParams?: SearchDescriptor;
  /** For a branch of the in-house store, the bar always stays visible. */
  readonly currentKessaMarketStoreId?: string;
  /** Shown in the bar, below the search field. */
  readonly notice?: ReactNode;
  readonly isRefreshing?: boolean;
  readonly onRefresh?: () => void;
  /** Called shortly before the end of the list. */
  readonly onLoadMore?: () => void;
  /** Called with the scroll position. */
  readonly onScroll?: (y: number) => void;
};

/** The search bar lies over the beginning of the list. */
export const SEARCH_BAR_HEIGHT = 56;
const HEIGHT_WITH_NOTICE = 86;
/** The next page is loaded this many screens before the end of the list. */
const SCREENS_AHEAD = 5;

/** The sections of a home in a list, below the search bar. */
export function SectionList<Row>({
  rows,
  getKey,
  getType,
  estimateSize,
  renderRow,
  footer,
  notice,
  currentKessaMarketStoreId: storeId,
  ...properties
}: SectionListProps<Row>) {
  const { ref, searchParams, isRefreshing = false, onRefresh, onLoadMore, onScroll } = properties;
  const barHeight = notice ? HEIGHT_WITH_NOTICE : SEARCH_BAR_HEIGHT;
  const [scrollY] = useState(() => new Animated.Value(0));
  const isKessaMarket = storeId !== undefined;
  const slide = useSlidingBar(scrollY, barHeight, isKessaMarket);
  useScrollOffset(scrollY, (offset) => onScroll?.(offset));
  const getHeight = (some: readonly Row[]) => some.reduce((height, row) => height + estimateSize(row), 0);

  return (
    <View GREY_200 WHITE={isKessaMarket} style={styles.area}>
      <HomeSearchBar
        isKessaMarket={isKessaMarket}
        onOpenSearch={({ keyword }) => openSearch({ keyword, searchParams, storeId })}
        // Overlaps the bar above, so that no gap is visible between them.
        style={{ top: -1, height: barHeight + 1, transform: [{ translateY: slide }] }}
      >
        {notice}
      </HomeSearchBar>
      <LongList
        ref={ref}
        rows={rows}
        getKey={getKey}
        getType={getType}
        estimateSize={estimateSize}
        rowsAtOnce={1}
        renderRow={renderRow}
        footer={footer}
        scrollY={scrollY}
        onRowsInView={(_, last) => {
          NcrUserInteractionManager.onScroll();
          if (getHeight(rows.slice(last + 1)) < SCREENS_AHEAD * DeviceInitialHeight) onLoadMore?.();
        }}
        refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} progressViewOffset={barHeight} />}
        contentContainerStyle={{ paddingTop: barHeight, paddingBottom: bottomSpace > 0 ? 30 : SEARCH_BAR_HEIGHT }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
