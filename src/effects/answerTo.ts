import { put, take } from 'typed-redux-saga';
import type { AsyncAction } from '@/store/asyncAction';

/** Asks, and waits for the answer to just this question; throws its failure. */
export function* answerTo<Question, Answer>({ request, success, failure }: AsyncAction<Question, Answer>, question: Question) {
  yield* put(request(question));
  while (true) {
    const action = yield* take([success.type, failure.type]);
    if (success.match(action) && action.meta.question === question) return action.payload;
    if (failure.match(action) && action.meta.question === question) throw action.payload;
  }
}
