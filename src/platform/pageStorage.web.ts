/** Texts that outlast a reload of the page and go with it. */
export const readPageText = (key: string) => sessionStorage.getItem(key);
export const writePageText = (key: string, text: string) => sessionStorage.setItem(key, text);
