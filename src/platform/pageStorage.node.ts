/** What the page has kept for its next load, and whether it was loaded anew. */
export const fake = { texts: new Map<string, string>(), isReloaded: false };

export const readPageText = (key: string) => fake.texts.get(key) ?? null;
export const writePageText = (key: string, text: string) => void fake.texts.set(key, text);
export const isReloaded = () => fake.isReloaded;
