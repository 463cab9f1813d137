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
  /** Stands at the end. */
  readonly footer: ReactElement;
  readonly searchParams?: SearchDescriptor;
  /** A branch of the in-house store has a bar of its own, which never moves. */
  readonly currentKessaMarketStoreId?: string;
  /** Stands in the bar, below the field. */
  readonly notice?: ReactNode;
  readonly isRefreshing?: boolean;
  readonly onRefresh?: () => void;
  /** The end comes near. */
  readonly onLoadMore?: () => void;
  /** Hears how far the list has been scrolled. */
  readonly onScroll?: (y: number) => void;
};

const BAR = 56;
const BAR_WITH_NOTICE = 86;
/** So many screens before its end the list asks for more. */
const SCREENS_AHEAD = 5;

/** The sections of a home, one below the other, under the way to the search. */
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
  const barHeight = notice ? BAR_WITH_NOTICE : BAR;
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
        // Nothing shines through between this bar and the one above.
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
        contentContainerStyle={{ paddingTop: barHeight, paddingBottom: bottomSpace > 0 ? 30 : BAR }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
