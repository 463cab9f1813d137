import { StyleSheet } from 'react-native';
import type { ExpressBooking } from '@/model/express/booking';
import { NavigationService } from '@/navigation/NavigationService';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { ExpressEnds } from '@/ui/Express/ExpressEnds';
import { ExpressStatusLine } from '@/ui/Express/ExpressStatusLine';

type Props = { readonly booking: ExpressBooking; readonly width: number };

export const ExpressRecentBookingCard = ({ booking, width }: Props) => (
  <Touchable
    WHITE
    testID="recent_booking"
    onPress={() => NavigationService.navigate('ExpressBookingStatusScreen', { bookingId: booking.id })}
    style={[styles.card, { width }]}
  >
    <ExpressStatusLine booking={booking} />
    <DividerLine type="separator" />
    <ExpressEnds booking={booking} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 12 },
});
