import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { ListRow } from '@/ui/commons/list/ListRow';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

/** A list that counts when its advertisements are seen. */
export function NcrFlatList<Item>({ onScroll, renderItem, ...properties }: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  return (
    <FlatList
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
