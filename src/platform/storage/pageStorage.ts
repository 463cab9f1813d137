/** Stores texts over a reload of a browser's page. Phones don't reload, so nothing is stored here. */
export const readPageText = (_key: string): string | null => null;
export const writePageText = (_key: string, _text: string) => undefined;
export const isReloaded = () => false;
