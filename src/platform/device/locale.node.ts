export const fake = { languages: ['en'] };

export const getLanguages = () => fake.languages;
export const useLanguages = getLanguages;
