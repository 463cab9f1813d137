import { StyleSheet } from 'react-native';
import type { Order } from '@/model/order/order';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { FeeBreakdown } from './FeeBreakdown';
import { OrderTotalRow } from './OrderTotalRow';
import { PaidByRow } from './PaidByRow';

type Props = { readonly order: Order; readonly coinUrl?: string };

/** The price of an order line by line, and its payment method. */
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

const refundText = { ...DSTypography.body1Reg, color: ColorPalette.GREY_600 };
const refundStyles = { text: refundText, strong: refundText };

const styles = StyleSheet.create({
  refund: { margin: 16, marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
});
