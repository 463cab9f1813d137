import type { Dialog, DialogAnswer } from './dialogParams';

/** Steers and watches dialogs in a test. */
export const fake = {
  shown: [] as Dialog[],
  answer: (_: Dialog): DialogAnswer => 'confirm',
};

export async function openDialog(dialog: Dialog) {
  fake.shown.push(dialog);
  return fake.answer(dialog);
}
