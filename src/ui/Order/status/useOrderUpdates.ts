import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppStateTypes } from '@/model/app/appState';
import { getOrderStatusDisplayType, isFinished, orderRefreshInterval } from '@/model/order/displayStatus';
import { onAppStateChange } from '@/platform/appState';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useStore } from '@/store/hooks';
import { getNativeAds, getOrder } from '@/store/order/actions';
import { selectNativeAdvertisements, useCurrentOrder } from '@/store/order/orders';
import { throttle } from '@/utils/throttle';
import { TIME_SEC_IN_MS } from '@/utils/time';

/** However many ask, the order is read no more often. */
const REFRESH_INTERVAL_MIN = 2 * TIME_SEC_IN_MS;

/** Keeps an order fresh for as long as its screen is open. */
export function useOrderUpdates(orderId: string) {
  const dispatch = useDispatch();
  const store = useStore();
  const order = useCurrentOrder(orderId);
  const [refresh] = useState(() => throttle(() => dispatch(getOrder.request({ orderId })), REFRESH_INTERVAL_MIN));
  useEffect(() => () => refresh.cancel(), [refresh]);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    refresh();
    if (selectNativeAdvertisements(store.getState()).length === 0) dispatch(getNativeAds.request());
  }, [isFocused, refresh, dispatch, store]);
  useEffect(() => onAppStateChange((state) => state === AppStateTypes.active && refresh()), [refresh]);

  // Each answer begins the wait for the next one anew.
  const interval = order && !isFinished(order) ? orderRefreshInterval(getOrderStatusDisplayType(order)) : undefined;
  const lastUpdated = order?.lastUpdated;
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => {
    if (!interval) return;
    const timer = setInterval(refresh, interval);
    return () => clearInterval(timer);
  }, [interval, lastUpdated, refresh]);

  const status = order?.status;
  useEffect(() => {
    if (status) sendEvent(`OrderStatus ${status}`);
  }, [status]);

  return { order, refresh };
}
