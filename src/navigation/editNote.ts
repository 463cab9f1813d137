import type { IMerchantType } from '@/model/merchant/merchant';
import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const notes = createWaiters<string>();

type Note = { readonly memo?: string; readonly merchantType?: IMerchantType };

/** Opens the note to the merchant: `const memo = await editNote({ memo, merchantType })`. Undefined when nothing has changed. */
export const editNote = (note: Note) => notes.wait((noteId) => NavigationService.open('UpdateMemo', { ...note, noteId }));

/** Called by the screen with the written note. */
export const endNote = notes.answer;
