import { put, select } from 'typed-redux-saga';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { removeSelectedCarts, resetBasket } from '@/store/basket/actions';
import { selectBasket } from '@/store/basket/newBaskets';

/** The basket of a group order takes the place of the customer's own one. */
export function* giveUpBasket(merchantId: string) {
  yield* put(resetBasket.request());
  if (!(yield* select(selectIsMultiBasketsEnabled))) return;
  const basket = yield* select(selectBasket, merchantId);
  if (basket && !basket.isGroupOrder) yield* put(removeSelectedCarts.request({ merchantIds: [merchantId] }));
}
