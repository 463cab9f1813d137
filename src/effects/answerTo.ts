import { put, type SagaGenerator, take } from 'typed-redux-saga';
import type { AsyncAction } from '@/store/asyncAction';

/**
 * Sends a request and waits for the answer to exactly this one; throws its failure.
 * A `latest` watcher drops a request for a newer one, and then no answer comes: `race` it there with what ends the wait.
 */
export function* answerTo<Question, Answer>(action: AsyncAction<Question, Answer>, question: Question) {
  yield* put(action.request(question));
  return yield* answerOf(action, (asked) => asked === question);
}

/** Waits for an answer without sending the request: another part of the app has sent it, or is about to. */
export function* answerOf<Question, Answer>(
  { success, failure }: AsyncAction<Question, Answer>,
  isMeant: (question: Question) => boolean = () => true,
): SagaGenerator<Answer> {
  while (true) {
    const action = yield* take([success.type, failure.type]);
    if (success.match(action) && isMeant(action.meta.question)) return action.payload;
    if (failure.match(action) && isMeant(action.meta.question)) throw action.payload;
  }
}
