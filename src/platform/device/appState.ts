import { AppState } from 'react-native';
import { AppStateTypes } from '@/model/app/appState';

export const getAppState = (): AppStateTypes => (AppState.currentState === 'extension' ? AppStateTypes.unknown : AppState.currentState);

/** A phone lets the app finish its requests for a few seconds. */
export const isPageClosing = () => false;

/** Calls the listener when the app comes to the front or leaves it. */
export function onAppStateChange(listener: (state: AppStateTypes) => void) {
  const subscription = AppState.addEventListener('change', () => listener(getAppState()));
  return () => subscription.remove();
}
