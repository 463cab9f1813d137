export const readText = async (key: string) => localStorage.getItem(key);
export const writeText = async (key: string, text: string) => localStorage.setItem(key, text);
export const removeTexts = async (keys: readonly string[]) => {
  for (const key of keys) localStorage.removeItem(key);
};
