import type { RootState } from '@/store';
import { selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectIsLineChanging } from '@/store/basket/basket';
import {
  selectCheckedFor,
  selectCheckoutDishes,
  selectCheckoutError,
  selectIsCheckoutLoading,
  selectTryToReorderError,
  selectValidatedOrder,
} from '@/store/checkout/checkout';
import { selectCheckoutMerchantId, selectIsRiderTipOffered, selectPriceKey } from '@/store/checkout/checkoutRequest';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { selectChosenDeliveryType, selectIsDeliveryTypeUnknown } from '@/store/merchant/merchantScreen';
import { selectIsWalletUnknown, selectPaymentMethodType } from '@/store/payment/methods';

/** The checkout is open, and the basket has changed since it was last priced. */
export function selectIsPriceOutdated(state: RootState) {
  const checkedFor = selectCheckedFor(state);
  return checkedFor !== null && !selectIsCheckoutLoading(state) && checkedFor !== selectPriceKey(state);
}

/** The chosen tip is no longer offered for this order. */
export const selectIsTipLost = (state: RootState) => selectRiderTip(state) > 0 && !selectIsRiderTipOffered(state, selectCheckoutMerchantId(state));

export const selectHasAdultDish = (state: RootState) => selectCheckoutDishes(state).some(({ isAdult }) => isAdult);

/** Cash isn't accepted for dishes for adults, nor for self-pickup. */
export function selectIsCashRefused(state: RootState) {
  const isPickup = selectChosenDeliveryType(state, selectCheckoutMerchantId(state)) === 'SELF_PICKUP';
  return selectPaymentMethodType(state) === 'CASH' && (isPickup || selectHasAdultDish(state));
}

/** The basket can be ordered as the screen shows it, at the shown price. */
export const selectCanOrder = (state: RootState) =>
  selectValidatedOrder(state) !== null &&
  selectCheckoutError(state) === null &&
  selectTryToReorderError(state) === null &&
  selectIsServiceAvailable(state) &&
  !selectIsCheckoutLoading(state) &&
  !selectIsDeliveryTypeUnknown(state, selectCheckoutMerchantId(state)) &&
  !selectIsLineChanging(state) &&
  !selectIsWalletUnknown(state) &&
  !selectIsCashRefused(state) &&
  !selectCheckoutDishes(state).some(({ errorReason }) => errorReason) &&
  selectCheckedFor(state) === selectPriceKey(state);
