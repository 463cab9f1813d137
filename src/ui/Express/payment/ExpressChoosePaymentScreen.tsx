import { selectExpressPaymentConfig } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { selectExpressLinkedApps, selectExpressPaymentMethod, selectOtherExpressMethods } from '@/store/payment/expressMethod';
import { PaymentChooser } from '@/ui/Payment/PaymentChooser';

/** How the next parcel is paid. While its form is open, the price follows by itself. */
export const ExpressChoosePaymentScreen = () => (
  <PaymentChooser
    isExpress
    config={useSelector(selectExpressPaymentConfig)}
    currentMethod={useSelector(selectExpressPaymentMethod)}
    linkedApps={useSelector(selectExpressLinkedApps)}
    methods={useSelector(selectOtherExpressMethods)}
  />
);
