import { put, select, take } from 'typed-redux-saga';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { endsOf } from '@/store/asyncAction';
import { getListBaskets } from '@/store/basket/actions';
import { selectAreBasketsComplete, selectBasketsIsLoading } from '@/store/basket/newBaskets';
import { requestRemoveOrLeave } from '@/store/groupOrder/actions';

const ends = endsOf([getListBaskets, requestRemoveOrLeave]).map(({ type }) => type);

/** After a sign-in, or with a link into the app, the baskets may still be on their way. Where they can't be read, those that the phone knows will do. */
export function* waitForBaskets() {
  const isLoading = yield* select(selectBasketsIsLoading);
  const mayHaveMore = (yield* select(selectIsMultiBasketsEnabled)) && (yield* select(selectIsLoggedIn)) && !(yield* select(selectAreBasketsComplete));
  if (mayHaveMore && !isLoading) yield* put(getListBaskets.request());
  while (yield* select(selectBasketsIsLoading)) yield* take(ends);
}
