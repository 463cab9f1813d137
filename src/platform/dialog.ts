import type { ReactNode } from 'react';
import { afterTransition } from './afterTransition';
import type { Dialog, DialogAnswer, DialogParams } from './dialogParams';

type OpenDialog = { readonly subtitleView?: ReactNode; readonly answer: (answer: DialogAnswer) => void };

const openDialogs = new Map<string, OpenDialog>();
let show: ((params: DialogParams & { readonly id: string }) => boolean) | undefined;
let lastId = 0;

/**
 * Asks in a dialog of the app: `if ((await openDialog({ title, confirmButtonTitle })) === 'confirm')`.
 * The answer comes once the dialog has gone, and it always comes.
 */
export function openDialog({ subtitleView, ...params }: Dialog) {
  return new Promise<DialogAnswer>((answer) => {
    const id = String(++lastId);
    openDialogs.set(id, { subtitleView, answer });
    if (!show?.({ ...params, id })) answerDialog(id, 'closed');
  });
}

/** For the screen that draws dialogs. Only the first answer counts. */
export function answerDialog(id: string, answer: DialogAnswer) {
  const dialog = openDialogs.get(id);
  if (!dialog) return;
  openDialogs.delete(id);
  afterTransition(() => dialog.answer(answer));
}

export const getSubtitleView = (id: string) => openDialogs.get(id)?.subtitleView;

/** For the navigators: opens the screen, and tells whether it stands. */
export function onDialog(listener: typeof show) {
  show = listener;
}
