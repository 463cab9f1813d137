import type { SagaGenerator } from 'typed-redux-saga';
import { getFailureText, toFailure } from '@/model/errors';
import { alert } from '@/platform/alert';

type Worker<Question, Answer> = (question: Question) => SagaGenerator<Answer>;

/**
 * For what a customer has pressed: `leading(placeOrder, alertOnFailure(postOrder))`. Whatever keeps it from happening is said, and once.
 * Where the app also asks by itself, only the press is marked: see `pressed`. `say` is for those with words or a place of their own.
 */
export const alertOnFailure = <Question, Answer>(work: Worker<Question, Answer>, say?: Say): Worker<Question, Answer> =>
  function* (question) {
    try {
      return yield* work(question);
    } catch (error) {
      alertFailure(error, say);
      throw error;
    }
  };

type Say = (reason: string) => void;

/** What the customer has broken off, or left behind by signing out, is no news. */
export function alertFailure(error: unknown, say: Say = showReason) {
  const reason = getFailureText(toFailure(error));
  if (reason) say(reason);
}

const shown = new Set<string>();

/** What fails alike at one time is said once. */
async function showReason(message: string) {
  if (shown.has(message)) return;
  shown.add(message);
  await alert({ message });
  shown.delete(message);
}
