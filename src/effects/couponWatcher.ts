import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { isSameCode } from '@/model/coupon/coupon';
import { CommonError, type Failure, toFailure } from '@/model/errors';
import { DeliveryType } from '@/model/merchant/merchant';
import { alert } from '@/platform/alert';
import { couponService } from '@/services/CouponService';
import { selectUserToken } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { selectAppPaymentMethod, selectPaymentCard } from '@/store/app/appScreen';
import { selectIsCouponActive } from '@/store/app/configs';
import { selectPreOrderData } from '@/store/checkout/preOrderData';
import { selectCartRulesDiscount } from '@/store/checkout/preOrderScreen';
import { applyCoupon, checkCoupon, getCoupons, refreshCoupons, resetCoupon } from '@/store/coupon/actions';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';

export function* couponWatcher() {
  yield* latest(getCoupons, loadCoupons);
  yield* latest(refreshCoupons, renewCoupons);
  yield* latest(checkCoupon.request, check);
}

function* loadCoupons(merchantId: string | null) {
  const position = yield* select(selectPosition);
  if (merchantId === null) return yield* apiCall(couponService.getCoupons, position, { deliveryType: DeliveryType.TOOKAN, applicationId: 2 });
  const deliveryType = yield* select(selectChosenDeliveryType, merchantId);
  return yield* apiCall(couponService.getCoupons, position, { deliveryType, merchantId });
}

function* renewCoupons(merchantId: string | null) {
  yield* delay(320);
  try {
    yield* put(getCoupons.success(yield* loadCoupons(merchantId), merchantId));
  } catch (error) {
    yield* put(getCoupons.failure(toFailure(error), merchantId));
  }
}

type Check = ReturnType<typeof checkCoupon.request>['payload'];

/** The checkout asks for the new price by itself once the code that is applied has changed. */
function* check(question: Check) {
  const obstacle = yield* findObstacle(question);
  if (obstacle) {
    yield* put(checkCoupon.failure(obstacle.error, question));
    yield* put(resetCoupon());
    if (obstacle.message) yield* call(alert, { title: '', message: obstacle.message });
    return;
  }

  // Whoever takes the coupon back, or leaves the checkout, has no use for the answer.
  const { answer } = yield* race({ answer: call(askAbout, question), isOver: take(resetCoupon.type) });
  if (!answer) {
    yield* put(checkCoupon.failure(CommonError.CANCELLED, question));
  } else if (answer.error !== undefined) {
    yield* put(checkCoupon.failure(answer.error, question));
    yield* put(resetCoupon());
  } else {
    yield* put(checkCoupon.success(undefined, question));
    yield* put(applyCoupon(question));
  }
}

/** What speaks against a code before the service is asked. */
function* findObstacle({ code }: Check) {
  const { items = [] } = (yield* select(selectCartRulesDiscount)) ?? {};
  if (items.some((rule) => isSameCode(rule.code, code)))
    return { error: 'Invalid Coupon', message: translate('alert.message.duplicated_coupon_code') };
  if (!code || !(yield* select(selectUserToken))) return { error: 'Invalid Coupon' };
  if (!(yield* select(selectIsCouponActive))) return { error: 'Coupon is not active', message: translate('alert.message.coupon_not_active') };
}

function* askAbout({ code }: Check): SagaGenerator<{ readonly error?: Failure }> {
  const { merchantId, userId, dishes, deliveryType, groupCartId } = yield* select(selectPreOrderData);
  // A wallet that isn't linked pays nothing: the order is paid in cash then.
  const method = (yield* select(selectPaymentMethodType)) === 'CASH' ? 'CASH' : yield* select(selectAppPaymentMethod);
  const card = method === 'SAVED' ? yield* select(selectPaymentCard) : null;
  try {
    yield* apiCall(couponService.checkCoupon, code, {
      merchantId,
      userId,
      dishes,
      paymentProvider: card?.payType ?? method,
      cardId: card?.id,
      deliveryType,
      groupCartId,
    });
    return {};
  } catch (error) {
    return { error: toFailure(error) };
  }
}
