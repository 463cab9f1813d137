export const fake = { languages: ['en'] };

export const getLanguages = () => fake.languages;
