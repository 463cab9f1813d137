import { openDialog } from './dialog';

type Question = {
  readonly title: string;
  readonly subtitle?: string;
  readonly confirm: string;
  readonly cancel: string;
  /** To confirm gives something up. */
  readonly isDestructive?: boolean;
};

/** Waits for a decision in the app's own dialog: the way back on the left, the way on on the right. */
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
