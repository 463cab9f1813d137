import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { getPaymentMethodByType } from '@/model/payment/display';
import { type Payment, paymentToPaymentMethodTypes } from '@/model/payment/method';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { FeeBreakdown } from './FeeBreakdown';
import { OrderTotalRow } from './OrderTotalRow';

type Props = { readonly order: Order; readonly coinUrl?: string };

/** What the order has cost, line by line, and how it was paid. */
export const OrderPaymentSummary = ({ order, coinUrl }: Props) => (
  <View>
    <FeeBreakdown
      basket={order}
      from="OrderStatus"
      deliveryType={order.deliveryType}
      merchantType={order.merchantType}
      hasNonPartnerFee={order.isPartner === false}
      coinUrl={coinUrl}
    />
    <OrderTotalRow discountedTotalPrice={order.grandTotalPrice} totalPrice={order.originalGrandTotalPrice} from="OrderStatus" />
    {order.payment && order.status !== 'DELETED' && <PaidByRow payment={order.payment} />}
    {order.refundDetail ? <MarkdownText text={order.refundDetail} styles={refundStyles} containerStyle={styles.refund} /> : null}
  </View>
);

function PaidByRow({ payment }: { readonly payment: Payment }) {
  const method = paymentToPaymentMethodTypes(payment);
  const display = method && getPaymentMethodByType(method);
  if (!display) return null;
  const isCard = method === 'IC' || method === 'ONEPAY_CC';
  const isApplePay = method === 'ONEPAY_AP';
  return (
    <View style={styles.paidBy}>
      <Text body1Reg GREY_700 style={styles.title}>
        {translate('order_paid_by_title')}
      </Text>
      <Icon name={display.icon as IconName} width={isApplePay ? 42 : 32} height={isApplePay ? 18 : 32} />
      {!isApplePay && (
        <Text body1Reg GREY_950>
          {(isCard && payment.cardNo?.slice(-4)) || display.title}
        </Text>
      )}
    </View>
  );
}

const refundText = { ...DSTypography.body1Reg, color: ColorPalette.GREY_600 };
const refundStyles = { text: refundText, strong: refundText };

const styles = StyleSheet.create({
  paidBy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
  title: { flex: 1 },
  refund: { margin: 16, marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
});
