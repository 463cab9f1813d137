import { translate } from '@/i18n/translate';
import type { ExpressPrices } from '@/model/express/booking';
import { getPriceText } from '@/model/price';
import { getAddOnsFee } from '@/store/express/prices';
import { bottomSpace } from '@/ui/commons/layout';
import { View } from '@/ui/commons/View';
import { FeeInfoList } from '@/ui/Order/bill/FeeInfoList';

/** What the price of a parcel consists of. */
export function SubtotalDetailsModal({ prices }: { readonly prices: ExpressPrices }) {
  const rows = [
    {
      title: translate('order_fee'),
      fee: prices.originalDeliveryFee || prices.deliveryFee,
      description: `${translate('checkout.included_base_fee')}\n${translate('checkout.base_fee_could_change')}`,
    },
    {
      title: translate('express.add_ons_fees'),
      fee: getAddOnsFee(prices),
      description: translate('express.include_fees_from_all_selected_add_ons'),
    },
  ];
  return (
    <View style={{ paddingTop: 8, paddingHorizontal: 24, paddingBottom: 32 + bottomSpace }}>
      <FeeInfoList infos={rows.flatMap(({ fee, ...info }) => (fee ? [{ ...info, price: getPriceText(fee) }] : []))} />
    </View>
  );
}
