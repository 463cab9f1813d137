import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Ride } from '@/model/order/order';
import type { RouteName } from '@/navigation/routes';
import { callPhone } from '@/platform/device/callPhone';
import { sendEvent } from '@/platform/vendors/analytics';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { OpenChatButton } from './OpenChatButton';
import { RiderLocationButton } from './RiderLocationButton';

type Props = {
  readonly order: Ride;
  readonly fromScreen: RouteName;
  readonly isCallEnabled?: boolean;
  readonly isChatEnabled?: boolean;
  /** Shows the rider on a map. */
  readonly onOpenLocation?: () => void;
};

/** The rider's picture, name and number plate, with buttons to call, write and see the map. */
export function RiderProfile({ order, fromScreen, isCallEnabled, isChatEnabled, onOpenLocation }: Props) {
  const { name, license, imageUrl, phone } = order.rider ?? {};
  const call = () => {
    callPhone(phone);
    sendEvent('RiderProfile Call', { from: fromScreen });
  };
  return (
    <View style={styles.row}>
      <NetworkImage uri={imageUrl} default={{ image: 'img_rider_default' }} style={styles.photo} />
      <View style={styles.words}>
        {name ? (
          <Text title4Med GREY_950 numberOfLines={1} testID="rider_name">
            {name}
          </Text>
        ) : null}
        {license ? (
          <Text captionReg GREY_600 numberOfLines={1} testID="rider_plate">
            {license}
          </Text>
        ) : null}
      </View>
      {isChatEnabled && <OpenChatButton order={order} />}
      {isCallEnabled && phone ? (
        <Icon
          name="callWithCircle"
          width={36}
          height={36}
          noPadding
          hitSlop={4}
          accessibilityLabel={translate('icon.call_rider')}
          testID="rider_phone"
          onPress={call}
        />
      ) : null}
      {onOpenLocation && order.status === 'PICKED' && <RiderLocationButton orderId={order.id} onPress={onOpenLocation} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1 },
});
