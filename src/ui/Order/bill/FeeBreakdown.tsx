import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { transformCoins } from '@/model/loyalty/loyalty';
import { getCartRuleDiscounts, getCouponDiscount, getDoorToDoorFee, type OrderPrices } from '@/model/order/prices';
import { getPriceText } from '@/model/price';
import { showModal } from '@/platform/messages/actionSheet';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { BillRow } from './BillRow';
import { type DeliveryFeeProps, DeliveryFeeRow } from './DeliveryFeeRow';
import { FeeExplanationSheet } from './FeeExplanationSheet';

type Props = DeliveryFeeProps & {
  readonly basket: OrderPrices & { readonly dishes: readonly { readonly quantity?: number }[] };
  /** The coin of the customer's loyalty tier. */
  readonly coinUrl?: string;
};

/** The lines of a price, for an order or for a basket at the checkout. */
export function FeeBreakdown({ coinUrl, ...delivery }: Props) {
  const { basket, from } = delivery;
  const { dishes, dishTotalPrice, loyaltyDiscounts, riderTipAmount = 0 } = basket;
  const totalItemCount = dishes.reduce((count, { quantity = 0 }) => count + quantity, 0);
  const coupon = getCouponDiscount(basket);
  return (
    <View style={styles.bill}>
      <BillRow
        title={translate(totalItemCount > 1 ? 'order_subtotal_plural' : 'order_subtotal', { totalItemCount })}
        amount={getPriceText(dishTotalPrice)}
        from={from}
      />
      <DeliveryFeeRow {...delivery} />
      <DoorToDoorFeeRow basket={basket} from={from} />
      {getCartRuleDiscounts(basket).map(({ code, name, amount }) => (
        <DiscountRow key={code} title={name} value={amount} from={from} />
      ))}
      <DiscountRow title={translate('order_coupon')} value={coupon} from={from} />
      {loyaltyDiscounts?.totalAmount ? <CoinsRow {...loyaltyDiscounts} coinUrl={coinUrl} /> : null}
      {riderTipAmount > 0 && <BillRow title={translate('rider_tip.tip_desc')} amount={`+ ${getPriceText(riderTipAmount)}`} from={from} />}
    </View>
  );
}

function DoorToDoorFeeRow({ basket, from }: Pick<DeliveryFeeProps, 'basket' | 'from'>) {
  const fee = getDoorToDoorFee(basket);
  if (fee <= 0) return null;
  const title = translate('door_to_door_title');
  const price = getPriceText(fee);
  const info = { title: translate('service_fee_title'), price, description: translate('door_to_door_text') };
  return <BillRow title={title} amount={price} from={from} onExplain={() => showModal(<FeeExplanationSheet title={title} infos={[info]} />)} />;
}

const DiscountRow = ({ title, value, from }: Pick<DeliveryFeeProps, 'from'> & { readonly title: string; readonly value: number }) =>
  title && value > 0 ? <BillRow isDiscount title={title} amount={`- ${getPriceText(value)}`} from={from} /> : null;

type CoinsProps = NonNullable<OrderPrices['loyaltyDiscounts']> & { readonly coinUrl?: string };

const CoinsRow = ({ pointAmount, totalAmount, coinUrl }: CoinsProps) => (
  <View style={styles.coins}>
    <Text body1Reg ORANGE_900>
      {transformCoins(Number(pointAmount))}
      {translate('loyalty.order_payment.coins')}
    </Text>
    <NetworkImage uri={coinUrl} resizeMode="contain" style={styles.coin} />
    <Text body1Reg ORANGE_900 style={styles.coinsAmount}>
      {` - ${getPriceText(Number(totalAmount))}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bill: { gap: 12, padding: 16 },
  coins: { flexDirection: 'row', alignItems: 'center' },
  coin: { width: 20, height: 20, marginLeft: 4 },
  coinsAmount: { flex: 1, textAlign: 'right' },
});
