import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

/** `NcrFlatList` for long lists, which reuse the views of their rows. */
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
