import { StyleSheet } from 'react-native';
import type { ExpressBooking } from '@/model/express/booking';
import { getBookingTime, getBookingTimeFormat, getExpressBookingStatusName, getExpressStatusConfig } from '@/model/express/status';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';

/** The status of a parcel, and its time. */
export function ExpressStatusLine({ booking }: { readonly booking: ExpressBooking }) {
  const { status } = booking;
  const { icon, color = 'GREY_600' } = getExpressStatusConfig(status) ?? {};
  const time = getFormattedDateString(getBookingTime(booking), getBookingTimeFormat(status));
  return (
    <View style={styles.line}>
      <Icon name={icon} fill={ColorPalette[color]} isRepeated />
      <Text title4Med numberOfLines={1} style={[styles.name, { color: ColorPalette[color] }]}>
        {getExpressBookingStatusName(status) + (time && ' •')}
      </Text>
      <Text title4Reg GREY_600>
        {time}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, marginHorizontal: 5 },
});
