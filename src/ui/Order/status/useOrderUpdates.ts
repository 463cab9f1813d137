import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getOrderStatusDisplayType, isFinished, orderRefreshInterval } from '@/model/order/displayStatus';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useStore } from '@/store/hooks';
import { getNativeAds, getOrder } from '@/store/order/actions';
import { selectNativeAdvertisements, useCurrentOrder } from '@/store/order/orders';
import { useFreshStatus } from './useFreshStatus';

/** The order, kept up to date while its screen is open. */
export function useOrderUpdates(orderId: string) {
  const dispatch = useDispatch();
  const store = useStore();
  const order = useCurrentOrder(orderId);
  const interval = order && !isFinished(order) ? orderRefreshInterval(getOrderStatusDisplayType(order)) : undefined;
  const refresh = useFreshStatus(() => dispatch(getOrder.request({ orderId })), { interval, lastUpdated: order?.lastUpdated });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && selectNativeAdvertisements(store.getState()).length === 0) dispatch(getNativeAds.request());
  }, [isFocused, dispatch, store]);

  const status = order?.status;
  useEffect(() => {
    if (status) sendEvent(`OrderStatus ${status}`);
  }, [status]);

  return { order, refresh };
}
