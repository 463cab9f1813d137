import { translate } from '@/i18n/translate';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { useOrderPress } from '@/ui/Checkout/useOrderPress';
import { useReorderPause } from '@/ui/Checkout/useReorderPause';
import { PayButton } from './PayButton';

/** The order button. It is enabled when the basket can be ordered at the shown price. */
export function OrderButton({ merchantId }: { readonly merchantId: string }) {
  const isPickup = useIsSelfPickup(merchantId);
  const seconds = useReorderPause();
  return (
    <PayButton
      testID="order_button"
      text={translate(isPickup ? 'pickup_order_button' : 'order_button')}
      suffix={seconds > 0 ? ` (${seconds}s)` : ''}
      isApplePay={useSelector(selectPaymentMethodType) === 'ONEPAY_AP'}
      canPay={useSelector(selectCanOrder)}
      onPress={useOrderPress(merchantId)}
    />
  );
}
