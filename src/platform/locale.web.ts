import { useSyncExternalStore } from 'react';

const toLanguage = (tag: string) => tag.replace(/-.*/, '');

function onChange(listener: () => void) {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}

const getTags = () => navigator.languages.join();

/** The languages of the browser, the preferred one first ("vi", "en" …). */
export const getLanguages = () => navigator.languages.map(toLanguage);
export const useLanguages = () => useSyncExternalStore(onChange, getTags).split(',').map(toLanguage);
