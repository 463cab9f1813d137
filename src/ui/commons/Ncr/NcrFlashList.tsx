import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

/** `NcrFlatList` for long lists, whose rows take over each other's views. */
export function NcrFlashList<Item>({ onScroll, ...properties }: FlashListProps<Item> & { readonly ref?: Ref<FlashListRef<Item>> }) {
  return (
    <FlashList
      scrollEventThrottle={16}
      {...properties}
      onScroll={(event) => {
        NcrUserInteractionManager.onScroll();
        onScroll?.(event);
      }}
    />
  );
}
