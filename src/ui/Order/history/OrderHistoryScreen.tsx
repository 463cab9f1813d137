import { useEffect } from 'react';
import { translate } from '@/i18n/translate';
import { afterTransition } from '@/platform/afterTransition';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMoreOrderHistory, getOrderHistory } from '@/store/order/actions';
import { selectOrderHistory, selectOrderHistoryScreen } from '@/store/order/orderHistoryScreen';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Screen } from '@/ui/commons/Screen';
import { OrderHistoryList } from './OrderHistoryList';

/** All orders of the customer, those under way first. */
export function OrderHistoryScreen() {
  const dispatch = useDispatch();
  const { inProgressItems, completedItems } = useSelector(selectOrderHistory);
  const { isLoading, isMoreLoading, isCanceling, error, currentPage, maxPage } = useSelector(selectOrderHistoryScreen);
  const isEmpty = inProgressItems.length + completedItems.length === 0;
  const load = () => dispatch(getOrderHistory.request());
  const loadMore = () => !isLoading && !isMoreLoading && currentPage < maxPage && dispatch(getMoreOrderHistory.request());

  useEffect(() => afterTransition(() => dispatch(getOrderHistory.request())), [dispatch]);

  return (
    <Screen title={translate('title.order_history')} isLoading={(isLoading && isEmpty) || isCanceling} error={isEmpty ? error : null} onRetry={load}>
      {isEmpty && !isLoading && (
        <EmptyView imageUri="img_order_history_non_history_cat" titleKey="empty.title.history" textKey="empty.text.history" />
      )}
      {!isEmpty && (
        <OrderHistoryList
          inProgressOrder={inProgressItems}
          completedOrder={completedItems}
          isLoading={isLoading}
          isMoreLoading={isMoreLoading}
          hasFailed={error !== null}
          reload={load}
          loadMore={loadMore}
        />
      )}
    </Screen>
  );
}
