import { getLocales, type Locale, useLocales } from 'expo-localization';

const toLanguages = (locales: readonly Locale[]) => locales.flatMap(({ languageCode }) => languageCode ?? []);

/** The languages of the phone, the preferred one first ("vi", "en" …). */
export const getLanguages = () => toLanguages(getLocales());
export const useLanguages = () => toLanguages(useLocales());
