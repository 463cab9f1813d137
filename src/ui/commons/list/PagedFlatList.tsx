import { useRef } from 'react';
import { type FlatListProps, type LayoutChangeEvent, StyleSheet } from 'react-native';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace } from '@/ui/commons/layout';
import { NcrFlatList } from '@/ui/commons/Ncr/NcrFlatList';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { usePull } from '@/ui/commons/usePull';
import { type Pages, usePages } from './usePages';

type Props<Row> = Omit<FlatListProps<Row>, 'ListFooterComponent' | 'onEndReached' | 'refreshControl'> &
  Pages & {
    /** It loads anew when it is pulled down. */
    readonly canPull?: boolean;
    /** What stands there is veiled while it loads anew, and goes when that fails: it isn't what was asked for. */
    readonly dim?: boolean;
  };

/** A list that comes page by page, from the first spinner to the end: `data` is what its items look like as rows. */
export function PagedFlatList<Row>({ list, load, getMore, lastWords, canPull = false, dim = false, ...properties }: Props<Row>) {
  const { isLoading, currentPage } = list;
  const isShown = list.items.length > 0 && !(dim && currentPage === 0);
  const error = isShown ? null : list.error;
  const { end, onEndNear } = usePages({ list, load, getMore, lastWords });
  const pull = usePull(isLoading, load, isShown ? list.error : null);
  return (
    <LoadingErrorContainer isLoading={isLoading && !isShown && !pull.refreshing} dim={list.items.length > 0} error={error} onPress={load}>
      <NcrFlatList
        {...properties}
        contentContainerStyle={[styles.content, list.items.length === 0 && styles.empty, properties.contentContainerStyle]}
        ListEmptyComponent={isLoading ? null : properties.ListEmptyComponent}
        ListFooterComponent={end}
        refreshControl={canPull ? <RefreshControl {...pull} /> : undefined}
        onEndReachedThreshold={0.5}
        onEndReached={onEndNear}
        {...useShortList(onEndNear)}
      />
    </LoadingErrorContainer>
  );
}

/** Rows that leave room on the screen can't be scrolled, and without that the list keeps its end to itself. */
function useShortList(onEndNear: () => void) {
  const heights = useRef({ list: 0, rows: 0 });
  const measure = (known: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...known };
    const { list, rows } = heights.current;
    if (rows > 0 && rows <= list) onEndNear();
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, rows: number) => measure({ rows }),
  };
}

const styles = StyleSheet.create({
  content: { paddingBottom: bottomSpace },
  empty: { flexGrow: 1 },
});
