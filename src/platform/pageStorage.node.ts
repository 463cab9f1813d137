/** The texts that the page has stored. */
export const fake = { texts: new Map<string, string>() };

export const readPageText = (key: string) => fake.texts.get(key) ?? null;
export const writePageText = (key: string, text: string) => void fake.texts.set(key, text);
