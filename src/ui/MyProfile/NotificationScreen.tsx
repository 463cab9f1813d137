import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { PermissionStatus } from '@/model/app/permission';
import { openSettings } from '@/platform/device/permissions';
import { ask } from '@/platform/messages/ask';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CustomSwitch } from './CustomSwitch';

/** Whether notifications are allowed. That can be changed only in the phone's settings. */
export function NotificationScreen() {
  const isOn = useSelector(selectNotificationPermission) === PermissionStatus.AUTHORIZED;
  return (
    <Screen title={translate('my_page.notifications')} containerStyle={styles.ground}>
      <View WHITE style={styles.row}>
        <View style={styles.words}>
          <Text title3Reg={!isOn} title3Med={isOn} GREY_950>
            {translate('notification.receive')}
          </Text>
          <Text caption1Reg GREY_600>
            {translate('notification.update')}
          </Text>
        </View>
        <CustomSwitch label={translate('notification.receive')} value={isOn} onChangeValue={change} />
      </View>
    </Screen>
  );
}

async function change(isWanted: boolean) {
  if (isWanted || (await confirmTurningOff())) await openSettings('notifications');
}

const confirmTurningOff = () =>
  ask({
    title: translate('alert.title.turn_off_notifications'),
    message: translate('alert.message.turn_off_notifications'),
    cancel: translate('alert.button.cancel'),
    confirm: translate('alert.button.turn_off'),
    isDestructive: true,
  });

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 16, padding: 16 },
  words: { flex: 1, gap: 2 },
});
