import { select } from 'typed-redux-saga';
import { answerOf } from '@/effects/answerTo';
import { getListBaskets } from '@/store/basket/actions';
import { selectBasketsIsLoading } from '@/store/basket/newBaskets';

/** After a sign-in, or with a link into the app, the baskets may still be on their way. */
export function* waitForBaskets() {
  if (!(yield* select(selectBasketsIsLoading))) return;
  try {
    yield* answerOf(getListBaskets);
  } catch {
    // Those that the phone knows will do.
  }
}
