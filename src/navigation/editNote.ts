import type { IMerchantType } from '@/model/merchant/merchant';
import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const notes = createWaiters<string>();

type Note = { readonly memo?: string; readonly merchantType?: IMerchantType };

/** Lets the customer write to the store: `const memo = await editNote({ memo, merchantType })`. Nothing when they leave it as it was. */
export const editNote = (note: Note) =>
  notes.wait((noteId) => {
    NavigationService.navigate('UpdateMemo', { ...note, noteId });
    return NavigationService.getCurrentScreenName() === 'UpdateMemo';
  });

/** For the screen on which it is written. */
export const endNote = notes.answer;
