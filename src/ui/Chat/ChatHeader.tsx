import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { NavigationService } from '@/navigation/NavigationService';
import { callPhone } from '@/platform/device/callPhone';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsArchived, selectRiderName } from '@/store/chat/channels';
import { selectConversation } from '@/store/chat/conversations';
import { useSelector } from '@/store/hooks';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { ArchivedTag } from './ArchivedTag';
import { RiderAvatar } from './RiderAvatar';

/** Whom the customer talks to, how to call them, and the order that it is about. */
export function ChatHeader({ channelId }: { readonly channelId: string }) {
  const { rider, merchant, order } = useSelector((state) => selectConversation(state, channelId)) ?? {};
  const name = useSelector((state) => selectRiderName(state, channelId));
  const isArchived = useSelector((state) => selectIsArchived(state, channelId));
  const price = getPriceText(order?.grandTotalPrice);
  const call = () => {
    callPhone(rider?.phone);
    sendEvent('Call Rider', { from: 'ChatScreen' });
  };
  return (
    <View>
      <CustomNavigationBar
        showBottomBorder
        title={
          <View style={styles.title}>
            <LeaveButton />
            {name !== undefined && <RiderAvatar size={32} />}
            <Text title3Med GREY_950 role="heading" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
        }
        rightButton={
          isArchived ? (
            <View style={styles.right}>
              <ArchivedTag />
            </View>
          ) : rider?.phone ? (
            <Icon name="callInChat" width={24} height={24} testID="rider_phone" accessibilityLabel={translate('icon.call_rider')} onPress={call} />
          ) : null
        }
      />
      {order && (
        <DataTouchable data={order.id} onPress={(orderId) => NavigationService.navigate('OrderStatus', { orderId })} style={styles.order}>
          <View style={styles.words}>
            <Text title4Med GREY_950 numberOfLines={1}>
              {merchant?.name}
            </Text>
            {price ? (
              <Text captionReg GREY_600>
                {price}
              </Text>
            ) : null}
          </View>
          <Icon name="chevronRight" fill={ColorPalette.GREY_500} />
        </DataTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingRight: 56 },
  name: { flexShrink: 1, marginLeft: 8 },
  right: { paddingRight: 16 },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  words: { flex: 1 },
});
