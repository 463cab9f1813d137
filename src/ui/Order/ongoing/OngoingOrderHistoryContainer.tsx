import { FlatList, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectOngoingOrderCount } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { BottomPanel } from '@/ui/commons/BottomPanel';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { DividerLine } from '@/ui/commons/DividerLine';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { bottomSpace, DeviceInitialHeight } from '@/ui/commons/layout';
import { CurrentOrderCard } from '@/ui/Order/history/CurrentOrderCard';
import { NoOngoingOrders } from './NoOngoingOrders';
import { useOngoingOrders } from './useOngoingOrders';

const ROW = 130;
const HEADER = 56;

/** Leaves nothing but home below it. */
const open = (orderId: string) => NavigationService.reset([{ name: 'Home' }, { name: 'OrderStatus', params: { orderId } }]);

/** What is under way, in a sheet over the screen before. */
export function OngoingOrderHistoryContainer() {
  const { ids, isLoading } = useOngoingOrders();
  const count = Math.max(1, ids.length, useSelector(selectOngoingOrderCount));
  if (!isLoading && ids.length === 0) return <NoOngoingOrders />;

  // It has its height before the orders are there.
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
          {ids.length === 0 ? (
            <LoadingIndicator />
          ) : (
            <FlatList
              data={ids}
              keyExtractor={(id) => id}
              renderItem={({ item }) => <CurrentOrderCard id={item} height={ROW} onPress={open} />}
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
