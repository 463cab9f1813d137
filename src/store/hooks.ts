import type { Dispatch, Store } from '@reduxjs/toolkit';
import { useDispatch as useReduxDispatch, useSelector as useReduxSelector, useStore as useReduxStore } from 'react-redux';
import type { RootState } from '@/store';

export const useSelector = useReduxSelector.withTypes<RootState>();
export const useDispatch = useReduxDispatch.withTypes<Dispatch>();
/** For reading the state in a handler, without drawing again when it changes. */
export const useStore = useReduxStore.withTypes<Store<RootState>>();
