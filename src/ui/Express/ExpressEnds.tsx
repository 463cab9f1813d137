import { StyleSheet } from 'react-native';
import type { ExpressBooking } from '@/model/express/booking';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Both addresses of a parcel, in a line each. */
export const ExpressEnds = ({ booking: { sender, recipient } }: { readonly booking: ExpressBooking }) => (
  <View style={styles.ends}>
    <Line icon="Sender" color={ColorPalette.GREY_500} address={sender?.address} />
    <Line icon="Destination" color={ColorPalette.MINT_500} address={recipient?.address} />
  </View>
);

type LineProps = { readonly icon: 'Sender' | 'Destination'; readonly color: string; readonly address?: string };

const Line = ({ icon, color, address }: LineProps) =>
  address ? (
    <View style={styles.line}>
      <Icon name={icon} fill={color} isRepeated />
      <Text title4Reg GREY_800 numberOfLines={1} style={styles.address}>
        {address}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  ends: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flex: 1 },
});
