import { AppStateTypes } from '@/model/app/appState';

/** Browsers have no "inactive": a page is visible or not. */
export const getAppState = (): AppStateTypes => (document.visibilityState === 'visible' ? AppStateTypes.active : AppStateTypes.background);

let isClosing = false;
window.addEventListener('pagehide', () => {
  isClosing = true;
});
window.addEventListener('pageshow', () => {
  isClosing = false;
});

/** Whether the page is being left or loaded anew: only requests that start at once still go out. */
export const isPageClosing = () => isClosing;

/** `pagehide` reports that a page is left or reloaded, while its state is still "visible". */
export function onAppStateChange(listener: (state: AppStateTypes) => void) {
  const tell = () => listener(getAppState());
  const leave = () => listener(AppStateTypes.background);
  document.addEventListener('visibilitychange', tell);
  window.addEventListener('pageshow', tell);
  window.addEventListener('pagehide', leave);
  return () => {
    document.removeEventListener('visibilitychange', tell);
    window.removeEventListener('pageshow', tell);
    window.removeEventListener('pagehide', leave);
  };
}
