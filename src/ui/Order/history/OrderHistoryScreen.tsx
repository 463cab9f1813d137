import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMoreOrderHistory, getOrderHistory } from '@/store/order/actions';
import { selectOrderHistory, selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { EmptyView } from '@/ui/commons/EmptyView';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { View } from '@/ui/commons/View';
import { CurrentOrderCard } from './CurrentOrderCard';
import { OrderHistoryCard } from './OrderHistoryCard';

const open = (orderId: string) => NavigationService.navigate('OrderStatus', { orderId });

/** All orders of the customer, those under way first. */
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
            {title ? <Heading text={title} /> : <SectionSeparator />}
            {isRunning ? <CurrentOrderCard id={id} onPress={open} /> : <OrderHistoryCard id={id} />}
          </>
        )}
        ListEmptyComponent={<EmptyView imageUri="img_order_history_non_history_cat" titleKey="empty.title.history" textKey="empty.text.history" />}
      />
    </Screen>
  );
}

const Heading = ({ text }: { readonly text: string }) => (
  <View GREY_100 style={styles.heading}>
    <Text title4Med GREY_600 role="heading">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingTop: 24, paddingBottom: 10, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
});
