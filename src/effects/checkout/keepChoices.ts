import { put, select } from 'typed-redux-saga';
import { AppStateTypes } from '@/model/app/appState';
import { DeliveryType } from '@/model/merchant/merchant';
import { isCheckoutOpen } from '@/navigation/isCheckoutOpen';
import { readPageText, writePageText } from '@/platform/storage/pageStorage';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import type { changeNavigationState } from '@/store/app/actions';
import { type CheckoutChoices, setDoorToDoorOption, setRiderTip, setWaitingChoices, updateOrderMemo } from '@/store/checkout/actions';
import { selectIsOnD2DOption, selectNotes, selectSelectedMerchantId, selectWaitingChoices } from '@/store/checkout/checkout';
import { selectCheckoutMerchantId, selectNotedBasketId } from '@/store/checkout/checkoutRequest';
import { selectRiderTip } from '@/store/checkout/riderTip';
import { applyCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { selectLoyaltyOption } from '@/store/loyalty/actions';
import { selectChosenLoyaltyOption } from '@/store/loyalty/loyalty';
import { setDeliveryType } from '@/store/merchant/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';

const KEY = 'choices';

type Kept = { readonly userId?: string; readonly notes?: ReturnType<typeof selectNotes>; readonly choices?: CheckoutChoices | null };

function selectChoices(state: RootState): CheckoutChoices {
  const merchantId = selectCheckoutMerchantId(state);
  return {
    merchantId,
    basketId: selectNotedBasketId(state),
    isPickup: selectChosenDeliveryType(state, merchantId) === DeliveryType.SELF_PICKUP,
    isDoorToDoor: selectIsOnD2DOption(state),
    coupon: selectAppliedCouponCode(state),
    coins: selectChosenLoyaltyOption(state),
    riderTip: selectRiderTip(state),
  };
}

function* write(choices: CheckoutChoices | null) {
  const kept: Kept = { userId: yield* select(selectUserId), notes: yield* select(selectNotes), choices };
  writePageText(KEY, JSON.stringify(kept));
}

/** Keeps the notes, and what was chosen at the open checkout, so that they survive a reload of the page. */
export function* keepChoices(state: AppStateTypes) {
  if (state === AppStateTypes.active) return;
  // Its route can be open while the screen is still loading, and hasn't taken up what waits for it.
  const isOpen = isCheckoutOpen() && (yield* select(selectSelectedMerchantId)) !== null;
  yield* write(yield* select(isOpen ? selectChoices : selectWaitingChoices));
}

/** After an order. It can go through while the page is hidden, which the browser can then drop without telling it. */
export function* forgetChoices() {
  yield* write(yield* select(selectWaitingChoices));
}

/** After a reload. */
export function* restoreChoices() {
  const { userId, notes = {}, choices = null } = readKept() ?? {};
  if (userId !== (yield* select(selectUserId))) return;
  for (const [basketId, orderMemo = ''] of Object.entries(notes)) yield* put(updateOrderMemo({ basketId, orderMemo }));
  yield* put(setWaitingChoices(choices));
}

/** A sign-up leads home, which closes the checkout. */
export function* keepOverSignUp({ currentRouteName }: ReturnType<typeof changeNavigationState>['payload']) {
  if (currentRouteName === 'Joining' && isCheckoutOpen()) yield* put(setWaitingChoices(yield* select(selectChoices)));
}

/** The first checkout goes on with what was chosen before, unless it is another merchant's. */
export function* takeUpChoices(merchantId: string) {
  const waiting = yield* select(selectWaitingChoices);
  if (!waiting) return;
  yield* put(setWaitingChoices(null));
  if (waiting.merchantId !== merchantId) return;
  const { isPickup, isDoorToDoor, coupon, coins, riderTip } = waiting;
  if (isPickup) yield* put(setDeliveryType({ merchantId, deliveryType: DeliveryType.SELF_PICKUP }));
  yield* put(setDoorToDoorOption({ value: isDoorToDoor }));
  if (coupon) yield* put(applyCoupon({ code: coupon }));
  yield* put(selectLoyaltyOption(coins));
  if (riderTip) yield* put(setRiderTip(riderTip));
}

function readKept(): Kept | null {
  try {
    return JSON.parse(readPageText(KEY) ?? 'null');
  } catch {
    return null;
  }
}
