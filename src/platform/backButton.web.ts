export const hasBackButton = false;
/** A browser's back button belongs to the browser: it leaves the page without asking. */
export const onBackButton = (_listener: () => boolean) => () => undefined;
export const exitApp = () => undefined;
