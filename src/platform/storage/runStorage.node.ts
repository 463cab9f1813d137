/** The texts stored for this run of the app. Tests clear them for a new start, but not for a reload of the page. */
export const fake = { texts: new Map<string, string>() };

export const readForRun = (key: string) => fake.texts.get(key) ?? null;
export const keepForRun = (key: string, text: string) => void fake.texts.set(key, text);
