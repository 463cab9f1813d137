const texts = new Map<string, string>();

/** Stores texts as long as the app runs. */
export const readForRun = (key: string) => texts.get(key) ?? null;
export const keepForRun = (key: string, text: string) => void texts.set(key, text);
