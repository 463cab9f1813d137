/** Texts under keys, kept as long as the tab is open: a page that is loaded anew is the same run of the app. */
export const readForRun = (key: string) => sessionStorage.getItem(key);
export const keepForRun = (key: string, text: string) => sessionStorage.setItem(key, text);
