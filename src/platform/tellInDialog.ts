import { translate } from '@/i18n/translate';
import { openDialog } from './dialog';

/** Explains in the app's own dialog why something can't be done. */
export const tellInDialog = (words: { readonly title: string; readonly subtitle?: string }) =>
  openDialog({ ...words, confirmButtonTitle: translate('alert.button.ok'), isCommonHorizontalStyle: true, tone: 'positive' });
