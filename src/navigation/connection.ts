import type { Action, Store } from '@reduxjs/toolkit';
import type { RootState } from '@/store';

/** The part of the store that navigation uses; set once, at the start. */
type Connection = Pick<Store<RootState>, 'dispatch' | 'getState'>;

let store: Connection | undefined;

export function connectNavigation(to: Connection) {
  store = to;
}

export const dispatch = (action: Action) => void store?.dispatch(action);

export const select = <Value>(selector: (state: RootState) => Value) => store && selector(store.getState());
