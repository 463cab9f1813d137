import { useSyncExternalStore } from 'react';
import { getCurrentLocale, onLanguageChange } from '@/i18n/translate';

const toLanguage = (tag: string) => tag.replace(/-.*/, '');

function onChange(listener: () => void) {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}

const getTags = () => navigator.languages.join();

/** The languages of the browser, the preferred one first ("vi", "en" …). */
export const getLanguages = () => navigator.languages.map(toLanguage);
export const useLanguages = () => useSyncExternalStore(onChange, getTags).split(',').map(toLanguage);

/** Browsers use this to read the page aloud and to offer a translation. */
onLanguageChange(() => {
  document.documentElement.lang = getCurrentLocale();
});
