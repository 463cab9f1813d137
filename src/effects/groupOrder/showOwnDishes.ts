import { put, select } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { findMember } from '@/model/groupOrder/groupCart';
import { selectUserId } from '@/store/account/auth';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket, setLocalBasket } from '@/store/basket/actions';
import { clearGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectHasUnsentDishes } from '@/store/groupOrder/groupOrder';
import { tellEnd } from './tellEnd';

/** Fills the basket with the dishes that the customer has in the group cart. */
export function* showOwnDishes() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart || (yield* select(selectHasUnsentDishes))) return;
  const { merchantId, merchantName, merchantAddress, merchantImage } = cart;
  const userId = yield* select(selectUserId);
  const own = findMember(cart, userId);
  if (!own) {
    yield* put(clearGroupOrder());
    yield* tellEnd(cart, 'removed');
  } else if (yield* select(selectIsMultiBasketsEnabled)) {
    const isHost = cart.userId === userId;
    const hostedBy = isHost
      ? translate('basket_list.text.host_group_order_host')
      : translate('basket_list.text.guest_group_order_host', { name: findMember(cart, cart.userId)?.name ?? '' });
    const merchant = { id: merchantId, name: merchantName, address: merchantAddress, imageUrl: merchantImage };
    yield* put(setLocalBasket({ merchant, items: own.dishes, isGroupOrder: true, isHost, hostedBy }));
  } else {
    yield* put(setBasket({ merchantId, merchantName, dishes: own.dishes }));
  }
}
