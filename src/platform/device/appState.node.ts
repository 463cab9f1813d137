import { AppStateTypes } from '@/model/app/appState';

export const fake = {
  state: AppStateTypes.active as AppStateTypes,
  isPageClosing: false,
  listeners: new Set<(state: AppStateTypes) => void>(),
  change(state: AppStateTypes) {
    fake.state = state;
    for (const listener of fake.listeners) listener(state);
  },
};

export const getAppState = () => fake.state;
export const isPageClosing = () => fake.isPageClosing;

export function onAppStateChange(listener: (state: AppStateTypes) => void) {
  fake.listeners.add(listener);
  return () => void fake.listeners.delete(listener);
}
