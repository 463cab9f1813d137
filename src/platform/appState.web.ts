import { AppStateTypes } from '@/model/app/appState';

/** A browser knows no "inactive": a page is seen or it isn't. */
export const getAppState = (): AppStateTypes => (document.visibilityState === 'visible' ? AppStateTypes.active : AppStateTypes.background);

/** A page that is left or loaded anew says so by `pagehide`, while it still counts as visible. */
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
