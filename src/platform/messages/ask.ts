import { alert } from './alert';

type Question = {
  readonly title?: string;
  readonly message?: string;
  readonly confirm: string;
  readonly cancel: string;
  /** Confirming deletes or gives up something. */
  readonly isDestructive?: boolean;
};

/** Asks the customer to confirm, and waits: `if (yield* call(ask, { title, confirm, cancel }))`. */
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
