import { DividerLine } from '@/ui/commons/DividerLine';

/** Settings for lists of merchants: first as many cards as fit on the screen, then a few at a time, so that scrolling stays smooth. */
export const merchantListProps = {
  keyExtractor: ({ id }: { readonly id: string }) => id,
  ItemSeparatorComponent: () => <DividerLine type="separator" />,
  initialNumToRender: 6,
  maxToRenderPerBatch: 4,
  windowSize: 9,
};
