import type { Dispatch, Store } from '@reduxjs/toolkit';
import { shallowEqual, useDispatch as useReduxDispatch, useSelector as useReduxSelector, useStore as useReduxStore } from 'react-redux';
import type { RootState } from '@/store';

export const useSelector = useReduxSelector.withTypes<RootState>();
export const useDispatch = useReduxDispatch.withTypes<Dispatch>();
/** For reading the state in a handler, without drawing again when it changes. */
export const useStore = useReduxStore.withTypes<Store<RootState>>();
/** For selectors that create a new list each time: the view draws again only when the entries change. */
export const useList = <Item>(select: (state: RootState) => readonly Item[]) => useSelector(select, shallowEqual);
