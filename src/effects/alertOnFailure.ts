import type { SagaGenerator } from 'typed-redux-saga';
import { getFailureText, toFailure } from '@/model/errors';
import { alert } from '@/platform/messages/alert';

type Worker<Question, Answer> = (question: Question) => SagaGenerator<Answer>;

/**
 * For what a customer has pressed: `leading(deleteUserCard, alertOnFailure(deleteCard))`. A failure shows one alert with its reason.
 * Where the app also asks by itself, only the press is marked: see `pressed`. `say` replaces the alert by another text or place.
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

/** Shows nothing for what the customer has cancelled, or ended by signing out. */
export function alertFailure(error: unknown, say: Say = showReason) {
  const reason = getFailureText(toFailure(error));
  if (reason) say(reason);
}

const shown = new Set<string>();

/** Several requests can fail for the same reason at once: one alert is enough. */
async function showReason(message: string) {
  if (shown.has(message)) return;
  shown.add(message);
  await alert({ message });
  shown.delete(message);
}
