import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUnderWayCount } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { BottomPanel } from '@/ui/commons/BottomPanel';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DividerLine } from '@/ui/commons/DividerLine';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { bottomSpace, DeviceInitialHeight } from '@/ui/commons/layout';
import { FlatList } from '@/ui/commons/list/FlatList';
import { ExpressOngoingBookingItem } from '@/ui/Express/ExpressOngoingBookingItem';
import { CurrentOrderCard } from '@/ui/Order/history/CurrentOrderCard';
import { NoOngoingOrders } from './NoOngoingOrders';
import { useUnderWay } from './useUnderWay';

const ROW = 130;
const HEADER = 56;

type Row = { readonly orderId: string } | { readonly bookingId: string };

/** The order opens directly above home. */
const openOrder = (orderId: string) => NavigationService.reset([{ name: 'Home' }, { name: 'OrderStatus', params: { orderId } }]);
/** Only this sheet is replaced, because the form for a new parcel may be open below it. */
const openBooking = (bookingId: string) => NavigationService.replace('ExpressBookingStatusScreen', { bookingId });

/** The ongoing orders and parcels, in a sheet above the last screen. */
export function OngoingOrderHistoryContainer() {
  const { orderIds, bookingIds, hasNone } = useUnderWay();
  const rows: readonly Row[] = [...orderIds.map((orderId) => ({ orderId })), ...bookingIds.map((bookingId) => ({ bookingId }))];
  const count = Math.max(1, rows.length, useSelector(selectUnderWayCount));
  if (hasNone) return <NoOngoingOrders />;

  // The height is known before the orders have loaded.
  const height = Math.min(count * ROW + HEADER, Math.round(0.9 * DeviceInitialHeight)) + bottomSpace + 16;
  const title = translate('title.ongoing_order_history');
  return (
    <BottomPanel label={title} height={height}>
      {(close, follow) => (
        <>
          <CustomNavigationBar
            statusBar={{ hidden: true }}
            titleText={title}
            leftButton={<LeaveButton name="Close" onPress={close} />}
            showBottomBorder
            transparent
            containerStyle={styles.header}
          />
          {rows.length === 0 ? (
            <LoadingIndicator />
          ) : (
            <FlatList
              data={rows}
              keyExtractor={(row) => ('orderId' in row ? row.orderId : row.bookingId)}
              renderItem={({ item }) =>
                'orderId' in item ? (
                  <CurrentOrderCard id={item.orderId} height={ROW} onPress={openOrder} />
                ) : (
                  <ExpressOngoingBookingItem id={item.bookingId} height={ROW} onPress={openBooking} />
                )
              }
              ItemSeparatorComponent={Line}
              scrollEventThrottle={16}
              onScroll={follow}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.rows}
            />
          )}
        </>
      )}
    </BottomPanel>
  );
}

const Line = () => <DividerLine type="separator" />;

const styles = StyleSheet.create({
  header: { height: HEADER, justifyContent: 'flex-end' },
  rows: { paddingBottom: bottomSpace },
});
