import { AppStateTypes } from '@/model/app/appState';

const listeners = new Set<(state: AppStateTypes) => void>();

export const fake = {
  state: AppStateTypes.active as AppStateTypes,
  change(state: AppStateTypes) {
    fake.state = state;
    for (const listener of listeners) listener(state);
  },
};

export const getAppState = () => fake.state;

export function onAppStateChange(listener: (state: AppStateTypes) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
