import { useSyncExternalStore } from 'react';
import { getCurrentLocale, onLanguageChange } from '@/i18n/translate';

/** Views keep the texts they were drawn with. `key={useLanguage()}` makes them anew in another language. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, getCurrentLocale);
