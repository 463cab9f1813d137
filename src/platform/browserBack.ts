/** A phone has its own ways back: the navigators know them. */
export const connectBrowserBack = (_app: object) => () => undefined;
