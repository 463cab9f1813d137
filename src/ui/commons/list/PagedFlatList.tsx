import { type FlatListProps, StyleSheet } from 'react-native';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { bottomSpace } from '@/ui/commons/layout';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { usePullToRefresh } from '@/ui/commons/usePullToRefresh';
import { FlatList } from './FlatList';
import { type Pages, usePages } from './usePages';
import { useShortList } from './useShortList';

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
  const pull = usePullToRefresh(isLoading, load, isShown ? list.error : null);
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

const styles = StyleSheet.create({
  content: { paddingBottom: bottomSpace },
  empty: { flexGrow: 1 },
});
