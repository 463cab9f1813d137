import { selectExpressPaymentConfig } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { getPaymentPromotions } from '@/store/payment/actions';
import { selectExpressLinkedApps, selectExpressPaymentMethod, selectOtherExpressMethods } from '@/store/payment/expressMethod';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { PaymentChooser } from '@/ui/Payment/PaymentChooser';

/** Chooses the payment for the next parcel. While the parcel's form is open, its price is updated by itself. */
export function ExpressChoosePaymentScreen() {
  const dispatch = useDispatch();
  useLoadOnOpen(() => dispatch(getPaymentPromotions.request()));
  return (
    <PaymentChooser
      isExpress
      config={useSelector(selectExpressPaymentConfig)}
      currentMethod={useSelector(selectExpressPaymentMethod)}
      linkedApps={useSelector(selectExpressLinkedApps)}
      methods={useSelector(selectOtherExpressMethods)}
    />
  );
}
