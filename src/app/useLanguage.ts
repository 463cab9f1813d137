import { useSyncExternalStore } from 'react';
import { getCurrentLocale, onLanguageChange } from '@/i18n/translate';

/** Views keep the texts that they were drawn with. `key={useLanguage()}` creates them again when the language changes. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, getCurrentLocale);
