import { call, put, race, select, take } from 'typed-redux-saga';
import { isCheckoutClosed } from '@/effects/checkout/checkBasket';
import { clearData, clearRiderTip, validateOrder } from '@/store/checkout/actions';
import { selectIsPriceOutdated, selectIsTipLost } from '@/store/checkout/canOrder';

const nextTurn = () => Promise.resolve();

/** While the checkout is open, every change that counts has the order priced anew: the total on the screen is what the order costs. */
export function* followPrices() {
  while (true) {
    yield* take(clearData.type);
    yield* race([call(askAfterChanges), take(isCheckoutClosed)]);
  }
}

function* askAfterChanges() {
  while (true) {
    yield* take('*');
    if (yield* select(selectIsTipLost)) yield* put(clearRiderTip());
    if (!(yield* select(selectIsPriceOutdated))) continue;
    // The effect that has made the change may be about to ask by itself.
    yield* call(nextTurn);
    if (yield* select(selectIsPriceOutdated)) yield* put(validateOrder.request());
  }
}
