import { call, put, select } from 'typed-redux-saga';
import { handleGroupCartOutdated } from '@/effects/groupOrder/handleGroupCartOutdated';
import { translate } from '@/i18n/translate';
import { ErrorCode, type Failure, getFailureText, getRefusalCode, isCouponRefused } from '@/model/errors';
import { GroupOrderError } from '@/model/groupOrder/groupCart';
import { alert } from '@/platform/messages/alert';
import { RiderTipError } from '@/services/PaymentAPI';
import { clearRiderTip, setRiderTipError } from '@/store/checkout/actions';
import { resetCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';

/** Says why a basket can't be ordered as it is. A refused coupon or tip is removed, and then the basket is priced again. */
export function* explainRefusal(failure: Failure) {
  const message = getFailureText(failure);
  if (!message) return;
  const code = yield* select(selectAppliedCouponCode);
  if (code && isCouponRefused(failure)) {
    yield* put(resetCoupon());
    yield* call(alert, { message });
    return;
  }
  const reason = getRefusalCode(failure);
  if (reason === RiderTipError.RIDER_TIP_DISABLED) {
    yield* call(alert, { message });
    yield* put(clearRiderTip());
    yield* put(setRiderTipError(failure));
  } else if (reason === GroupOrderError.GROUP_CART_OUTDATED) yield* handleGroupCartOutdated(message);
  else yield* call(alert, { title: reason === ErrorCode.NOT_AVAILABLE ? translate('checkout_page.title_unreachable') : undefined, message });
}
