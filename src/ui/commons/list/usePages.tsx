import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from '@/store/hooks';
import { type AnyPagedList, isComplete } from '@/store/pagedList';
import { ListEnd } from './ListEnd';

export type Pages = {
  readonly list: AnyPagedList;
  /** Loads the first page, also again. */
  readonly load: () => void;
  /** Loads the next page, if the list can have more than one. */
  readonly getMore?: () => Action;
  readonly lastWords?: string;
};

/** The end of a list with pages, and a function that loads the next one. If a page fails to load, the customer can try again. */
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
