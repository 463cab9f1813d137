import { call, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { AppStateTypes } from '@/model/app/appState';
import { DeliveryType } from '@/model/merchant/merchant';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { NavigationService } from '@/navigation/NavigationService';
import { readPageText, writePageText } from '@/platform/storage/pageStorage';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { order, resumeChoices, setDoorToDoorOption, setRiderTip, updateOrderMemo } from '@/store/checkout/actions';
import { selectIsOnD2DOption, selectSelectedMerchantId } from '@/store/checkout/checkout';
import { selectCheckoutMerchantId, selectMemo, selectNotedBasketId } from '@/store/checkout/checkoutRequest';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { selectLoyaltyOption } from '@/store/loyalty/actions';
import { selectChosenLoyaltyOption } from '@/store/loyalty/loyalty';
import { setDeliveryType } from '@/store/merchant/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';

const KEY = 'choices';

/** What the customer has chosen at the open checkout. */
function selectChoices(state: RootState) {
  const merchantId = selectCheckoutMerchantId(state);
  return {
    userId: selectUserId(state),
    merchantId,
    isPickup: selectChosenDeliveryType(state, merchantId) === DeliveryType.SELF_PICKUP,
    isDoorToDoor: selectIsOnD2DOption(state),
    basketId: selectNotedBasketId(state),
    memo: selectMemo(state) ?? '',
    coupon: selectAppliedCouponCode(state),
    coins: selectChosenLoyaltyOption(state),
    riderTip: selectRiderTip(state),
  };
}

/** Keeps what was chosen at the checkout, so that it survives a reload of the page. */
export function* keepChoices(state: AppStateTypes) {
  // The launch hasn't opened the checkout again yet.
  if (state === AppStateTypes.active || NavigationService.getCurrentScreenName() === 'Entry') return;
  const isOpen = isCheckoutOpen();
  // Its route is open, but the screen is still loading, and hasn't taken up what was kept.
  if (isOpen && (yield* select(selectSelectedMerchantId)) === null) return;
  writePageText(KEY, JSON.stringify(isOpen ? yield* select(selectChoices) : null));
}

/** After an order. It can go through while the page is hidden, which the browser can then drop without telling it. */
export const forgetChoices = () => call(writePageText, KEY, 'null');

/** After a reload the first checkout goes on with what was chosen before, unless it is another one or an order has gone through. */
export function* restoreChoices(): SagaGenerator<void> {
  const kept = readKept();
  if (!kept) return;
  const { resumed } = yield* race({ resumed: take(resumeChoices), ordered: take(order.success.type) });
  const { merchantId, userId, isPickup, isDoorToDoor, basketId, memo, coupon, coins, riderTip } = kept;
  if (resumed?.payload !== merchantId || userId !== (yield* select(selectUserId))) return;
  if (isPickup) yield* put(setDeliveryType({ merchantId, deliveryType: DeliveryType.SELF_PICKUP }));
  yield* put(setDoorToDoorOption({ value: isDoorToDoor }));
  yield* put(updateOrderMemo({ orderMemo: memo, basketId }));
  if (coupon) yield* put(applyCoupon({ code: coupon }));
  yield* put(selectLoyaltyOption(coins));
  if (riderTip) yield* put(setRiderTip(riderTip));
}

function readKept(): ReturnType<typeof selectChoices> | null {
  try {
    return JSON.parse(readPageText(KEY) ?? 'null');
  } catch {
    return null;
  }
}
