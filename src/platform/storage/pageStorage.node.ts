/** The texts that the page has stored, and whether it was reloaded. */
export const fake = { texts: new Map<string, string>(), isReloaded: false };

export const readPageText = (key: string) => fake.texts.get(key) ?? null;
export const writePageText = (key: string, text: string) => void fake.texts.set(key, text);
export const isReloaded = () => fake.isReloaded;
