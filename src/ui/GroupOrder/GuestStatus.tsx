import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly isProcessing: boolean; readonly isConfirmed: boolean; readonly hostName: string };

/** Tells a guest what happens next. */
export function GuestStatus({ isProcessing, isConfirmed, hostName }: Props) {
  if (isProcessing) {
    return (
      <View style={styles.panel}>
        <Text title2Bold GREY_950 style={styles.text}>
          {translate('group_order.just_a_moment')}
        </Text>
        <Text title4Reg GREY_700 style={styles.text}>
          {translate('group_order.user_checking_out', { user: hostName })}
        </Text>
        <Picture name="group_order_checking_out" width={Math.min(DeviceInitialWidth, STANDARD_DEVICE_WIDTH)} height={200} />
      </View>
    );
  }
  if (!isConfirmed) return null;
  return (
    <View style={styles.panel}>
      <Picture name="img_checkmark" width={184} height={130} />
      <Text title2Bold GREY_950 style={styles.text}>
        {translate('group_order.item_confirmed')}
      </Text>
      <Text title4Reg GREY_700 style={styles.text}>
        {translate('group_order.item_confirmed_desc')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 4, paddingVertical: 8 },
  text: { textAlign: 'center' },
});
