import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMoreOrderHistory, getOrderHistory } from '@/store/order/actions';
import { selectOrderHistory, selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { EmptyView } from '@/ui/commons/EmptyView';
import { ListHeading } from '@/ui/commons/ListHeading';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { CurrentOrderCard } from './CurrentOrderCard';
import { OrderHistoryCard } from './OrderHistoryCard';

const open = (orderId: string) => NavigationService.navigate('OrderStatus', { orderId });

/** All orders of the customer, ongoing ones first. */
export function OrderHistoryScreen() {
  const dispatch = useDispatch();
  const list = useSelector(selectOrderHistoryScreen);
  const { inProgressItems, completedItems } = useSelector(selectOrderHistory);
  const load = useLoadOnOpen(() => dispatch(getOrderHistory.request()));

  const rows = [
    ...inProgressItems.map((id, index) => ({ id, isRunning: true, title: index === 0 && translate('history_inProgress') })),
    ...completedItems.map((id, index) => ({ id, isRunning: false, title: index === 0 && translate('history_completed') })),
  ];
  return (
    <Screen title={translate('title.order_history')} isLoading={list.isCanceling}>
      <PagedFlatList
        list={list}
        load={load}
        getMore={getMoreOrderHistory.request}
        canPull
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, isRunning, title } }) => (
          <>
            {title ? <ListHeading text={title} /> : <SectionSeparator />}
            {isRunning ? <CurrentOrderCard id={id} onPress={open} /> : <OrderHistoryCard id={id} />}
          </>
        )}
        ListEmptyComponent={<EmptyView imageUri="img_order_history_non_history_cat" titleKey="empty.title.history" textKey="empty.text.history" />}
      />
    </Screen>
  );
}
