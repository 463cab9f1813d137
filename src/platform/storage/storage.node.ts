/** The stored texts; a test can read and fill them, or keep them over a restart. */
export const fake = { texts: new Map<string, string>(), isFull: false };

export const readText = async (key: string) => fake.texts.get(key) ?? null;
export const writeText = async (key: string, text: string) => {
  if (fake.isFull) throw new Error('There is no space left.');
  fake.texts.set(key, text);
};
export const removeTexts = async (keys: readonly string[]) => {
  for (const key of keys) fake.texts.delete(key);
};
