import { delay, put, race, select, take } from 'typed-redux-saga';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';
import { latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { isSameCode } from '@/model/coupon/coupon';
import { CommonError, toFailure } from '@/model/errors';
import { DeliveryType } from '@/model/merchant/merchant';
import { getDocs } from '@/model/page';
import { couponService } from '@/services/CouponService';
import { selectPosition } from '@/store/address/address';
import { selectAppPaymentMethod, selectPaymentCard } from '@/store/app/appScreen';
import { selectIsCouponActive } from '@/store/app/configs';
import { selectCartRulesDiscount } from '@/store/checkout/checkout';
import { selectCheckoutRequest } from '@/store/checkout/checkoutRequest';
import { applyCoupon, checkCoupon, getCoupons, refreshCoupons, resetCoupon } from '@/store/coupon/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';

export function* couponWatcher() {
  yield* latest(getCoupons, loadCoupons);
  yield* latest(refreshCoupons, alertOnFailure(renewCoupons));
  yield* latest(checkCoupon, alertOnFailure(check));
}

function* loadCoupons(merchantId: string | null) {
  const position = yield* select(selectPosition);
  const query =
    merchantId === null
      ? ({ deliveryType: DeliveryType.TOOKAN, applicationId: 2 } as const)
      : { deliveryType: yield* select(selectChosenDeliveryType, merchantId), merchantId };
  const coupons = getDocs(yield* apiCall(couponService.getCoupons, position, query));
  // One without a code can't be applied.
  return { docs: coupons.filter(({ code }) => code) };
}

function* renewCoupons(merchantId: string | null) {
  yield* delay(320);
  try {
    yield* put(getCoupons.success(yield* loadCoupons(merchantId), merchantId));
  } catch (error) {
    yield* put(getCoupons.failure(toFailure(error), merchantId));
    throw error;
  }
}

type Check = ReturnType<typeof checkCoupon.request>['payload'];

/** The checkout asks for the new price by itself once the code that is applied has changed. */
function* check(question: Check) {
  try {
    yield* findObstacle(question);
    // When the customer removes the coupon or leaves the checkout, the answer is no longer needed.
    const { isOver } = yield* race({ answer: askAbout(question), isOver: take(resetCoupon.type) });
    if (isOver) throw CommonError.CANCELLED;
  } catch (error) {
    yield* put(resetCoupon());
    throw error;
  }
  yield* put(applyCoupon(question));
}

/** Reasons to refuse a code without asking the service. */
function* findObstacle({ code }: Check) {
  const { items = [] } = (yield* select(selectCartRulesDiscount)) ?? {};
  if (items.some((rule) => isSameCode(rule.code, code))) throw translate('alert.message.duplicated_coupon_code');
  if (!code) throw CommonError.CANCELLED;
  yield* requireUserId();
  if (!(yield* select(selectIsCouponActive))) throw translate('alert.message.coupon_not_active');
}

function* askAbout({ code }: Check) {
  const { merchantId, userId, dishes, deliveryType, groupCartId } = yield* select(selectCheckoutRequest);
  // A wallet that isn't linked can't pay, so the order would be paid in cash.
  const method = (yield* select(selectPaymentMethodType)) === 'CASH' ? 'CASH' : yield* select(selectAppPaymentMethod);
  const card = method === 'SAVED' ? yield* select(selectPaymentCard) : null;
  yield* apiCall(couponService.checkCoupon, code, {
    merchantId,
    userId,
    dishes,
    paymentProvider: card?.payType ?? method,
    cardId: card?.id,
    deliveryType,
    groupCartId,
  });
}
