import { put, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { translate } from '@/i18n/translate';
import { type BasketLine, takeOut } from '@/model/basket/basket';
import { findMember, type GroupCart } from '@/model/groupOrder/groupCart';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { removeSelectedCarts, resetBasket, setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectMerchantIdOfActiveBasket } from '@/store/basket/basket';
import { selectBasketLines, selectHeldLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';
import { type AskedCart, clearGroupOrder, getGroupOrder, syncDataGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectHasUnsentDishes } from '@/store/groupOrder/groupOrder';
import { tellEnd } from './tellEnd';

/*
 * The basket holds what the customer has chosen, the cart what the group has.
 * While something is unsent, the basket counts. Otherwise each cart that is read fills it.
 */

/** The lines in the basket that aren't for the group order that begins. What is chosen while the baskets still load is for it. */
export function* readOwnLines(merchantId: string) {
  const held = yield* select(selectHeldLines, merchantId);
  yield* waitForBaskets();
  const { savedDishes = [] } = (yield* select(selectBasket, merchantId)) ?? {};
  return [...savedDishes, ...held];
}

/**
 * Makes room for a group order that begins. Only what was chosen since the customer's own lines were read stays in the basket, for the group.
 * If the customer has agreed to give up their own, these leave the service too. Otherwise they come back after the group order.
 */
export function* beginGroupBasket(cart: GroupCart, own: readonly BasketLine[], isGivenUp: boolean) {
  const chosen = takeOut(yield* select(selectBasketLines, cart.merchantId), own);
  if (isGivenUp) yield* giveUpBasket(cart.merchantId);
  yield* fillGroupBasket(cart, chosen);
}

function* giveUpBasket(merchantId: string) {
  yield* answerTo(resetBasket, undefined);
  if (!(yield* select(selectIsMultiBasketsEnabled))) return;
  const basket = yield* select(selectBasket, merchantId);
  if (basket && !basket.isGroupOrder) yield* put(removeSelectedCarts.request({ merchantIds: [merchantId] }));
}

/** Takes the dishes of a group order that is over out of the single basket, unless the customer has begun another one since. */
export function* emptyGroupBasket(merchantId: string) {
  if (yield* select(selectIsMultiBasketsEnabled)) return;
  if ((yield* select(selectMerchantIdOfActiveBasket)) === merchantId) yield* put(resetBasket.request());
}

/** Dishes that were chosen while the group order was being created or joined go to it. */
export function* sendEarlyDishes(cart: GroupCart) {
  const chosen = yield* select(selectBasketLines, cart.merchantId);
  if (chosen.length > 0) yield* addToGroup(cart, chosen);
  else yield* showOwnDishes();
}

/** Fills the basket with the dishes that the customer has in the group cart. */
export function* showOwnDishes() {
  const cart = yield* select(selectGroupOrderCart);
  if (!cart || (yield* select(selectHasUnsentDishes))) return;
  const own = findMember(cart, yield* select(selectUserId));
  if (own) return yield* fillGroupBasket(cart, own.dishes);
  yield* put(clearGroupOrder());
  yield* tellEnd(cart, 'removed');
}

/** A cart that is new to the app replaces what is in the basket. Dishes that were chosen since `before`, while it was being read, join it. */
export function* takeCart(cart: GroupCart, asked: AskedCart | null, before: RootState) {
  const lines = yield* select(selectBasketLines, cart.merchantId);
  // The customer's own basket may have loaded meanwhile.
  const { savedDishes = [] } = (yield* select(selectBasket, cart.merchantId)) ?? {};
  yield* put(getGroupOrder.success(cart, asked));
  if (selectGroupOrderCart(before)) return;
  const chosen = takeOut(lines, [...savedDishes, ...selectHeldLines(before, cart.merchantId)]);
  if (chosen.length > 0) yield* addToGroup(cart, chosen);
}

/** Adds dishes that were chosen before the app had the cart. */
function* addToGroup(cart: GroupCart, chosen: readonly BasketLine[]) {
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
