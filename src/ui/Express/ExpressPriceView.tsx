import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ExpressPrices } from '@/model/express/booking';
import { getPriceText } from '@/model/price';
import type { RouteName } from '@/navigation/routes';
import { showModal } from '@/platform/messages/actionSheet';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { BillRow } from '@/ui/Order/bill/BillRow';
import { metersToKilometers } from '@/utils/number';
import { SubtotalDetailsModal } from './SubtotalDetailsModal';

type Props = {
  /** The prices of the parcel in the form, or of a booking. */
  readonly prices: ExpressPrices;
  readonly from: RouteName;
};

/** The price of a parcel without discounts, and the discounts. */
export function ExpressPriceView({ prices, from }: Props) {
  const { totalPrice, deliveryDistance, discounts } = prices;
  const title = translate('common.subtotal');
  const explain = () => showModal(<SubtotalDetailsModal prices={prices} />, { title, hiddenBottomSafeArea: true });
  return (
    <View style={styles.bill}>
      <BillRow title={`${title}: `} amount={getPriceText(totalPrice) || '–'} from={from} onExplain={explain}>
        {deliveryDistance === undefined ? null : (
          <Text body1Med GREY_700>
            {metersToKilometers(deliveryDistance)}
          </Text>
        )}
      </BillRow>
      {(discounts?.items ?? []).map(({ name, targetValues }, index) => {
        const price = getPriceText(targetValues?.[0]?.discountedAmount);
        // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no other name, and never change places.
        return <BillRow key={index} isDiscount title={name || translate('order_coupon')} amount={price && `-${price}`} from={from} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bill: { gap: 12, padding: 16 },
});
