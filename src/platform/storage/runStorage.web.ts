/** Stores texts as long as the tab is open: a reloaded page counts as the same run of the app. */
export const readForRun = (key: string) => sessionStorage.getItem(key);
export const keepForRun = (key: string, text: string) => sessionStorage.setItem(key, text);
