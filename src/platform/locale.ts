import { getLocales } from 'expo-localization';

/** The languages of the device, the preferred one first ("vi", "en" …). */
export const getLanguages = () => getLocales().flatMap(({ languageCode }) => languageCode ?? []);
