import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPaymentMethodByType } from '@/model/payment/display';
import { type Payment, paymentToPaymentMethodTypes, substrCardNumber } from '@/model/payment/method';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly payment: Payment; readonly isExpress?: boolean };

/** The payment method of an order or a parcel. */
export function PaidByRow({ payment, isExpress }: Props) {
  const method = paymentToPaymentMethodTypes(payment);
  const display = method && getPaymentMethodByType(method, isExpress);
  if (!display) return null;
  const digits = method === 'IC' || method === 'ONEPAY_CC' ? substrCardNumber(payment.cardNo) : '';
  const isApplePay = method === 'ONEPAY_AP';
  return (
    <View style={styles.row}>
      <Text body1Reg GREY_700 style={styles.title}>
        {translate('order_paid_by_title')}
      </Text>
      <Icon name={isApplePay ? 'ApplePayLogo' : (display.icon as IconName)} width={isApplePay ? 42 : 32} height={isApplePay ? 18 : 32} />
      {!isApplePay && <IntroducedText body1Reg GREY_950 intro={digits && display.title} text={digits || display.title} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
  title: { flex: 1 },
});
