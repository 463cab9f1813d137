import { put, select } from 'typed-redux-saga';
import { answerTo } from '@/effects/answerTo';
import { type BasketLine, takeOut } from '@/model/basket/basket';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { removeSelectedCarts, resetBasket, setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectBasketLines } from '@/store/basket/merchantBasket';
import { selectBasket } from '@/store/basket/newBaskets';

/** Takes the lines that the customer has agreed to give up out of the basket. What was chosen since then stays for the group order. */
export function* giveUpBasket(merchantId: string, lines: readonly BasketLine[]) {
  if (lines.length === 0) return;
  const basket = yield* select(selectBasket, merchantId);
  const left = takeOut(yield* select(selectBasketLines, merchantId), lines);
  yield* answerTo(resetBasket, undefined);
  if (!(yield* select(selectIsMultiBasketsEnabled))) {
    if (left.length > 0) yield* put(setBasket({ merchantId, dishes: left }));
  } else if (basket && !basket.isGroupOrder) {
    yield* put(removeSelectedCarts.request({ merchantIds: [merchantId] }));
    if (left.length > 0) yield* put(setLocalBasket({ merchant: basket.merchant, items: left }));
  }
}
