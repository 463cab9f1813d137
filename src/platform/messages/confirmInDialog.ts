import { openDialog } from './dialog';

type Question = {
  readonly title: string;
  readonly subtitle?: string;
  readonly confirm: string;
  readonly cancel: string;
  /** Confirming deletes or gives up something. */
  readonly isDestructive?: boolean;
};

/** Asks the customer to confirm in the app's own dialog, with "cancel" on the left and "confirm" on the right. */
export async function confirmInDialog({ title, subtitle, confirm, cancel, isDestructive }: Question) {
  const answer = await openDialog({
    title,
    subtitle,
    confirmButtonTitle: confirm,
    cancelButtonTitle: cancel,
    isCommonHorizontalStyle: true,
    reverseOrder: true,
    tone: isDestructive ? 'destructive' : 'positive',
  });
  return answer === 'confirm';
}
