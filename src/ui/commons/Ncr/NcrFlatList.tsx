import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

/** A list that counts when its advertisements are seen. */
export function NcrFlatList<Item>({ onScroll, ...properties }: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  return (
    <FlatList
      scrollEventThrottle={16}
      {...properties}
      onScroll={(event) => {
        NcrUserInteractionManager.onScroll();
        onScroll?.(event);
      }}
    />
  );
}
