/** What is kept for the run of the app. A test that starts the app anew, not loads its page anew, clears it. */
export const fake = { texts: new Map<string, string>() };

export const readForRun = (key: string) => fake.texts.get(key) ?? null;
export const keepForRun = (key: string, text: string) => void fake.texts.set(key, text);
