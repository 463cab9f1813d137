import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly onPressRemoveTurnOnNotification: () => void; readonly onPressOpenSettings: () => void };

export const TurnOnNotificationCard = ({ onPressRemoveTurnOnNotification, onPressOpenSettings }: Props) => (
  <View MINT_50 style={styles.card}>
    <View style={styles.row}>
      <Picture name="img_turn_on_notification" width={48} height={48} />
      <Text body1Med GREY_950 style={styles.title}>
        {translate('notification.description')}
      </Text>
      <Icon name="Close" width={13} height={13} fill={ColorPalette.BLACK} noPadding hitSlop={16} onPress={onPressRemoveTurnOnNotification} />
    </View>
    <Touchable onPress={onPressOpenSettings} hitSlop={14} style={styles.settings}>
      <Text title4Med MINT_600>
        {translate('alert.button.open_setting')}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 16, borderRadius: 8 },
  row: { flexDirection: 'row' },
  title: { flex: 1, marginLeft: 12, marginRight: 15 },
  settings: { alignSelf: 'flex-end', marginTop: 8 },
});
