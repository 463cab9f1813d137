import { put, type SagaGenerator, take } from 'typed-redux-saga';
import type { AsyncAction } from '@/store/asyncAction';

/**
 * Asks, and waits for the answer to just this question; throws its failure.
 * One that its watcher drops for another has none: where that can be, `race` it with what ends the wait.
 */
export function* answerTo<Question, Answer>(action: AsyncAction<Question, Answer>, question: Question) {
  yield* put(action.request(question));
  return yield* answerOf(action, (asked) => asked === question);
}

/** The same where somebody else has asked, or is about to. */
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
