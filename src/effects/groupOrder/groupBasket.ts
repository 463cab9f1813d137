import { put, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { type BasketLine, takeOut } from '@/model/basket/basket';
import { findMember, type GroupCart } from '@/model/groupOrder/groupCart';
import { selectUserId } from '@/store/account/auth';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { clearGroupOrder, syncDataGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectHasUnsentDishes } from '@/store/groupOrder/groupOrder';
import { tellEnd } from './tellEnd';

/** Fills the basket with the dishes that the customer has in the group cart. */
export function* showOwnDishes() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart || (yield* select(selectHasUnsentDishes))) return;
  const own = findMember(cart, yield* select(selectUserId));
  if (own) return yield* fillGroupBasket(cart, own.dishes);
  yield* put(clearGroupOrder());
  yield* tellEnd(cart, 'removed');
}

/** Dishes that were chosen while the group order was being created or joined go to it. */
export function* sendBasket(cart: GroupCart) {
  const chosen = yield* select(selectBasketLines, cart.merchantId);
  if (chosen.length > 0) yield* addToGroup(cart, chosen);
  else yield* showOwnDishes();
}

/** Adds dishes that were chosen before the app had the cart. */
export function* addToGroup(cart: GroupCart, chosen: readonly BasketLine[]) {
  const { dishes = [] } = findMember(cart, yield* select(selectUserId)) ?? {};
  yield* fillGroupBasket(cart, [...dishes, ...takeOut(chosen, dishes)]);
  yield* put(syncDataGroupOrder());
}

/** Puts these lines in the place of those that the basket at the group's merchant holds. */
export function* fillGroupBasket(cart: GroupCart, items: readonly BasketLine[]) {
  const { merchantId, merchantName, merchantAddress, merchantImage } = cart;
  if (yield* select(selectIsMultiBasketsEnabled)) {
    const userId = yield* select(selectUserId);
    const isHost = cart.userId === userId;
    const hostedBy = isHost
      ? translate('basket_list.text.host_group_order_host')
      : translate('basket_list.text.guest_group_order_host', { name: findMember(cart, cart.userId)?.name ?? '' });
    const merchant = { id: merchantId, name: merchantName, address: merchantAddress, imageUrl: merchantImage };
    yield* put(setLocalBasket({ merchant, items, isGroupOrder: true, isHost, hostedBy }));
  } else {
    yield* put(setBasket({ merchantId, merchantName, dishes: items }));
  }
}
