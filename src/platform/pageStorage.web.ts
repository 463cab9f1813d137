/** Stores texts over a reload of the page, until its tab is closed. */
export const readPageText = (key: string) => sessionStorage.getItem(key);
export const writePageText = (key: string, text: string) => sessionStorage.setItem(key, text);
