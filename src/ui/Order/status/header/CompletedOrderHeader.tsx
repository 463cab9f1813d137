import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getShowAdditionalOrderInfo } from '@/model/order/displayStatus';
import { getMerchantScreenNaviParams, type Order } from '@/model/order/order';
import { getOrderEndText } from '@/model/order/statusTexts';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { useCallHelp } from '@/ui/Order/useCallHelp';
import { getFormattedDateString } from '@/utils/date';
import { EndBadge } from './EndBadge';
import type { HeaderProps } from './headerProps';
import { PartnerDeliveryInfo } from './PartnerDeliveryInfo';

/** The final status of the order, and its merchant. */
export function CompletedOrderHeader({ order, isHost }: HeaderProps) {
  const { fromName, createdAt, canceledAt, deliveryType } = order;
  const date = getFormattedDateString(createdAt, translate('date_format.full_time'));
  return (
    <View style={styles.header}>
      <CancellationInfo order={order} />
      <Touchable style={styles.merchant} onPress={() => NavigationService.navigate('Merchant', getMerchantScreenNaviParams(order))}>
        <View style={styles.name}>
          <IntroducedText
            title1Bold
            GREY_950
            numberOfLines={2}
            intro={canceledAt ? undefined : `${getOrderEndText(order)}:`}
            text={fromName}
            style={styles.text}
            testID={fromName}
          />
          <Icon name="Arrow" width={32} height={32} />
        </View>
        {date ? (
          <Text body1Reg GREY_600 testID={date}>
            {date}
          </Text>
        ) : null}
      </Touchable>
      {isHost && deliveryType === 'SELF_PICKUP' && !canceledAt && <SelfPickupHelpMessage order={order} />}
      {getShowAdditionalOrderInfo(order) && <PartnerDeliveryInfo order={order} />}
    </View>
  );
}

function CancellationInfo({ order: { canceledAt, cancelDetail } }: { readonly order: Order }) {
  if (!canceledAt) return null;
  const { title = '', message = '' } = cancelDetail ?? {};
  if (!title && !message) return <EndBadge text={translate('cancel_badge')} />;
  return (
    <View GREY_100 style={styles.notice}>
      <EndBadge text={translate('cancel_badge')} />
      {title ? (
        <Text title3Med ORANGE_900 style={styles.text} testID={title}>
          {title}
        </Text>
      ) : null}
      {message ? (
        <Text body1Reg GREY_600 style={styles.text} testID={message}>
          {message}
        </Text>
      ) : null}
    </View>
  );
}

function SelfPickupHelpMessage({ order }: { readonly order: Order }) {
  const callHelp = useCallHelp(order);
  return (
    <View style={styles.help}>
      <Text body1Reg GREY_600 style={styles.text}>
        {translate('order_status_self_pickup_delivered')}
      </Text>
      <OutlinedButton text={translate('call_customer_support')} onPress={callHelp} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  merchant: { alignItems: 'center', gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, textAlign: 'center' },
  notice: { alignSelf: 'stretch', alignItems: 'center', gap: 8, padding: 16, borderRadius: 8 },
  help: { alignItems: 'center', gap: 16 },
});
