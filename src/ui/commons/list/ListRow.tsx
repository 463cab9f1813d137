import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';

type Props<Item> = { readonly item: Item; readonly render: (item: Item) => ReactNode };

/** One record of a list. Where it can't be drawn its place stays empty, and the others stand. */
export const ListRow = <Item,>(properties: Props<Item>) => (
  <ErrorBoundary record={properties.item}>
    <Content {...properties} />
  </ErrorBoundary>
);

const Content = <Item,>({ item, render }: Props<Item>) => render(item);
