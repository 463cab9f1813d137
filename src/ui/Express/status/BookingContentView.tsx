import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { ExpressBooking } from '@/model/express/booking';
import { EXPRESS_SURCHARGES, OTHERS_PACKAGE_TYPE } from '@/model/express/surcharges';
import { getPriceText } from '@/model/price';
import { selectExpressConfigs } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { ExpressAddressCard } from '@/ui/Express/ExpressAddressCard';
import { ExpressPriceView } from '@/ui/Express/ExpressPriceView';
import { OrderTotalRow } from '@/ui/Order/bill/OrderTotalRow';
import { PaidByRow } from '@/ui/Order/bill/PaidByRow';
import { KeyDescriptionList } from '@/ui/Order/status/KeyDescriptionList';
import { StatusParts } from '@/ui/Order/status/StatusPage';
import { getFormattedDateString } from '@/utils/date';

type Props = { readonly booking: ExpressBooking };

/** The content, the addresses and the price of a parcel. */
export function BookingContentView({ booking }: Props) {
  const { status, sender = {}, recipient = {}, payment, grandTotalPrice, originalTotalPrice, csId = '', createdAt } = booking;
  const time = getFormattedDateString(createdAt, 'DD/MM/YYYY, HH:mm');
  const facts = [
    { title: translate('express.booking_id'), description: csId, testId: 'booking_id' },
    { title: translate('express.booking_time'), description: time, testId: 'booking_time' },
  ];
  return (
    <StatusParts>
      <SectionSeparator />
      <Heading text={translate('express.delivery_details')} />
      <Summary booking={booking} />
      <ExpressAddressCard sender={sender} recipient={recipient} borderWidth={0} canSwap={false} showNote={false} />
      <AddOns booking={booking} />
      <SectionSeparator />
      <Heading text={translate('express.payment_details')} />
      <ExpressPriceView prices={booking} from="ExpressBookingStatusScreen" />
      <OrderTotalRow discountedTotalPrice={grandTotalPrice} totalPrice={originalTotalPrice} from="ExpressBookingStatusScreen" />
      {payment && status !== 'DELETED' && <PaidByRow payment={payment} isExpress />}
      <DividerLine type="separator" />
      <View style={styles.facts}>
        <KeyDescriptionList items={facts} left />
      </View>
    </StatusParts>
  );
}

const Heading = ({ text }: { readonly text: string }) => (
  <Text title3Med GREY_950 role="heading" style={styles.heading}>
    {text}
  </Text>
);

/** The delivery type, the weight and the content in one line. */
function Summary({ booking: { serviceTypeName, packageWeight, packageType, packageTypeNote } }: Props) {
  const { packageWeightOptions = [], packageTypes = [] } = useSelector(selectExpressConfigs);
  const weight = packageWeightOptions.find(({ id }) => id === packageWeight)?.message;
  const kind = packageType === OTHERS_PACKAGE_TYPE ? packageTypeNote : packageTypes.find(({ id }) => id === packageType)?.message;
  return (
    <Text title4Reg GREY_700 numberOfLines={1} style={styles.summary} testID="parcel_summary">
      {[getOwnText(serviceTypeName), weight, kind].filter(Boolean).join(' • ')}
    </Text>
  );
}

function AddOns({ booking: { codAmount, surcharges = [] } }: Props) {
  const has = (id: string) => surcharges.some(({ type }) => type === id);
  const names = [
    codAmount && `${translate('express.cash_on_deliver_cod')} • ${getPriceText(codAmount)}`,
    has(EXPRESS_SURCHARGES.EXPRESS_DOOR_TO_DOOR) && translate('express.door_to_door'),
    has(EXPRESS_SURCHARGES.EXPRESS_FRAGILE) && translate('express.fragile_good_delivery'),
    has(EXPRESS_SURCHARGES.EXPRESS_INSURANCE) && translate('express.delivery_insurance'),
  ].filter((name) => typeof name === 'string');
  if (names.length === 0) return null;
  return (
    <View style={styles.addOns}>
      {names.map((name) => (
        <View key={name} GREY_100 style={styles.chip}>
          <Text captionReg GREY_700 numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: 16, paddingHorizontal: 16 },
  summary: { marginTop: 4, marginHorizontal: 16 },
  // Aligned with the texts of the address card.
  addOns: { alignItems: 'flex-start', gap: 8, paddingLeft: 48, paddingRight: 16, paddingBottom: 16 },
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
  facts: { paddingVertical: 16 },
});
