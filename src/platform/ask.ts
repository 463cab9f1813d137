import { alert } from './alert';

type Question = { readonly title?: string; readonly message?: string; readonly confirm: string; readonly cancel: string };

/** Waits for a person's word: `if (yield* call(ask, { title, confirm, cancel }))`. */
export async function ask({ title, message, confirm, cancel }: Question) {
  const answer = await alert({ title, message, buttons: [{ text: cancel, style: 'cancel' }, { text: confirm }] });
  return answer === 1;
}
