import type { Dispatch, Store } from '@reduxjs/toolkit';
import { shallowEqual, useDispatch as useReduxDispatch, useSelector as useReduxSelector, useStore as useReduxStore } from 'react-redux';
import type { RootState } from '@/store';

export const useSelector = useReduxSelector.withTypes<RootState>();
export const useDispatch = useReduxDispatch.withTypes<Dispatch>();
/** For reading the state in a handler, without drawing again when it changes. */
export const useStore = useReduxStore.withTypes<Store<RootState>>();
/** For a list that is picked out anew each time: the view draws again only when its entries change. */
export const useList = <Item>(select: (state: RootState) => readonly Item[]) => useSelector(select, shallowEqual);
