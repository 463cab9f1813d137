import { put, select } from 'typed-redux-saga';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { removeSelectedCarts, resetBasket } from '@/store/basket/actions';
import { selectBasket } from '@/store/basket/newBaskets';

/** Empties the customer's own basket to make room for the group order's. */
export function* giveUpBasket(merchantId: string) {
  yield* put(resetBasket.request());
  if (!(yield* select(selectIsMultiBasketsEnabled))) return;
  const basket = yield* select(selectBasket, merchantId);
  if (basket && !basket.isGroupOrder) yield* put(removeSelectedCarts.request({ merchantIds: [merchantId] }));
}
