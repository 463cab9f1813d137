/** Stores texts as long as the tab is open: a reloaded page counts as the same run of the app. A browser that refuses to store site data throws. */
export function readForRun(key: string) {
  try {
    return sessionStorage.getItem(key);
  } catch {
    return null;
  }
}

export function keepForRun(key: string, text: string) {
  try {
    sessionStorage.setItem(key, text);
  } catch {
    // The app works without it: a reloaded page starts at home.
  }
}
