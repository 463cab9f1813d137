/** On a phone the navigators handle all ways back. */
export const connectBrowserBack = (_app: object) => () => undefined;
