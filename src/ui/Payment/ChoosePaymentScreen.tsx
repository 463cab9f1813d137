import type { PaymentMethodTypes, SavedCard } from '@/model/payment/method';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectPaymentConfig } from '@/store/app/configs';
import { clearRiderTip, validateOrder } from '@/store/checkout/actions';
import { checkCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectConvertToPaymentMethod, selectPaymentMethodType } from '@/store/payment/methods';
import { selectLinkedApps } from '@/store/payment/payment';
import { PaymentChooser } from './PaymentChooser';

/** Chooses the payment method for the next order. The price can depend on it. */
export function ChoosePaymentScreen() {
  const dispatch = useDispatch();
  const currentMethod = useSelector(selectPaymentMethodType);
  const currentCard = useSelector(selectPaymentCard);
  const code = useSelector(selectAppliedCouponCode);

  function price(method: PaymentMethodTypes, card: SavedCard | null) {
    if (method === 'CASH') dispatch(clearRiderTip());
    sendEvent('Select Payment Method', { method }, { alsoBraze: true });
    if (code) dispatch(checkCoupon.request({ code }));
    else if (currentMethod !== method || currentCard?.cardNo !== card?.cardNo) dispatch(validateOrder.request());
  }

  return (
    <PaymentChooser
      config={useSelector(selectPaymentConfig)}
      currentMethod={currentMethod}
      linkedApps={useSelector(selectLinkedApps)}
      methods={useSelector(selectConvertToPaymentMethod)}
      onSavingTurned={(method, value) => sendEvent('Save Card Information', { method, value }, { alsoBraze: true })}
      onConfirmed={price}
    />
  );
}
