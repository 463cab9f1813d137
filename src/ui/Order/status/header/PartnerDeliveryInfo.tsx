import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { getPartnerEta } from '@/model/order/statusTexts';
import { callPhone } from '@/platform/device/callPhone';
import { selectHelpCenterPhoneNumber } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** For orders that another company delivers: the expected time, and the contact for questions. */
export function PartnerDeliveryInfo({ order }: { readonly order: Order }) {
  const hotline = useSelector(selectHelpCenterPhoneNumber);
  const isOwnFleet = order.deliveryType === '3P_OWNFLEET';
  const key = isOwnFleet ? 'history_3p_message' : 'history_aha_message';
  const phone = isOwnFleet ? order.fromPhone : hotline;
  return (
    <View GREY_100 style={styles.box}>
      <Text title3Med ORANGE_900 style={styles.text} testID="status_title">
        {getTitle(order)}
      </Text>
      <Text body1Reg GREY_600 style={styles.text} testID="status_message">
        {translate(`${key}.description`)}
      </Text>
      {phone ? <OutlinedButton text={translate(`${key}.button`)} onPress={() => callPhone(phone)} style={styles.button} /> : null}
    </View>
  );
}

function getTitle(order: Order) {
  const isOwnFleet = order.deliveryType === '3P_OWNFLEET';
  if (order.merchantType === 'KVS') return translate(isOwnFleet ? 'history_3p_message.title_nextday' : 'history_aha_message.title_nextday');
  return isOwnFleet ? translate('history_3p_message.title', { eta: getPartnerEta(order) }) : translate('history_aha_message.title');
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', alignItems: 'center', gap: 8, padding: 16, borderRadius: 8 },
  text: { textAlign: 'center' },
  button: { marginTop: 8 },
});
