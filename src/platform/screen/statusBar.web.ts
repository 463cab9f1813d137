/** Browsers have no status bar that a page can colour. */
export const setStatusBarStyle = (_isLight: boolean) => undefined;
