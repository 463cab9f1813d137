import { put, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { waitForBaskets } from '@/effects/basket/waitForBaskets';
import { type BasketLine, takeOut } from '@/model/basket/basket';
import type { GroupCart } from '@/model/groupOrder/groupCart';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { removeSelectedCarts, resetBasket } from '@/store/basket/actions';
import { selectBasketLines, selectHeldLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';
import { fillGroupBasket } from './groupBasket';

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
export function* makeRoom(cart: GroupCart, own: readonly BasketLine[], isGivenUp: boolean) {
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
