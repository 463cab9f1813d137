import type { ReactNode } from 'react';
import { afterTransition } from '@/platform/screen/afterTransition';
import type { Dialog, DialogAnswer, DialogParams } from './dialogParams';

type OpenDialog = { readonly subtitleView?: ReactNode; readonly answer: (answer: DialogAnswer) => void };

const openDialogs = new Map<string, OpenDialog>();
let show: ((params: DialogParams & { readonly id: string }) => boolean) | undefined;
let lastId = 0;

/**
 * Asks in one of the app's dialogs: `if ((await openDialog({ title, confirmButtonTitle })) === 'confirm')`.
 * Resolves after the dialog has closed, whichever way that happens.
 */
export function openDialog({ subtitleView, ...params }: Dialog) {
  return new Promise<DialogAnswer>((answer) => {
    const id = String(++lastId);
    openDialogs.set(id, { subtitleView, answer });
    if (!show?.({ ...params, id })) answerDialog(id, 'closed');
  });
}

/** Called by the screen that draws the dialog. Only the first answer counts. */
export function answerDialog(id: string, answer: DialogAnswer) {
  const dialog = openDialogs.get(id);
  if (!dialog) return;
  openDialogs.delete(id);
  afterTransition(() => dialog.answer(answer));
}

export const getSubtitleView = (id: string) => openDialogs.get(id)?.subtitleView;

/** The navigators set this: the listener opens the dialog's screen and returns whether that worked. */
export function onDialog(listener: typeof show) {
  show = listener;
}
