import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: the list for all others.
import { type FlatListProps, FlatList as NativeFlatList } from 'react-native';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { ListRow } from './ListRow';

export type FlatListRef<Item> = NativeFlatList<Item>;

/** The toolkit's list, where a row that can't be drawn is missing alone. Scrolling counts the advertisements that are seen. */
export function FlatList<Item>({ onScroll, renderItem, ...properties }: FlatListProps<Item> & { readonly ref?: Ref<FlatListRef<Item>> }) {
  return (
    <NativeFlatList
      scrollEventThrottle={16}
      {...properties}
      renderItem={renderItem && ((row) => <ListRow item={row.item} render={() => renderItem(row)} />)}
      onScroll={(event) => {
        NcrUserInteractionManager.onScroll();
        onScroll?.(event);
      }}
    />
  );
}
