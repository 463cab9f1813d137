import { put, select } from 'typed-redux-saga';
import { emptyGroupBasket } from '@/effects/groupOrder/groupBasket';
import { takeOut } from '@/model/basket/basket';
import type { Order } from '@/model/order/order';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { addBaskets, removeOrderedDishes, resetBasket, setBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';

/** Takes the ordered dishes out of the customer's basket. Dishes that were added since stay. */
export function* emptyBasket({ merchantId, groupCartId, dishes = [] }: Order) {
  if (groupCartId) {
    const { id = groupCartId } = (yield* select(selectGroupOrderCart)) ?? {};
    // The host has begun another group order before this one was paid.
    if (id !== groupCartId) return;
    yield* emptyGroupBasket(merchantId);
    return yield* put(clearGroupOrder());
  }

  const isMulti = yield* select(selectIsMultiBasketsEnabled);
  const lines = yield* select(selectBasketLines, merchantId);
  const left = takeOut(lines, dishes);
  if (left === lines) return;
  if (!isMulti) return yield* put(left.length > 0 ? setBasket({ merchantId, dishes: left }) : resetBasket.request());
  yield* put(removeOrderedDishes({ merchantId, dishes }));
  yield* put(addBaskets.request(merchantId));
}
