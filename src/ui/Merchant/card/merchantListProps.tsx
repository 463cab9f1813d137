import { DividerLine } from '@/ui/commons/DividerLine';

/** Merchants below each other. At first as many cards as a phone shows, then a few at a time, so that no fling waits for them. */
export const merchantListProps = {
  keyExtractor: ({ id }: { readonly id: string }) => id,
  ItemSeparatorComponent: () => <DividerLine type="separator" />,
  initialNumToRender: 6,
  maxToRenderPerBatch: 4,
  windowSize: 9,
};
