import { put, select, take } from 'typed-redux-saga';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { endsOf } from '@/store/asyncAction';
import { getListBaskets } from '@/store/basket/actions';
import { selectAreBasketsComplete, selectBasketsIsLoading } from '@/store/basket/newBaskets';
import { requestRemoveOrLeave } from '@/store/groupOrder/actions';

const ends = endsOf([getListBaskets, requestRemoveOrLeave]).map(({ type }) => type);

/** After a sign-in or a link into the app the baskets may still be loading. If they can't be loaded, the ones on the phone are used. */
export function* waitForBaskets() {
  const isLoading = yield* select(selectBasketsIsLoading);
  const mayHaveMore = (yield* select(selectIsMultiBasketsEnabled)) && (yield* select(selectIsLoggedIn)) && !(yield* select(selectAreBasketsComplete));
  if (mayHaveMore && !isLoading) yield* put(getListBaskets.request());
  while (yield* select(selectBasketsIsLoading)) yield* take(ends);
}
