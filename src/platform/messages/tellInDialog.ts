import { translate } from '@/i18n/translate';
import { openDialog } from './dialog';

type Words = {
  readonly title: string;
  readonly subtitle?: string;
  /** The name of one of the app's pictures. */
  readonly image?: string;
  /** "Ok" unless given. */
  readonly button?: string;
};

/** Explains in the app's own dialog why something can't be done. */
export const tellInDialog = ({ button = translate('alert.button.ok'), ...words }: Words) =>
  openDialog({ ...words, confirmButtonTitle: button, isCommonHorizontalStyle: true, tone: 'positive' });
