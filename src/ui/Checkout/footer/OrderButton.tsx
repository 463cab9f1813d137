import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { useApplePayOrderWithButtonText } from '@/store/app/remoteConfigs';
import { selectCanOrder } from '@/store/checkout/canOrder';
import { useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { useOrderPress } from '@/ui/Checkout/useOrderPress';
import { useReorderPause } from '@/ui/Checkout/useReorderPause';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

/** It orders, once the basket can be ordered at the price that stands beside it. */
export function OrderButton({ merchantId }: { readonly merchantId: string }) {
  const canOrder = useSelector(selectCanOrder);
  const isPickup = useIsSelfPickup(merchantId);
  const isApplePay = useSelector(selectPaymentMethodType) === 'ONEPAY_AP';
  const applePayText = useApplePayOrderWithButtonText();
  const seconds = useReorderPause();
  const press = useOrderPress(merchantId);
  const countdown = seconds > 0 ? ` (${seconds}s)` : '';
  if (!isApplePay)
    return (
      <AnimatedButton
        testID="order_button"
        text={translate(isPickup ? 'pickup_order_button' : 'order_button') + countdown}
        disabled={!canOrder}
        disabledBackgroundColor={ColorPalette.DISABLED}
        onPress={press}
        containerStyle={styles.button}
        style={styles.content}
      />
    );
  return (
    <Touchable
      BLACK
      DISABLED={!canOrder}
      testID="order_button"
      disabled={!canOrder}
      onPress={press}
      style={[styles.button, styles.content, styles.applePay]}
    >
      <Text title3Med WHITE>
        {applePayText}
      </Text>
      <Icon name="ApplePayLogo" width={40} height={20} fill={ColorPalette.WHITE} />
      {countdown !== '' && (
        <Text title3Med WHITE>
          {countdown}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: '55.5%', height: 50, borderRadius: 4 },
  content: { flex: 1, paddingVertical: 0, paddingHorizontal: 12 },
  applePay: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
