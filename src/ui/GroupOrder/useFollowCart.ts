import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PermissionStatus } from '@/model/app/permission';
import { GroupCartStatus, getCartOfHost } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { selectUserId } from '@/store/account/auth';
import { selectNotificationPermission } from '@/store/app/appScreen';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { getGroupOrder, hostBackToReview } from '@/store/groupOrder/actions';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { useLeave } from '@/ui/commons/useLeave';

/** Routes that open above the review. Closing one isn't a return from the checkout. */
const overlays: readonly unknown[] = ['ModalDialog', 'Dish', 'DishNew'];

/** Keeps the cart up to date while its review is open. Guests get push notifications; for the host, and without notifications, it is loaded regularly. */
export function useFollowCart(isBack: boolean) {
  const dispatch = useDispatch();
  const leaveScreen = useLeave();
  const isFocused = useIsFocused();
  const cart = useSelector(selectGroupOrderCart);
  const isHost = useSelector(selectUserId) === cart?.userId;
  const hasPushes = useSelector(selectNotificationPermission) === PermissionStatus.AUTHORIZED;
  const isPolling = isHost || !hasPushes;
  const { intervalRefresh } = useSelector(selectGroupOrderFirebaseConfigs);

  const read = (isQuiet: boolean) => {
    if (cart) dispatch(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet }));
  };
  const arrive = useEffectEvent(() => {
    const before = NavigationService.getRouteBefore();
    if (!cart) {
      // The group order has ended while a dialog was open.
      leaveScreen();
      return;
    }
    // The host may have left the checkout by another screen, and the cart is still locked for the guests.
    const isCheckoutLeft = isBack || before === 'Basket' || cart.status === GroupCartStatus.PROCESSING;
    if (isHost && isCheckoutLeft && !overlays.includes(before)) dispatch(hostBackToReview.request());
  });
  const poll = useEffectEvent(() => read(true));

  const cartId = cart?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts again for another cart.
  useEffect(() => {
    if (!isFocused) return;
    // One turn later the navigation knows the previous route.
    const arrival = setTimeout(() => arrive());
    const polling = isPolling ? setInterval(() => poll(), intervalRefresh) : undefined;
    return () => {
      clearTimeout(arrival);
      clearInterval(polling);
    };
  }, [isFocused, isPolling, isBack, cartId, intervalRefresh]);

  return () => read(false);
}
