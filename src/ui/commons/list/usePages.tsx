import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from '@/store/hooks';
import { type AnyPagedList, isComplete } from '@/store/pagedList';
import { ListEnd } from './ListEnd';

export type Pages = {
  readonly list: AnyPagedList;
  /** Asks for the first page, also anew. */
  readonly load: () => void;
  /** Asks for the next one, where there can be one. */
  readonly getMore?: () => Action;
  readonly lastWords?: string;
};

/** How a list goes on and ends, whatever its rows stand in. A page that didn't come is asked for again when the customer says so. */
export function usePages({ list, load, getMore, lastWords }: Pages) {
  const dispatch = useDispatch();
  const loadNext = () => (list.currentPage > 0 && getMore ? void dispatch(getMore()) : load());
  return {
    end: <ListEnd list={list} onRetry={loadNext} lastWords={lastWords} />,
    onEndNear() {
      if (!list.isLoading && !list.error && !isComplete(list)) loadNext();
    },
  };
}
