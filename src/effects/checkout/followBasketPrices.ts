import { put, select } from 'typed-redux-saga';
import { isCheckoutClosed } from '@/effects/checkout/checkBasket';
import { followPrices } from '@/effects/followPrices';
import type { RootState } from '@/store';
import { clearData, clearRiderTip, validateOrder } from '@/store/checkout/actions';
import { selectIsPriceOutdated, selectIsTipLost } from '@/store/checkout/canOrder';

/** Keeps the price of the basket at the checkout up to date. */
export const followBasketPrices = () => followPrices({ opened: clearData.type, isClosed: isCheckoutClosed, selectIsOutdated, askAnew });

const selectIsOutdated = (state: RootState) => selectIsTipLost(state) || selectIsPriceOutdated(state);

function* askAnew() {
  if (yield* select(selectIsTipLost)) yield* put(clearRiderTip());
  if (yield* select(selectIsPriceOutdated)) yield* put(validateOrder.request());
}
