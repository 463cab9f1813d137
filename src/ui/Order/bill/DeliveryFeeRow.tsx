import { translate } from '@/i18n/translate';
import type { DeliveryFeeTypes } from '@/model/checkout/fees';
import type { DeliveryType, IMerchantType } from '@/model/merchant/merchant';
import type { OrderPrices } from '@/model/order/prices';
import { getPriceText } from '@/model/price';
import type { RouteName } from '@/navigation/routes';
import { showModal } from '@/platform/messages/actionSheet';
import { useDeliveryConfig } from '@/store/app/configs';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { testProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { getDistanceText } from '@/utils/number';
import { BillRow } from './BillRow';
import { FeeExplanationSheet } from './FeeExplanationSheet';

export type DeliveryFeeProps = {
  readonly basket: OrderPrices;
  readonly from: RouteName;
  readonly deliveryType?: DeliveryType;
  readonly merchantType?: IMerchantType;
  /** Merchants that aren't partners have another service fee. */
  readonly hasNonPartnerFee?: boolean;
  /** Deliveries cost more than usual at the moment. */
  readonly isShowSurchargeIcon?: boolean;
};

/** The delivery fee, with a button that explains its parts. */
export function DeliveryFeeRow({ basket, from, deliveryType, merchantType, hasNonPartnerFee, isShowSurchargeIcon }: DeliveryFeeProps) {
  const { originalDeliveryFee, deliveryDistance, deliveryFeeDetails = [] } = basket;
  const minimum = getPriceText(useDeliveryConfig(merchantType ?? '', 'minimumOrderAmount'));
  const isByPartner = deliveryType === '3P_OWNFLEET';
  const title = translate(isByPartner ? 'order_3p_fee' : 'delivery_fee_title');

  const explain = () => {
    const lines = [
      ['delivery', translate('order_fee'), translate(isByPartner ? 'order_3p_fee_description' : 'order_fee_description')],
      [
        'service_fee',
        translate('service_fee'),
        translate(hasNonPartnerFee ? 'service_fee_description_non_partner' : 'service_fee_description_partner'),
      ],
      ['minimum_order', translate('minimum_extra_fee'), minimum && translate('minimum_order_fee_description', { amount: minimum })],
    ] as const satisfies readonly (readonly [DeliveryFeeTypes, string, string])[];
    const infos = lines.flatMap(([type, name, description]) => {
      const detail = deliveryFeeDetails.find((one) => one.type === type);
      return detail ? [{ title: name, price: getPriceText(detail.amount), description }] : [];
    });
    showModal(<FeeExplanationSheet title={title} infos={infos} />, { keyboardHandlerEnabled: false });
  };

  return (
    <BillRow title={title} amount={getPriceText(originalDeliveryFee)} from={from} onExplain={deliveryFeeDetails.length > 0 ? explain : undefined}>
      {isShowSurchargeIcon && <Icon name="Up" width={18} height={18} fill={ColorPalette.ORANGE_900} {...testProps(from, 'up_icon')} />}
      {deliveryDistance === undefined ? null : (
        <Text body1Reg GREY_700>
          {` (${getDistanceText(deliveryDistance)})`}
        </Text>
      )}
    </BillRow>
  );
}
