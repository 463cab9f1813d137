export const fake = { secret: null as string | null };

export const readSecret = async () => fake.secret;
export const writeSecret = async (text: string) => {
  fake.secret = text;
};
export const clearSecret = async () => {
  fake.secret = null;
};
