import { StyleSheet } from 'react-native';
import type { ExpressBooking } from '@/model/express/booking';
import { getBookingFacts } from '@/model/express/facts';
import { NavigationService } from '@/navigation/NavigationService';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { ExpressEnds } from '@/ui/Express/ExpressEnds';
import { ExpressStatusLine } from '@/ui/Express/ExpressStatusLine';

/** A parcel in a list: a press opens it. */
export function ExpressBookingHistoryItem({ booking }: { readonly booking: ExpressBooking }) {
  return (
    <DataTouchable
      testID="booking_history_item"
      onPress={() => NavigationService.navigate('ExpressBookingStatusScreen', { bookingId: booking.id })}
      style={styles.row}
    >
      <View style={styles.words}>
        <ExpressStatusLine booking={booking} />
        <ExpressEnds booking={booking} />
        <Text captionReg GREY_600 numberOfLines={1} style={styles.facts}>
          {getBookingFacts(booking)}
        </Text>
      </View>
      <Icon name="ChevronRight" width={24} height={24} fill={ColorPalette.GREY_400} isRepeated />
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, backgroundColor: ColorPalette.WHITE },
  words: { flex: 1, gap: 8 },
  facts: { marginTop: 8 },
});
