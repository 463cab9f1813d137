import { alert } from './alert';

type Question = {
  readonly title?: string;
  readonly message?: string;
  readonly confirm: string;
  readonly cancel: string;
  /** To confirm gives something up. */
  readonly isDestructive?: boolean;
};

/** Waits for a person's word: `if (yield* call(ask, { title, confirm, cancel }))`. */
export async function ask({ title, message, confirm, cancel, isDestructive }: Question) {
  const answer = await alert({
    title,
    message,
    buttons: [
      { text: cancel, style: 'cancel' },
      { text: confirm, ...(isDestructive && { style: 'destructive' }) },
    ],
  });
  return answer === 1;
}
