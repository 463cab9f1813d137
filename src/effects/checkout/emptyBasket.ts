import { put, select } from 'typed-redux-saga';
import { takeOut } from '@/model/basket/basket';
import type { Order } from '@/model/order/order';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { addBaskets, removeSelectedCarts, resetBasket, setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';
import { clearGroupOrder } from '@/store/groupOrder/actions';

/** Takes the ordered dishes out of the customer's basket. Dishes that were added since stay. */
export function* emptyBasket({ merchantId, groupCartId, dishes = [] }: Order) {
  const isMulti = yield* select(selectIsMultiBasketsEnabled);
  if (groupCartId) {
    if (!isMulti) yield* put(resetBasket.request());
    return yield* put(clearGroupOrder());
  }

  const lines = yield* select(selectBasketLines, merchantId);
  const left = takeOut(lines, dishes);
  if (left === lines) return;
  if (left.length === 0)
    return yield* put(isMulti ? removeSelectedCarts.request({ merchantIds: [merchantId], clearChanges: true }) : resetBasket.request());

  const merchant = (yield* select(selectBasket, merchantId))?.merchant;
  if (!merchant) return yield* put(setBasket({ merchantId, dishes: left }));
  yield* put(setLocalBasket({ merchant, items: left }));
  yield* put(addBaskets.request(merchantId));
}
