import { isLinkableMethod } from '@/model/payment/method';
import type { RootState } from '@/store';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectAppPaymentMethod, selectIsServiceAvailable } from '@/store/app/appScreen';
import { selectIsLineChanging } from '@/store/basket/basket';
import {
  selectCheckedFor,
  selectCheckoutDishes,
  selectCheckoutError,
  selectHasUserCardsAnswer,
  selectIsCheckoutLoading,
  selectTryToReorderError,
  selectValidatedOrder,
} from '@/store/checkout/checkout';
import { selectCheckoutMerchantId, selectIsRiderTipOffered, selectPriceKey } from '@/store/checkout/checkoutRequest';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { selectChosenDeliveryType, selectIsMerchantLoading } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';

/** The checkout is open, and something that counts has changed since the basket was last checked. */
export function selectIsPriceOutdated(state: RootState) {
  const checkedFor = selectCheckedFor(state);
  return checkedFor !== null && !selectIsCheckoutLoading(state) && checkedFor !== selectPriceKey(state);
}

/** A tip was chosen that this order can't have any more. */
export const selectIsTipLost = (state: RootState) => selectRiderTip(state) > 0 && !selectIsRiderTipOffered(state, selectCheckoutMerchantId(state));

export const selectHasAdultDish = (state: RootState) => selectCheckoutDishes(state).some(({ isAdult }) => isAdult);

/** Cash is neither taken for what only adults may have nor at the merchant's counter. */
export function selectIsCashRefused(state: RootState) {
  const isPickup = selectChosenDeliveryType(state, selectCheckoutMerchantId(state)) === 'SELF_PICKUP';
  return selectPaymentMethodType(state) === 'CASH' && (isPickup || selectHasAdultDish(state));
}

/** Whether the chosen wallet can pay isn't known before the saved payments are here: until then cash would stand in for it. */
const selectIsMethodOpen = (state: RootState) =>
  isLinkableMethod(selectAppPaymentMethod(state)) && selectIsLoggedIn(state) && !selectHasUserCardsAnswer(state);

/** The basket can be ordered as it stands on the screen, at the price that stands there. */
export const selectCanOrder = (state: RootState) =>
  selectValidatedOrder(state) !== null &&
  selectCheckoutError(state) === null &&
  selectTryToReorderError(state) === null &&
  selectIsServiceAvailable(state) &&
  !selectIsCheckoutLoading(state) &&
  !selectIsMerchantLoading(state, selectCheckoutMerchantId(state)) &&
  !selectIsLineChanging(state) &&
  !selectIsMethodOpen(state) &&
  !selectIsCashRefused(state) &&
  !selectCheckoutDishes(state).some(({ errorReason }) => errorReason) &&
  selectCheckedFor(state) === selectPriceKey(state);
