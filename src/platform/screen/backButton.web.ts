export const hasBackButton = false;
/** The browser's back button is handled by `browserBack`. */
export const onBackButton = (_listener: () => boolean) => () => undefined;
export const exitApp = () => undefined;
