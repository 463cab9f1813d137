/** Texts that outlast a reload of the browser's page and go with it. On a phone the app just ends. */
export const readPageText = (_key: string): string | null => null;
export const writePageText = (_key: string, _text: string) => undefined;
export const isReloaded = () => false;
