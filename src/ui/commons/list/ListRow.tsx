import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';

type Props<Item> = { readonly item: Item; readonly render: (item: Item) => ReactNode };

/** One row of a list. If it can't be drawn, only this row is missing. */
export const ListRow = <Item,>(properties: Props<Item>) => (
  <ErrorBoundary record={properties.item}>
    <Content {...properties} />
  </ErrorBoundary>
);

const Content = <Item,>({ item, render }: Props<Item>) => render(item);
