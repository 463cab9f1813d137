import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectBookingHistory } from '@/store/express/expressBookings';
import { useSelector } from '@/store/hooks';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { ExpressRecentBookingCard } from './ExpressRecentBookingCard';

const MOST = 6;
const GAP = 16;
const CARD = DeviceInitialWidth * 0.7;

/** The latest finished parcels, side by side. */
export function RecentBookingsSection() {
  const recent = useSelector(selectBookingHistory).finished.slice(0, MOST);
  if (recent.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text title3Med GREY_950 role="heading">
          {translate('express.recent_bookings')}
        </Text>
        <Touchable testID="view_all_booking_histories_button" hitSlop={12} onPress={() => NavigationService.navigate('ExpressBookingHistoryScreen')}>
          <Text title4Med MINT_500>
            {translate('common.view_all')}
          </Text>
        </Touchable>
      </View>
      <FlatList
        horizontal
        data={recent}
        keyExtractor={({ csId }, index) => `${csId}-${index}`}
        renderItem={({ item }) => <ExpressRecentBookingCard booking={item} width={recent.length === 1 ? DeviceInitialWidth - 2 * GAP : CARD} />}
        showsHorizontalScrollIndicator={false}
        snapToInterval={CARD + GAP}
        decelerationRate="fast"
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: GAP },
  cards: { gap: GAP, paddingHorizontal: GAP },
});
