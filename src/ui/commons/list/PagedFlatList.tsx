import { useRef } from 'react';
import { type FlatListProps, type LayoutChangeEvent, StyleSheet } from 'react-native';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace } from '@/ui/commons/layout';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { usePull } from '@/ui/commons/usePull';
import { FlatList } from './FlatList';
import { type Pages, usePages } from './usePages';

type Props<Row> = Omit<FlatListProps<Row>, 'ListFooterComponent' | 'onEndReached' | 'refreshControl'> &
  Pages & {
    /** Pulling the list down loads it again. */
    readonly canPull?: boolean;
    /** Covers the old entries while the list loads again, and removes them if that fails, because they belong to another question. */
    readonly dim?: boolean;
  };

/** A list that loads page by page, with its spinner, errors and end. `data` contains its items as rows. */
export function PagedFlatList<Row>({ list, load, getMore, lastWords, canPull = false, dim = false, ...properties }: Props<Row>) {
  const { isLoading, currentPage } = list;
  const isShown = list.items.length > 0 && !(dim && currentPage === 0);
  const error = isShown ? null : list.error;
  const { end, onEndNear } = usePages({ list, load, getMore, lastWords });
  const pull = usePull(isLoading, load, isShown ? list.error : null);
  return (
    <LoadingErrorContainer isLoading={isLoading && !isShown && !pull.refreshing} dim={list.items.length > 0} error={error} onPress={load}>
      <FlatList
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

/** A list that doesn't fill the screen can't be scrolled, and then never reports that its end is near. */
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
