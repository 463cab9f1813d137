import { select, take } from 'typed-redux-saga';
import { getListBaskets } from '@/store/basket/actions';
import { selectBasketsIsLoading } from '@/store/basket/newBaskets';

/** After a sign-in, or with a link into the app, the baskets may still be on their way. */
export function* waitForBaskets() {
  if (yield* select(selectBasketsIsLoading)) yield* take([getListBaskets.success.type, getListBaskets.failure.type]);
}
