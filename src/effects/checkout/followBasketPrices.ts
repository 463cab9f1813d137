import type { Action } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { isCheckoutClosed } from '@/effects/checkout/checkBasket';
import { followPrices } from '@/effects/followPrices';
import { isShopAboveCheckout } from '@/navigation/isShopAboveCheckout';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { clearData, clearRiderTip, validateOrder } from '@/store/checkout/actions';
import { selectIsPriceOutdated, selectIsTipLost } from '@/store/checkout/canOrder';

/** Keeps the price of the basket at the checkout up to date. */
export const followBasketPrices = () => followPrices({ opened: clearData.type, isClosed, selectIsOutdated, askAnew });

/** The end of a session leads to home. */
const isClosed = (action: Action) => isCheckoutClosed(action) || sessionEnds.some(({ type }) => type === action.type);

const selectIsOutdated = (state: RootState) => selectIsTipLost(state) || selectIsPriceOutdated(state);

function* askAnew() {
  // The price waits until the customer comes back, because what keeps a basket from being priced is told at once.
  if (isShopAboveCheckout()) return;
  if (yield* select(selectIsTipLost)) yield* put(clearRiderTip());
  if (yield* select(selectIsPriceOutdated)) yield* put(validateOrder.request());
}
